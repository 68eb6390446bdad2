import { AuthRequest, makeRedirectUri } from 'expo-auth-session';
import { maybeCompleteAuthSession, warmUpAsync } from 'expo-web-browser';
import { Platform } from 'react-native';

import { discover, exchangeCode, type OpenIdClient } from './openId';

const PATH = 'oauth2redirect';

/** Starts the phone's browser in the background while the sign-in is prepared. */
export function prepareBrowser() {
  if (Platform.OS === 'android') warmUpAsync().catch(() => {});
}

/** In a browser, the sign-in's popup returns to the app's page: there this returns true and the popup closes. */
export const finishSignIn = () => maybeCompleteAuthSession().type === 'success';

/**
 * Signs the customer in on the server's own page in the system's browser. Rejects when the customer cancels or the
 * server refuses.
 *
 * @param scheme URL scheme of the app, for the redirect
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
