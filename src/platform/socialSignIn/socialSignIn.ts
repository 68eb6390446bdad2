import settings from '#settings';

import { sendToVendor } from '../vendors/sendToVendor';
import { requestConsent } from './requestConsent';

export type SocialProvider = 'google.com' | 'facebook.com' | 'apple.com';

/** Proof from a provider that the customer has consented. */
export interface SocialCredential {
  readonly providerId: SocialProvider;
  readonly credential: string;
}

/** The account of the identity platform that belongs to a credential. */
export interface SocialUser {
  readonly providerId: SocialProvider;
  readonly displayName: string | null;
  readonly email: string | null;
  readonly phoneNumber: string | null;
  /** Proves the social account to other back-ends. */
  readonly idToken: string;
}

const SDK = 'identity';
const TIMEOUT_MS = 30_000;
const clients: Partial<Record<SocialProvider, string>> = { 'google.com': settings.GOOGLE_SIGNIN_WEB_CLIENT_ID };

let user: SocialUser | undefined;

/** Sign-in with social providers, through the identity platform. */
export const socialSignIn = {
  /** Opens the provider's sign-in. Rejects when the customer cancels. */
  async requestCredential(providerId: SocialProvider): Promise<SocialCredential> {
    const page = `${settings.URL_ORIGIN}oauth/${providerId.replace('.com', '')}`;
    return { providerId, credential: await requestConsent(page, clients[providerId] ?? settings.BRAND) };
  },

  async signIn({ credential }: SocialCredential): Promise<SocialUser> {
    const response = await fetch(`${settings.URL_VENDORS}/${SDK}/sign-in`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ credential }),
      signal: AbortSignal.timeout(TIMEOUT_MS),
    });
    if (!response.ok) throw new Error(`identity platform: ${response.status}`);
    user = (await response.json()) as SocialUser;
    return user;
  },

  /** Signs out. Also revokes Google's consent, or the next sign-in wouldn't offer a choice of accounts. */
  signOut() {
    if (user?.providerId === 'google.com') sendToVendor(SDK, 'revoke_access', { providerId: user.providerId });
    if (user) sendToVendor(SDK, 'sign_out', { providerId: user.providerId });
    user = undefined;
  },
};
