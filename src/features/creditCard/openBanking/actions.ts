import type { LinkPayload } from '@/core/links/actions';

export const SET_TOKEN_LOGIN = 'NUR_OPEN_BANKING_SET_TOKEN_LOGIN';

/** The customer comes back from the bank's sign-in: the link carries the code. */
export const setTokenLogin = (link: Partial<LinkPayload>) => ({ type: SET_TOKEN_LOGIN, payload: link }) as const;
