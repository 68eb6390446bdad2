/*
 * Runs the partner programme's standalone app end to end, each test against a sandbox server of
 * its own. One test takes a member from onboarding through sign-in and token renewal to the end of
 * the session; the other follows a deep link as a visitor. Both drive the page first and then
 * compare what it shows with the sandbox's `world`, which holds the request log, the accounts and
 * the recorded store visits.
 */
import type { Page } from '@playwright/test';

import { startSandbox } from '../../sandbox/server.ts';
import { findBarriers } from '../findBarriers.ts';
import { expect, test as base } from '../test.ts';

/**
 * The default applies only when `DIST` is unset; an empty value would stay empty and give the path
 * `/orby-app`.
 */
const { DIST = 'dist' } = process.env;

/** Serves the partner programme's standalone app. */
const test = base.extend({
  // oxlint-disable-next-line no-empty-pattern -- Playwright reads the names of what a fixture needs
  sandbox: async ({}, give) => {
    const sandbox = await startSandbox(0, `${DIST}/orby-app`);
    await give(sandbox);
    // What follows `give` is the teardown, which Playwright runs once the test has ended, even if
    // it failed.
    await sandbox.stop();
  },
});

async function signIn(page: Page, button: string, member: string) {
  // The wait starts before the click, because a popup that opened before anyone listened would be
  // missed and the wait would time out.
  const [popup] = await Promise.all([page.waitForEvent('popup'), page.getByRole('button', { name: button }).click()]);
  await popup.getByText(member).click();
}

test('onboarding, sign-in, renewed session and sign-out in the standalone app', async ({ page, sandbox }) => {
  const { accounts } = sandbox.world;
  // A function, not a number, so that each call counts the log afresh and `expect.poll` can repeat
  // it.
  const renewals = () => sandbox.world.requests.filter((request) => request.endsWith('openid-connect/token')).length;
  const text = (words: string | RegExp) => page.getByText(words).last();
  const tab = (name: string) => page.getByRole('tab', { name });

  await page.goto('/');
  await expect(text('A Orby é uma plataforma')).toBeInViewport();
  expect(await findBarriers(page)).toEqual([]);
  for (const words of ['A Orby é uma plataforma', 'Você junta pontos', 'pontos do Vezi', 'Depois é só trocar']) {
    await expect(text(words)).toBeInViewport();
    await page.getByRole('button', { name: 'Avançar' }).click();
  }
  await page.getByRole('button', { name: 'Não aceito' }).click();
  await signIn(page, 'Entrar ou criar uma conta Orby', 'Ana Beatriz');
  await page.getByRole('button', { name: 'Pular' }).click();
  await expect(text('12.345 orby')).toBeVisible();
  await tab('Explorar').click();
  await expect(page.getByRole('heading', { name: 'Categorias' })).toBeVisible();

  // A restart renews the session at once, and so does a page whose requests are refused.
  const before = renewals();
  await page.reload();
  await expect(text('12.345 orby')).toBeVisible();
  // Polls because the balance may be visible before the renewal is logged.
  await expect.poll(renewals).toBe(before + 1);
  accounts.expireTokens();
  await tab('Trocas').click();
  await expect(text(/^Pedido nº/)).toBeVisible();
  // One renewal for the reload and one for the expired tokens, so two more than `before`; a page
  // that renewed once per refused request would exceed this.
  expect(renewals()).toBe(before + 2);

  // Revoked tokens, unlike expired ones, end the session: the app offers the anonymous mode, which
  // has no "Explorar" tab.
  accounts.revokeTokens();
  await tab('Início').click();
  await expect(text('Sua sessão expirou')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: 'Continuar no modo anônimo' }).click();
  await expect(text('Navegação anônima')).toBeVisible();
  await expect(tab('Explorar')).toBeHidden();
});

test('a deep link opens its page for visitors, who earn points for the CPF they enter', async ({ page, sandbox }) => {
  await page.goto('/redirect/joinorby');
  await page.getByRole('button', { name: 'Casalto, 2 orby por real' }).click();
  await page.getByLabel('Insira seu CPF').fill('52998224725');
  await page.getByRole('button', { name: 'Ganhar orby na loja parceira' }).click();
  await expect(page.getByRole('button', { name: /^Ir para/ })).toBeVisible();
  // Comparing the whole list also proves that the visit was recorded just once.
  expect(sandbox.world.orby.storeVisits).toEqual([{ cpf: '52998224725', partner: 'Casalto' }]);
});
