export const ACTION_REDIRECT_BY_ACTION_LINK = 'NOTIFICATION.REDIRECT_BY_ACTION_LINK';

/** Opens the link of a notification. */
export const redirectByActionLink = (actionLink: string, isFromPush = false) =>
  ({ type: ACTION_REDIRECT_BY_ACTION_LINK, payload: { actionLink, isFromPush } }) as const;
