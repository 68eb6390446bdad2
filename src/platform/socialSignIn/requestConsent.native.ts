/*
 * Runs the consent through expo-auth-session and reduces its outcome to a code or an error.
 */
import { AuthRequest, makeRedirectUri, ResponseType } from 'expo-auth-session';

export async function requestConsent(page: string, clientId: string) {
  // The request generates a `state` and rejects responses with another one.
  const request = new AuthRequest({
    clientId,
    redirectUri: makeRedirectUri({ path: 'oauth' }),
    responseType: ResponseType.Code,
    usePKCE: false,
  });
  const answer = await request.promptAsync({ authorizationEndpoint: page });
  // A success must also carry a code. Otherwise the message is the error's code or the outcome's
  // type, such as "cancel".
  if (answer.type !== 'success' || !answer.params.code) {
    throw new Error(answer.type === 'error' ? answer.error?.code : answer.type);
  }
  return answer.params.code;
}
