/*
 * Shows the person's certificates as cards and downloads one when its card is pressed. The list
 * runs the query, while each card keeps a mutation of its own, so that the spinner turns only on
 * the card that was pressed. The list is exported apart from its screen and can be cut to a few
 * cards.
 */
import { useMutation } from '@tanstack/react-query';
import Download from 'lucide-react-native/icons/download';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { Image, View } from 'react-native';
import pdf from '../assets/images/pdf.png';
import { Card } from '../kit/card.tsx';
import { CardList } from '../kit/card-list.tsx';
import { EmptyMessage } from '../kit/empty-message.tsx';
import { Icon, Spinner } from '../kit/icon.tsx';
import { PictureCardPlaceholder } from '../kit/picture-card-placeholder.tsx';
import { Screen } from '../kit/screen.tsx';
import { Text } from '../kit/text.tsx';
import { showFailure } from '../server/show-failure.ts';
import { downloadCertificate } from './download-certificate.ts';
import { type Certificate, useCertificates } from './use-certificates.ts';

function CertificateCard({ certificate }: { certificate: Certificate }) {
  // The download may reject with an Error or with the status and body of the server's answer.
  // Either goes to showFailure as it is.
  const download = useMutation({
    mutationFn: () => downloadCertificate(certificate),
    onError: (failure) => showFailure('Error downloading certificate', failure),
  });
  // A certificate without a service has an empty title but can still be downloaded, which takes
  // only its id and number.
  return (
    <Card className="flex-row gap-3" onPress={() => download.mutate()}>
      <Image source={pdf} className="size-12" resizeMode="contain" />
      <View className="flex-1">
        <Text className="font-medium text-lg text-primary">{certificate.service?.nameEnglish}</Text>
        <Text className="text-muted-foreground">{certificate.applicationId}</Text>
        <View className="flex-row items-center gap-2">
          <Text>Download</Text>
          {download.isPending ? <Spinner /> : <Icon as={Download} />}
        </View>
      </View>
    </Card>
  );
}

/**
 * The limit is handed to CardList as it comes; without one it is undefined.
 */
export const Certificates = ({ maxCertificates }: { maxCertificates?: number }) => (
  <CardList
    query={useCertificates()}
    renderCard={(certificate) => <CertificateCard certificate={certificate} />}
    placeholder={<PictureCardPlaceholder />}
    emptyMessage={
      <EmptyMessage
        title="No certificates found"
        description="Your certificates will appear here once your applications are approved"
      />
    }
    max={maxCertificates}
  />
);

export const CertificatesScreen = () => (
  <Screen icon={ShieldCheck} title="Certificates">
    <Certificates />
  </Screen>
);
