import type { serviceSchema } from '@hvn/domain';
import { useMutation } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import type { z } from 'zod';
import { DRAFT_FORMS_KEY, DRAFTS_COUNT_KEY } from '../applications/use-forms.ts';
import { openPortalPage } from '../portal/open-portal-page.ts';
import { client } from '../server/client.ts';
import { isFirst, queryClient } from '../server/query-client.ts';
import { showFailure } from '../server/show-failure.ts';
import { succeeded } from '../server/succeeded.ts';
import { useScreenQuery } from '../server/use-screen-query.ts';

export type Service = z.input<typeof serviceSchema>;

export const useServices = () =>
  useScreenQuery({ queryKey: ['services'], queryFn: () => succeeded(client.service.getAllServices()) });

/**
 * Starts an application for a service, on the fast track or not, and goes on to its form. Who has gone elsewhere
 * meanwhile finds it among the drafts.
 */
export function useNewApplication(serviceSlug: string, onSettled: () => void) {
  const { isFocused } = useNavigation();
  const mutationKey = ['new application', serviceSlug];
  const { mutate, ...application } = useMutation({
    mutationKey,
    mutationFn: (isApplyingForTatkal: boolean) =>
      succeeded(client.form.createOnlineForm({ body: { serviceSlug, isApplyingForTatkal } })),
    onSuccess({ body: { id } }) {
      queryClient.refetchQueries({ queryKey: DRAFTS_COUNT_KEY });
      queryClient.refetchQueries({ queryKey: DRAFT_FORMS_KEY });
      onSettled();
      if (isFocused()) openPortalPage(`form/${id}`);
    },
    onError(failure) {
      onSettled();
      showFailure('Error creating form', failure);
    },
  });
  const apply = (isApplyingForTatkal: boolean) => isFirst(mutationKey) && mutate(isApplyingForTatkal);
  return { apply, ...application };
}
