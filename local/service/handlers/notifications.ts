/*
 * Answers for the notifications of one user, which are filtered by receiver out of the list that
 * all users share in the state. The filter copies the list but not its entries, so setting readAt
 * on a found entry changes the state itself.
 */
import { Refusal } from '@hvn/domain/server';
import type { User } from '../data/people.ts';
import type { UserHandlers } from '../handler.ts';
import type { State } from '../state.ts';

const ofUser = ({ state, user }: { state: State; user: User }) =>
  state.notifications.filter(({ receiverId }) => receiverId === user.id);

export const notifications: UserHandlers<'notifications'> = {
  findAll: ofUser,
  getUnreadNotificationCount: (asked) => ({ count: ofUser(asked).filter(({ readAt }) => !readAt).length }),

  markAsRead({ body, ...asked }) {
    const found = ofUser(asked).find(({ id }) => id === body.id);
    if (!found) throw new Refusal(404, 'There is no such notification');
    found.readAt = new Date().toISOString();
    return found;
  },

  markAllAsRead(asked) {
    // A notification that was read earlier keeps its first time.
    for (const each of ofUser(asked)) each.readAt ??= new Date().toISOString();
    return { success: true };
  },
};
