import { type Feature, ok, signedIn } from '../../routes.ts';

/** What the customer has not read yet. */
export const notifications: Feature = () => ({
  'GET /api/notification-api/me/push/unread': signedIn(() => ok({ total: 3 })),
});
