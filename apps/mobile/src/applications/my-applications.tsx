/*
 * Shows the forms of useMyApplications as cards with their number, date of submission and status.
 * Pressing one opens its preview in the portal, and a person without applications reads how they
 * come to appear here.
 */
import Files from 'lucide-react-native/icons/files';
import { CardList } from '../kit/card-list.tsx';
import { EmptyMessage } from '../kit/empty-message.tsx';
import { Screen } from '../kit/screen.tsx';
import { Cell, Detail, FormCard, FormCardPlaceholder, SubmittedOn } from './form-card.tsx';
import { FormStatus } from './form-status.tsx';
import { type Application, useMyApplications } from './use-forms.ts';

/**
 * The path is made from id, while applicationId is only shown: a form without a number can still
 * be opened.
 */
const ApplicationCard = ({ application }: { application: Application }) => (
  <FormCard service={application.service} path={`form-preview/${application.id}`}>
    <Detail>{application.applicationId}</Detail>
    <SubmittedOn date={application.publishedAt} />
    <Cell>
      <FormStatus status={application.status} />
    </Cell>
  </FormCard>
);

const MyApplicationsList = () => (
  <CardList
    query={useMyApplications()}
    renderCard={(application) => <ApplicationCard application={application} />}
    placeholder={<FormCardPlaceholder />}
    emptyMessage={
      <EmptyMessage
        title="No Applications found"
        description="Your applications would appear here once you apply for a service"
      />
    }
  />
);

export const MyApplications = () => (
  <Screen icon={Files} title="My Applications">
    <MyApplicationsList />
  </Screen>
);
