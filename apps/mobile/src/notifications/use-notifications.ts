/*
 * Reads the notifications and marks them as read, one or all. Both mutations change only the
 * server, then fetch the list again under the shared key, which redraws the cards.
 */
import type { notification } from '@hvn/domain';
import { useMutation } from '@tanstack/react-query';
import type { z } from 'zod';
import { client } from '../server/client.ts';
import { queryClient } from '../server/query-client.ts';
import { succeeded } from '../server/succeeded.ts';
import { useScreenQuery } from '../server/use-screen-query.ts';

export type Notification = z.input<typeof notification>;

const NOTIFICATIONS_KEY = ['notifications'];

export const useNotifications = () =>
  useScreenQuery({ queryKey: NOTIFICATIONS_KEY, queryFn: () => succeeded(client.notifications.findAll()) });

/**
 * Returns its promise, so that a mutation stays pending until the refetch has ended.
 */
const refetch = () => queryClient.refetchQueries({ queryKey: NOTIFICATIONS_KEY });

export const useMarkAllAsRead = () =>
  useMutation({ mutationFn: () => succeeded(client.notifications.markAllAsRead()), onSuccess: refetch });

/** Calls `then` once the list shows the notification as read. */
export const useMarkAsRead = (id: string, then: () => void) =>
  useMutation({
    mutationFn: () => succeeded(client.notifications.markAsRead({ body: { id } })),
    // `then` has to wait for the refetch, or it would run over the old list.
    onSuccess: () => refetch().then(then),
  });
