/*
 * Shows unfinished applications as cards that lead back to their forms in the portal. The list is
 * kept apart from its screen, so that it can also be shown elsewhere and cut to a few cards.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import FileText from 'lucide-react-native/icons/file-text';
import { View } from 'react-native';
import { CardList } from '../kit/card-list.tsx';
import { formatDate } from '../kit/dates.ts';
import { EmptyMessage } from '../kit/empty-message.tsx';
import { Icon } from '../kit/icon.tsx';
import { Screen } from '../kit/screen.tsx';
import { Text } from '../kit/text.tsx';
import { Cell, Detail, FormCard, FormCardPlaceholder } from './form-card.tsx';
import { type Application, useDrafts } from './use-forms.ts';

/**
 * A draft is told by the day it was begun, where the cards of the other lists show when a form was
 * submitted.
 */
const DraftCard = ({ draft }: { draft: Application }) => (
  <FormCard service={draft.service} path={`form/${draft.id}`}>
    <Detail>{formatDate(draft.createdAt)}</Detail>
    <Cell>
      <View className="flex-row items-center gap-1">
        <Text className="shrink text-muted-foreground">Complete Application</Text>
        <Icon as={ChevronRight} className="text-muted-foreground" />
      </View>
    </Cell>
  </FormCard>
);

/**
 * Without maxDrafts, as on the screen below, CardList gets undefined and so no number to stop at.
 */
export const DraftsList = ({ maxDrafts }: { maxDrafts?: number }) => (
  <CardList
    query={useDrafts()}
    renderCard={(draft) => <DraftCard draft={draft} />}
    placeholder={<FormCardPlaceholder />}
    emptyMessage={
      <EmptyMessage title="No drafts found" description="Your drafts would appear here once you apply for a service" />
    }
    max={maxDrafts}
  />
);

export const Drafts = () => (
  <Screen icon={FileText} title="Drafts">
    <DraftsList />
  </Screen>
);
