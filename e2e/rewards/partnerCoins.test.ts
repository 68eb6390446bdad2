/*
 * Converts points to coins and back in the standalone partner app, against a sandbox server
 * started for the test. The session is planted in the browser's storage, so the test begins past
 * onboarding and sign-in. It accepts the terms, makes one conversion each way, and compares the
 * amounts on the page with the sandbox's balances and its log of orders.
 */
import { startSandbox } from '../../sandbox/server.ts';
import { findBarriers } from '../findBarriers.ts';
import { expect, test as base } from '../test.ts';

const { DIST = 'dist' } = process.env;
const ANA = '52998224725';

/** Serves the standalone partner app. */
const test = base.extend({
  // oxlint-disable-next-line no-empty-pattern -- Playwright reads the names of what a fixture needs
  sandbox: async ({}, give) => {
    const sandbox = await startSandbox(0, `${DIST}/orby-app`);
    await give(sandbox);
    await sandbox.stop();
  },
});

test('Ana accepts the terms and converts points to coins and back, each once', async ({ page, sandbox }) => {
  const { accounts, orby } = sandbox.world;
  const { access_token, refresh_token } = accounts.signIn(accounts.byCpf(ANA)!);
  // Init scripts run before the page's own scripts on every load, so the app finds the session and
  // the finished tours at its very first read. The tokens must come from the same sandbox's
  // `accounts`.
  await page.addInitScript((stored) => Object.assign(localStorage, stored), {
    '@FIRST_ACCESS': 'false',
    '@TOUR': 'true',
    '@facebookPolicy': 'false',
    '@isLogged': 'true',
    '@memberNumber': ANA,
    '@accessTokenVirla': access_token,
    '@refreshTokenVirla': refresh_token,
  });
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  // Counts only requests to create an order: the path has to contain `orby-coin` and end in
  // `/orders`.
  const orders = () => sandbox.world.requests.filter((one) => /^POST .*orby-coin.*\/orders$/.test(one)).length;
  await page.goto('/');

  await button(/^Converter em QUON/).click();
  // Starting stays disabled until the terms are accepted, which happens below after the link to
  // them was opened.
  await expect(button('Começar agora')).toBeDisabled();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('link', { name: 'regulamento' }).press('Enter');
  await button('Li e estou de acordo').click();
  await button('Começar agora').click();

  await expect(page.getByText('12.345 pts')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await button('Converter').click();
  await page.getByTestId('orby').fill('10000');
  await expect(page.getByText('QUON 32.833')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  // A double click must still create a single order; the count of orders near the end would reveal
  // a second one.
  await button('Confirmar').dblclick();
  await expect(page.getByText('Conversão realizada!')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);

  // "Back" must not return to the form, which still holds the converted amount.
  await page.goBack();
  await button('Mostrar saldo').click();
  await expect(page.getByText('32.833', { exact: true })).toBeVisible();
  await button('Converter').click();
  await page.getByRole('radio', { name: /32\.833 QUON disponíveis/ }).click();
  await page.getByTestId('quon').fill('32833');
  await expect(page.getByText('9.653 pts')).toBeVisible();
  await button('Confirmar').click();
  await expect(page.getByText(/em 9\.653 orby/)).toBeVisible();
  // Two orders, one each way. Points: 12,345 - 10,000 + 9,653 = 11,998. Coins: 32,833 - 32,833 =
  // 0.
  expect([orders(), orby.balances.get(ANA), orby.coins.balances.get(ANA)]).toEqual([2, 11_998, 0]);

  await button('Ir para o início').click();
  // The welcome page is skipped once the terms are accepted, also on the way back.
  await button(/^Converter em QUON/).click();
  await expect(page.getByText('11.998 pts')).toBeVisible();
  await page.goBack();
  await expect(button(/^Converter em QUON/)).toBeVisible();
});
