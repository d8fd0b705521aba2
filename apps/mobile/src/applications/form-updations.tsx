/*
 * Shows the forms of useUpdationForms as cards with their id, date of submission and status.
 * Pressing one opens its update page in the portal.
 */
import Pen from 'lucide-react-native/icons/pen';
import { CardList } from '../kit/card-list.tsx';
import { Screen } from '../kit/screen.tsx';
import { Cell, Detail, FormCard, FormCardPlaceholder, SubmittedOn } from './form-card.tsx';
import { FormStatus } from './form-status.tsx';
import { type UpdationForm, useUpdationForms } from './use-forms.ts';

const UpdationFormCard = ({ form }: { form: UpdationForm }) => (
  <FormCard service={form.service} path={`form/update/${form.id}`}>
    <Detail>{form.id}</Detail>
    <SubmittedOn date={form.publishedAt} />
    <Cell>
      <FormStatus status={form.status} />
    </Cell>
  </FormCard>
);

/**
 * No emptyMessage is given, unlike for drafts and applications, so CardList decides what an empty
 * list shows.
 */
const FormUpdationsList = () => (
  <CardList
    query={useUpdationForms()}
    renderCard={(form) => <UpdationFormCard form={form} />}
    placeholder={<FormCardPlaceholder />}
  />
);

export const FormUpdations = () => (
  <Screen icon={Pen} title="Update form details">
    <FormUpdationsList />
  </Screen>
);
