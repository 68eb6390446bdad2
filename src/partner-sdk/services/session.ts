import { GrantRefused, type OpenIdClient, renewTokens, type Tokens } from '@/platform/openId/openId';
import { decode } from '@/utils/base64';

import { saveMemberNumber, MemberLeft, readMemberNumber, watchMember } from './member';
import { navigate } from './navigation';
import { isOutcomeShown } from './operations';
import { partnerStorage } from './partnerStorage';

// Session of the standalone app. Embedded, the programme uses the host's token instead.

export const identityClient = (address: string): OpenIdClient => ({
  issuer: `${address}/auth/realms/orby`,
  clientId: 'mobile-orby',
  scopes: ['openid', 'email', 'profile'],
});

/** Reads the member's number from an access token. */
function memberOf(accessToken: string) {
  const claims = decode((accessToken.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/'));
  return (JSON.parse(claims) as { readonly preferred_username: string }).preferred_username;
}

/** Saves the tokens on the device. Returns undefined if one is missing. */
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

/** Ends a session that can't be renewed and opens the page "ExpiredSession". Does nothing for visitors. */
export async function cleanupAndLogout() {
  // The next request tries to renew the session again, and then opens the page.
  if (isOutcomeShown()) return;
  try {
    if (!(await readMemberNumber())) return;
    await removeSession();
  } catch {
    // That page signs the member out again.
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
    // Without a response from the identity server the session may still be valid, so it is kept.
    if (error instanceof GrantRefused) await cleanupAndLogout();
    throw error;
  }
}

let renewal: ReturnType<typeof renew> | undefined;

/** Renews the session. Concurrent callers share one renewal, since a refresh token works only once. */
export const refreshToken = () =>
  (renewal ??= renew().finally(() => {
    renewal = undefined;
  }));

/** Renews the session after a 401, unless another request has done so since this header was read. */
export async function refreshExpiredToken(authorization: string | undefined) {
  if (authorization === (await bearer())) await refreshToken();
}

/** Authorization header of the member's session; undefined for visitors. */
export async function bearer() {
  const token = await partnerStorage.get('@accessTokenVirla');
  return token ? `Bearer ${token}` : undefined;
}
