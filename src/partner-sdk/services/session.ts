import { GrantRefused, type OpenIdClient, renewTokens, type Tokens } from '@/platform/openId/openId';
import { decode } from '@/utils/base64';

import { saveMemberNumber, MemberLeft, readMemberNumber, watchMember } from './member';
import { navigate } from './navigation';
import { partnerStorage } from './partnerStorage';

// The sign-in of the programme's own app. Inside a host there is none: the host hands in its token.

export const identityClient = (address: string): OpenIdClient => ({
  issuer: `${address}/auth/realms/orby`,
  clientId: 'mobile-orby',
  scopes: ['openid', 'email', 'profile'],
});

/** The member whom an access token names. */
function memberOf(accessToken: string) {
  const claims = decode((accessToken.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/'));
  return (JSON.parse(claims) as { readonly preferred_username: string }).preferred_username;
}

/** Keeps a sign-in on the device, and gives the member's number. Undefined without both tokens. */
export async function saveSession({ accessToken, refreshToken }: Tokens) {
  if (!accessToken || !refreshToken) return undefined;
  const memberNumber = memberOf(accessToken);
  await saveMemberNumber(memberNumber);
  await partnerStorage.set('@isLogged', 'true');
  await partnerStorage.set('@accessTokenVirla', accessToken);
  await partnerStorage.set('@refreshTokenVirla', refreshToken);
  return { accessToken, memberNumber };
}

export async function removeSession() {
  await partnerStorage.remove('@memberNumber');
  await partnerStorage.set('@isLogged', 'false');
  await partnerStorage.remove('@accessTokenVirla');
  await partnerStorage.remove('@refreshTokenVirla');
}

/** Ends a sign-in that can't be renewed, and says so. Does nothing for visitors. */
export async function cleanupAndLogout() {
  try {
    if (!(await readMemberNumber())) return;
    await removeSession();
  } catch {
    // The page signs the member out once more.
  }
  navigate('ExpiredSession');
}

async function renew() {
  const hasLeft = watchMember();
  const address = await partnerStorage.get('@allowmeIDUrl');
  const stored = await partnerStorage.get('@refreshTokenVirla');
  try {
    if (!address) throw new Error('no identity server');
    if (!stored) throw new GrantRefused('nothing to renew');
    const tokens = await renewTokens(identityClient(address), stored);
    if (hasLeft()) throw new MemberLeft();
    const session = await saveSession(tokens);
    if (!session) await cleanupAndLogout();
    return session;
  } catch (error) {
    // Without an answer nobody knows whether the sign-in is still good: it stays.
    if (error instanceof GrantRefused) await cleanupAndLogout();
    throw error;
  }
}

let renewal: ReturnType<typeof renew> | undefined;

/** A refresh token works once: all who find the access token expired wait for the same renewal. */
export const refreshToken = () =>
  (renewal ??= renew().finally(() => {
    renewal = undefined;
  }));

/** For a request that was refused with this header: another one may have renewed the sign-in meanwhile. */
export async function refreshExpiredToken(authorization: string | undefined) {
  if (authorization === (await bearer())) await refreshToken();
}

/** What requests prove the member's sign-in with; visitors have nothing. */
export async function bearer() {
  const token = await partnerStorage.get('@accessTokenVirla');
  return token ? `Bearer ${token}` : undefined;
}
