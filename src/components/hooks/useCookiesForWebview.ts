import { useState } from 'react';

import { ZOVEcomCookieEnum } from '@/core/enums/ZOVEcomCookieEnum';
import { toLifetime } from '@/core/http/expiry';
import { CookiesService } from '@/platform/cookies/CookiesService';

interface SignIn {
  readonly dataUser: {
    readonly id?: number | string;
    readonly firstName?: string;
    readonly cpf?: string;
    readonly bpartner?: string;
    readonly email?: string;
  } | null;
  readonly accesstoken: string | null;
  /** As the back-end sent it: seconds, or a date-time. */
  readonly expires: number | string | null;
  readonly refreshtoken: string | null;
  /** Script that sets additional cookies. */
  readonly customCookies?: string;
}

const encoded = (value: object) => encodeURIComponent(JSON.stringify(value));

function scriptFor({ dataUser, accesstoken, expires, refreshtoken, customCookies }: SignIn) {
  const { id, firstName, cpf, bpartner, email } = dataUser ?? {};
  const lifetime = toLifetime(expires);
  const user = {
    'ep.customer_id': id,
    'ep.customer_name': firstName,
    'ep.first_name': firstName,
    'ep.customer_cpf': cpf,
    bpartner,
    email,
  };
  const tokens = {
    token_type: 'bearer',
    access_token: accesstoken,
    expires_in: lifetime,
    refresh_token: refreshtoken,
  };
  const cookies = [
    CookiesService.setCookie(ZOVEcomCookieEnum.USER_DATA, encoded(user), lifetime),
    CookiesService.setCookie(ZOVEcomCookieEnum.USER_TOKENS, encoded(tokens), lifetime),
    ...(customCookies ? [customCookies] : []),
  ];
  return CookiesService.onBrandPages(cookies.join(' \n'));
}

/** Returns a script for web views that signs the customer in on the brand's pages. It is built once per screen. */
export function useCookiesForWebview(signIn: SignIn) {
  const [cookies] = useState(() => scriptFor(signIn));
  return { cookies };
}
