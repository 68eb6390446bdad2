import type { Page } from '@playwright/test';

import type { startSandbox } from '../sandbox/server.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** Opens the app with a saved session of this customer. */
export async function openSignedIn(page: Page, { world }: Sandbox, cpf = '52998224725') {
  const customer = world.accounts.byCpf(cpf);
  if (!customer) throw new Error(`nobody is ${cpf}`);
  const session = world.accounts.signIn(customer);
  const auth = {
    token: `Bearer ${session.access_token}`,
    refreshToken: session.refresh_token,
    expiresIn: String(session.expires_in),
    expireDate: false,
    expiresAt: Date.now() + session.expires_in * 1000,
  };
  await page.addInitScript((stored) => {
    // Only once: a customer who signed out must stay signed out after a reload.
    if (sessionStorage.getItem('wasSignedIn')) return;
    sessionStorage.setItem('wasSignedIn', 'yes');
    localStorage.setItem('$ZOV_STORAGE_auth', stored);
  }, JSON.stringify(auth));
  await page.goto('/');
}
