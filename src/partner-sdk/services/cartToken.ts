import { RequestFailure } from './client';
import { apiClient, publicApiClient } from './clients';
import { MemberLeft } from './member';

const [OK, UNAUTHORIZED] = [200, 401];
const TRIES = 5;
/** Ends the tries early: five that time out would take minutes. */
const PATIENCE_MS = 10_000;

async function fetchToken() {
  const { status, data } = await apiClient.get<{ readonly access_token: string }>('occtoken');
  if (status !== OK) return undefined;
  publicApiClient.headers.Authorization = `Bearer ${data.access_token}`;
  return data.access_token;
}

/** The member's own token is no longer valid, or the member has gone. */
const isFinal = (error: unknown) =>
  error instanceof MemberLeft || (error instanceof RequestFailure && error.response?.status === UNAUTHORIZED);

/** Gets the bag a token of its own. Any success but 200 brings none. */
export async function renewCartToken() {
  const start = Date.now();
  for (let tries = 1; ; tries++) {
    try {
      return await fetchToken();
    } catch (error) {
      if (tries === TRIES || isFinal(error) || Date.now() - start > PATIENCE_MS) throw error;
    }
  }
}
