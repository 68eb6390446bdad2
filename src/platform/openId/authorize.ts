import { AuthRequest, makeRedirectUri } from 'expo-auth-session';
import { maybeCompleteAuthSession, warmUpAsync } from 'expo-web-browser';
import { Platform } from 'react-native';

import { discover, exchangeCode, type OpenIdClient } from './openId';

const PATH = 'oauth2redirect';

/** Lets the phone's browser start while the app still prepares the sign-in. */
export function prepareBrowser() {
  if (Platform.OS === 'android') warmUpAsync().catch(() => {});
}

/** In a browser, the window of the sign-in comes back to the app's own page: true there, and the window closes. */
export const finishSignIn = () => maybeCompleteAuthSession().type === 'success';

/**
 * Signs somebody in on the server's own page, which the system's browser shows. Rejects when that is given up or refused.
 *
 * @param scheme the app's own, for the way back
 */
export async function authorize(
  { issuer, clientId, scopes }: OpenIdClient,
  scheme: string,
  extraParams: Record<string, string>,
) {
  const discovery = await discover(issuer);
  const redirectUri = makeRedirectUri({ native: `${scheme}:/${PATH}`, path: PATH });
  const request = new AuthRequest({ clientId, redirectUri, scopes: [...scopes], extraParams });
  const answer = await request.promptAsync(discovery);
  if (answer.type !== 'success') throw new Error(answer.type === 'error' ? answer.error?.code : answer.type);
  const { code } = answer.params;
  return exchangeCode(discovery.tokenEndpoint, clientId, { code: code!, verifier: request.codeVerifier!, redirectUri });
}
