/*
 * Shows one notification as a card that can be pressed, faded and with the time of reading once it
 * has been read. A press marks it on the server; the list is then fetched again, and last comes
 * the message's own step, such as opening a portal page.
 */
import dayjs from 'dayjs';
import { useNavigation } from 'expo-router';
import CheckCheck from 'lucide-react-native/icons/check-check';
import { View } from 'react-native';
import { Card } from '../kit/card.tsx';
import { Icon } from '../kit/icon.tsx';
import { Text } from '../kit/text.tsx';
import type { Message } from './messages.tsx';
import { type Notification, useMarkAsRead } from './use-notifications.ts';

interface NotificationCardProps extends Message {
  notification: Notification;
}

export function NotificationCard({
  notification: { id, readAt },
  title,
  description,
  notificationIcon,
  onNotificationRead,
}: NotificationCardProps) {
  const { isFocused } = useNavigation();
  // `isFocused` is asked when the answer is in, not at the press: whoever has gone to another
  // screen meanwhile isn't pulled away to the portal.
  const markAsRead = useMarkAsRead(id, () => isFocused() && onNotificationRead?.());
  return (
    <Card className={readAt ? 'flex-row gap-3 opacity-40' : 'flex-row gap-3'} onPress={() => markAsRead.mutate()}>
      <Icon as={notificationIcon} className="mt-0.5 text-primary" />
      <View className="flex-1 gap-1">
        <Text>{title}</Text>
        {description && <Text className="text-muted-foreground">{description}</Text>}
        {readAt && (
          <View className="flex-row items-center justify-end gap-1">
            <Icon as={CheckCheck} className="size-4" />
            <Text className="text-sm">{dayjs(readAt).format('DD MMM YYYY hh:mm:a')}</Text>
          </View>
        )}
      </View>
    </Card>
  );
}
