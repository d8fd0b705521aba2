/*
 * Declares the routes that list a person's notifications, count the unread ones and mark them as
 * read. Marking one answers with that notification, while marking all answers only with a success
 * flag.
 */
import { z } from 'zod';
import { notification } from '../records/notification.ts';
import { get, ok, post, router } from './builder.ts';

export const notifications = router('/notifications', {
  getUnreadNotificationCount: get('/unread', () => ({ responses: ok(z.object({ count: z.number() })) })),
  findAll: get('/', () => ({ responses: ok(z.array(notification), 400) })),
  markAsRead: post('/mark-as-read', () => ({
    body: z.object({ id: z.string() }),
    responses: ok(notification, 404),
  })),
  markAllAsRead: post('/mark-all-as-read', () => ({ responses: ok(z.object({ success: z.boolean() })) })),
});
