import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

import settings from '#settings';
import { authorize, prepareBrowser } from '@/platform/openId/authorize';
import { randomText } from '@/platform/random/randomText';

import { partnerStorage } from '../services/partnerStorage';
import { identityClient, saveSession } from '../services/session';

const TIMEOUT_MS = 30_000;

/** Sends the PKCE challenge and the device's fingerprint to the identity server, and resolves to the key it returns. */
async function describeDevice(issuer: string, client: string, challenge: string) {
  const collect = await partnerStorage.get('@fingerprint');
  const response = await fetch(`${issuer}/collect`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ client, challenge, collect }),
    signal: AbortSignal.timeout(TIMEOUT_MS),
  });
  if (!response.ok) throw new Error(`identity server: ${response.status}`);
  return response.text();
}

/** Signs a member in on the identity server's page and saves the session. Resolves to undefined without tokens. */
export async function signIn(address: string) {
  const client = identityClient(address);
  prepareBrowser();
  const code = randomText(128);
  const key = await describeDevice(client.issuer, client.clientId, bytesToHex(sha256(utf8ToBytes(code))));
  return saveSession(await authorize(client, settings.ORBY_SCHEME, { alw_code: code, alw_key: key }));
}
