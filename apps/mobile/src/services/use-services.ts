import type { serviceSchema } from '@hvn/domain';
import { useMutation } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import type { z } from 'zod';
import { DRAFT_FORMS_KEY, DRAFTS_COUNT_KEY } from '../applications/use-forms.ts';
import { openPortalPage } from '../portal/open-portal-page.ts';
import { client } from '../server/client.ts';
import { queryClient } from '../server/query-client.ts';
import { showFailure } from '../server/show-failure.ts';
import { succeeded } from '../server/succeeded.ts';
import { useScreenQuery } from '../server/use-screen-query.ts';

export type Service = z.input<typeof serviceSchema>;

export const useServices = () =>
  useScreenQuery({ queryKey: ['services'], queryFn: () => succeeded(client.service.getAllServices()) });

interface Choice {
  isApplyingForTatkal: boolean;
}

/**
 * Starts an application for a service, on the fast track or not, and goes on to its form. Who has gone elsewhere
 * meanwhile finds it among the drafts, and so does who has made another choice.
 */
export function useNewApplication(serviceSlug: string, onSettled: () => void) {
  const { isFocused } = useNavigation();
  const mutationKey = ['new application', serviceSlug];
  const last = () => queryClient.getMutationCache().findAll({ mutationKey }).at(-1)?.state;
  const isLast = (choice: Choice) => last()?.variables === choice;
  const { mutate, ...application } = useMutation({
    mutationKey,
    mutationFn: (choice: Choice) => succeeded(client.form.createOnlineForm({ body: { serviceSlug, ...choice } })),
    onSuccess({ body: { id } }, choice) {
      queryClient.refetchQueries({ queryKey: DRAFTS_COUNT_KEY });
      queryClient.refetchQueries({ queryKey: DRAFT_FORMS_KEY });
      if (isLast(choice) && isFocused()) openPortalPage(`form/${id}`);
    },
    onError(failure, choice) {
      if (isLast(choice)) showFailure('Error creating form', failure);
    },
    onSettled(_answer, _failure, choice) {
      if (isLast(choice)) onSettled();
    },
  });

  function apply(isApplyingForTatkal: boolean) {
    // A second tap comes before the screen can show that the first one counts.
    const { status, variables } = last() ?? {};
    const isUnderWay = status === 'pending' && (variables as Choice).isApplyingForTatkal === isApplyingForTatkal;
    if (!isUnderWay) mutate({ isApplyingForTatkal });
  }
  return { apply, ...application };
}
