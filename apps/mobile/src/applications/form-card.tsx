import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Card } from '../kit/card.tsx';
import { formatDate } from '../kit/dates.ts';
import { Skeleton } from '../kit/skeleton.tsx';
import { Text } from '../kit/text.tsx';
import { openPortalPage } from '../portal/open-portal-page.ts';

interface FormCardProps {
  /** Without it a card is still good for opening the form. */
  service?: { nameEnglish: string } | null;
  /** The page of the portal on which the form goes on. */
  path: string;
  /** The details under the title. */
  children: ReactNode;
}

export const FormCard = ({ service, path, children }: FormCardProps) => (
  <Card className="gap-1" onPress={() => openPortalPage(path)}>
    {service && <Text className="font-medium text-lg text-primary">{service.nameEnglish}</Text>}
    <View className="overflow-hidden">
      <View className="-ml-[9px] flex-row flex-wrap items-center gap-y-1">{children}</View>
    </View>
  </Card>
);

/** Has a divider at its left, which the card's edge hides from the first of each line. */
export const Cell = (props: { children: ReactNode }) => (
  <View className="max-w-full border-border border-l px-2" {...props} />
);

/** What a form doesn't have yet, such as its number, leaves its place empty. */
export const Detail = ({ children }: { children: ReactNode }) => (
  <Cell>
    <Text className="text-muted-foreground">{children}</Text>
  </Cell>
);

export const SubmittedOn = ({ date }: { date: string | Date | null }) => (
  <Detail>{date ? formatDate(date) : 'Not submitted'}</Detail>
);

export const FormCardPlaceholder = () => (
  <View className="gap-2 rounded-md border border-border p-3">
    <Skeleton className="h-6" />
    <Skeleton className="h-6 w-7/12" />
    <View className="flex-row items-center justify-between">
      <Skeleton className="h-4 w-20" />
      <Skeleton variant="circular" className="h-6 w-20" />
    </View>
  </View>
);
