/*
 * Builds the start screen from three stacked lists, each under a heading whose button pushes the
 * route of the full list. The lists get their own data; this code only sets their order and caps
 * each at five.
 */
import { type Href, router } from 'expo-router';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import FileText from 'lucide-react-native/icons/file-text';
import LayoutList from 'lucide-react-native/icons/layout-list';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { DraftsList } from '../applications/drafts.tsx';
import { Certificates } from '../certificates/certificates.tsx';
import { Icon } from '../kit/icon.tsx';
import { Heading, HeadingAction, ScrollingScreen } from '../kit/screen.tsx';
import { ServicesList } from '../services/services.tsx';

const ViewAll = ({ href }: { href: Href }) => (
  <HeadingAction
    label="View All"
    icon={<Icon as={ChevronRight} />}
    iconPosition="right"
    onPress={() => router.push(href)}
  />
);

/**
 * The page scrolls as a whole, so the lists get a maximum. A `CardList` without one returns a
 * `FlatList`, which can't draw just its visible rows inside a `ScrollView` of the same direction.
 */
export const Home = () => (
  <ScrollingScreen>
    <Heading icon={LayoutList} title="Services" action={<ViewAll href="/services" />} />
    <ServicesList maxServices={5} />
    <Heading icon={ShieldCheck} title="Certifcates" action={<ViewAll href="/certificates" />} />
    <Certificates maxCertificates={5} />
    <Heading icon={FileText} title="Drafts" action={<ViewAll href="/drafts" />} />
    <DraftsList maxDrafts={5} />
  </ScrollingScreen>
);
