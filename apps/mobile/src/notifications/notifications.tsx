/*
 * Lists the notifications that have a message for the reader, under a heading with a button that
 * marks them all as read.
 */
import MailCheck from 'lucide-react-native/icons/mail-check';
import { CardList } from '../kit/card-list.tsx';
import { Icon } from '../kit/icon.tsx';
import { HeadingAction, Screen } from '../kit/screen.tsx';
import { hasMessage, messageOf } from './messages.tsx';
import { NotificationCard } from './notification-card.tsx';
import { useMarkAllAsRead, useNotifications } from './use-notifications.ts';

/**
 * The filter has to come before the cards, because `messageOf` throws on a type without a message.
 * `data` stays undefined until the first answer, which `CardList` takes as still loading or
 * failed.
 */
function NotificationsList() {
  const { status, data } = useNotifications();
  return (
    <CardList
      query={{ status, data: data && { body: data.body.filter(hasMessage) } }}
      renderCard={(notification) => <NotificationCard notification={notification} {...messageOf(notification)} />}
    />
  );
}

export function Notifications() {
  const markAllAsRead = useMarkAllAsRead();
  return (
    <Screen
      title="Notifications"
      action={
        <HeadingAction label="Mark all as read" icon={<Icon as={MailCheck} />} onPress={() => markAllAsRead.mutate()} />
      }
    >
      <NotificationsList />
    </Screen>
  );
}
