import type { UserHandlers } from '../handler.ts';

export const user: UserHandlers<'user'> = {
  getCurrentUser: ({ user }) => user,
};
