/*
 * Hands back the signed-in user as given, and as certificates the completed applications which
 * that user created.
 */
import type { UserHandlers } from '../handler.ts';

export const user: UserHandlers<'user'> = {
  getCurrentUser: ({ user }) => user,
};

export const certificate: UserHandlers<'certificate'> = {
  getAllCertificates: ({ state, user }) =>
    state.applications.filter(({ completed, createdBy }) => completed && createdBy.id === user.id),
};
