/*
 * Lets a person choose between the standard and the tatkal type of a service, in a modal over the
 * screen. It keeps no state: the parent decides whether it is visible and which entry is loading,
 * and a tap is only reported back through the callbacks. So choosing doesn't close it by itself;
 * it goes away when the parent sets visible to false.
 */
import X from 'lucide-react-native/icons/x';
import { Modal, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '../kit/button.tsx';
import { Card } from '../kit/card.tsx';
import { Icon, Spinner } from '../kit/icon.tsx';
import { Text } from '../kit/text.tsx';
import type { Service } from './use-services.ts';

interface ServiceDetailProps {
  name: string;
  details?: Service['standardDetails'];
  loading: boolean;
  onPress(): void;
}

/**
 * One tappable entry with its list of details. Missing details count as an empty list, which
 * leaves just the name. Labels serve as React keys, so they have to differ within one service
 * type.
 */
const ServiceDetail = ({ name, details = [], loading, onPress }: ServiceDetailProps) => (
  <Card className="mb-3 rounded-sm" onPress={onPress}>
    <View className="flex-row items-center">
      <Text className="flex-1 font-medium text-primary">{name}</Text>
      {loading && <Spinner />}
    </View>
    {details.map(({ label, value }) => (
      <Text key={label} className="text-muted-foreground text-sm">
        {label} - {value}
      </Text>
    ))}
  </Card>
);

interface ServiceTypeDialogProps {
  service: Service;
  visible: boolean;
  /**
   * Undefined while no application is being sent, and then neither entry shows a spinner.
   */
  pending?: 'standard' | 'tatkal';
  onChoose(isApplyingForTatkal: boolean): void;
  /**
   * Called by both buttons and by the modal itself, as for Android's back button.
   */
  onClose(): void;
}

export function ServiceTypeDialog({ service, visible, pending, onChoose, onClose }: ServiceTypeDialogProps) {
  // The insets are padding inside the shaded view: the shade reaches the screen's edges, while the
  // content keeps clear of the system bars.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal visible={visible} transparent animationType="slide" onRequestClose={onClose}>
      <View className="flex-1 bg-black/50" style={{ paddingTop: top, paddingBottom: bottom }}>
        <View className="flex-1 justify-center p-4">
          <View className="max-h-full rounded-md border border-border bg-background">
            <ScrollView contentContainerClassName="p-4">
              <Text role="heading" className="mb-3 font-medium text-lg">
                Choose Service Type
              </Text>
              <ServiceDetail
                name="Standard Service"
                details={service.standardDetails}
                loading={pending === 'standard'}
                onPress={() => onChoose(false)}
              />
              <ServiceDetail
                name="Tatkal Service"
                details={service.tatkalDetails}
                loading={pending === 'tatkal'}
                onPress={() => onChoose(true)}
              />
              <Button variant="outline" label="Cancel" className="self-end" onPress={onClose} />
            </ScrollView>
          </View>
          <Button
            variant="outline"
            size="icon"
            icon={<Icon as={X} />}
            aria-label="Close"
            className="absolute top-4 right-4"
            onPress={onClose}
          />
        </View>
      </View>
    </Modal>
  );
}
