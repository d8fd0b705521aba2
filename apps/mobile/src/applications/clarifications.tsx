/*
 * Shows the entries of useClarificationForms as cards, each of which opens its clarification page
 * in the portal.
 */
import FilePen from 'lucide-react-native/icons/file-pen';
import { CardList } from '../kit/card-list.tsx';
import { Screen } from '../kit/screen.tsx';
import { Detail, FormCard, FormCardPlaceholder, SubmittedOn } from './form-card.tsx';
import { type Clarification, useClarificationForms } from './use-forms.ts';

/**
 * An entry may come without its form. The card then has no title or date and shows formId instead
 * of the application's number, but it still opens, since the path needs only formId.
 */
const ClarificationCard = ({ clarification: { form, formId } }: { clarification: Clarification }) => (
  <FormCard service={form?.service} path={`form/clarification/${formId}`}>
    <Detail>{form ? form.applicationId : formId}</Detail>
    {form && <SubmittedOn date={form.publishedAt} />}
  </FormCard>
);

const ClarificationFormsList = () => (
  <CardList
    query={useClarificationForms()}
    renderCard={(clarification) => <ClarificationCard clarification={clarification} />}
    placeholder={<FormCardPlaceholder />}
  />
);

export const Clarifications = () => (
  <Screen icon={FilePen} title="Application for Clarifications">
    <ClarificationFormsList />
  </Screen>
);
