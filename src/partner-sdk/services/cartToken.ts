import { RequestFailure } from './client';
import { apiClient, publicApiClient } from './clients';
import { MemberLeft } from './member';

const [OK, UNAUTHORIZED] = [200, 401];
const TRIES = 5;
/** No retry starts after this time: five timeouts would take minutes. */
const PATIENCE_MS = 10_000;

async function fetchToken() {
  const { status, data } = await apiClient.get<{ readonly access_token: string }>('occtoken');
  if (status !== OK) return undefined;
  publicApiClient.headers.Authorization = `Bearer ${data.access_token}`;
  return data.access_token;
}

/** Whether a retry is pointless: the member's own token has expired, or the member has signed out. */
const isFinal = (error: unknown) =>
  error instanceof MemberLeft || (error instanceof RequestFailure && error.response?.status === UNAUTHORIZED);

/** Requests a new token for the bag. Resolves to undefined for a success status other than 200. */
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
