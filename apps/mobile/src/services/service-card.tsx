/*
 * Shows a service as a card that starts an application when tapped. Where tatkal is available the
 * tap opens a dialog to choose the type first; otherwise it applies for the standard one at once.
 * Both ways end in the same apply, and its pending state decides which spinner turns.
 */
import { useFocusEffect } from 'expo-router';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useCallback, useState } from 'react';
import { Image, View } from 'react-native';
import { Card } from '../kit/card.tsx';
import { Icon, Spinner } from '../kit/icon.tsx';
import { Text } from '../kit/text.tsx';
import { env } from '../server/env.ts';
import { ServiceTypeDialog } from './service-type-dialog.tsx';
import { type Service, useNewApplication } from './use-services.ts';

const getServiceIconFromSlug = (slug: string) => `${env.API_BASE_URL}/file/uploads/services/${slug}.png`;

/**
 * The dialog is rendered all the time, and isChoosing only makes it visible. That state lives here
 * so that the card can also close it when its screen loses focus.
 */
export function ServiceCard({ service }: { service: Service }) {
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  // On a slow line another service's form may open while the dialog is there.
  useFocusEffect(useCallback(() => () => setChoosing(false), []));
  const { apply, isPending, variables } = useNewApplication(service.slug, close);
  // Says which type is on its way, and is undefined when none is. With isApplyingForTatkal true it
  // is 'tatkal', so only the dialog's second entry spins; 'standard' turns the card's own spinner
  // as well, since a card without the choice has no other.
  const pending = isPending ? (variables.isApplyingForTatkal ? 'tatkal' : 'standard') : undefined;
  return (
    <>
      <Card
        className="flex-row gap-3"
        onPress={() => (service.isTatkalSewaAvailable ? setChoosing(true) : apply(false))}
      >
        <View className="size-16 rounded-md bg-muted p-2">
          <Image source={{ uri: getServiceIconFromSlug(service.slug) }} className="size-full" resizeMode="contain" />
        </View>
        <View className="flex-1">
          <Text className="font-medium text-lg text-primary">{service.nameEnglish}</Text>
          <Text numberOfLines={1} className="text-muted-foreground">
            {service.descriptionEnglish}
          </Text>
          <View className="flex-row items-center gap-1">
            <Text className="font-medium text-muted-foreground">Apply Now</Text>
            {pending === 'standard' ? <Spinner /> : <Icon as={ChevronRight} className="text-muted-foreground" />}
          </View>
        </View>
      </Card>
      <ServiceTypeDialog service={service} visible={isChoosing} pending={pending} onChoose={apply} onClose={close} />
    </>
  );
}
