import type { Page } from '@playwright/test';

import type { startSandbox } from '../sandbox/server.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** Opens the app as someone who signed in the last time it ran. */
export async function openSignedIn(page: Page, { world }: Sandbox) {
  const customer = world.accounts.customers.find(({ account }) => account.password);
  if (!customer) throw new Error('nobody has an account');
  const session = world.accounts.signIn(customer);
  const auth = {
    token: `Bearer ${session.access_token}`,
    refreshToken: session.refresh_token,
    expiresIn: String(session.expires_in),
    expireDate: false,
    expiresAt: Date.now() + session.expires_in * 1000,
  };
  await page.addInitScript((stored) => {
    // Once: whoever signs out stays signed out when the page loads again.
    if (sessionStorage.getItem('wasSignedIn')) return;
    sessionStorage.setItem('wasSignedIn', 'yes');
    localStorage.setItem('$ZOV_STORAGE_auth', stored);
  }, JSON.stringify(auth));
  await page.goto('/');
}
