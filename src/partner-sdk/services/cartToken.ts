import { apiClient, publicApiClient } from './clients';

const OK = 200;

/** Gets the bag a token of its own. Any success but 200 brings none. */
export async function renewCartToken() {
  const { status, data } = await apiClient.get<{ readonly access_token: string }>('occtoken');
  if (status !== OK) return undefined;
  publicApiClient.headers.Authorization = `Bearer ${data.access_token}`;
  return data.access_token;
}
