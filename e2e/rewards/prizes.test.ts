/*
 * Visits the page about points and prizes from the home: its introductory tour, a mission, the
 * partners, and the recovery after a failed request. It then switches the remote configuration to
 * the other layout and loads the page again. The sandbox's `world` supplies the faults, the
 * progress and the configuration, which are changed between steps to bring about each state.
 */
import { openSignedIn } from '../signedIn';
import { atHome, expect, test } from '../test';

test('Ana finds out what her purchases earn, by keyboard too, in both layouts @brands', async ({ page, sandbox }) => {
  test.slow();
  // The test runs once per brand, and the Playwright project's name tells which store name the
  // page shows.
  const store = test.info().project.name === 'ru' ? 'Ruvena' : 'Kelmar';
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const link = (name: string | RegExp) => page.getByRole('link', { name });
  const text = (words: string | RegExp) => page.getByText(words).last();
  const dialog = page.getByRole('dialog');
  const { faults, prizes, remoteConfig } = sandbox.world;
  await openSignedIn(page, sandbox);

  await link('Seu saldo: 12.345 orby').focus();
  await page.keyboard.press('Enter');
  await expect(dialog.getByText(/^Temos novidade para você/)).toBeVisible();
  await button('Próximo').last().click();
  await expect(dialog.getByText(/A cada 10 reais na mesma compra, você ganha 5 pontos orby/)).toBeVisible();
  await button('Próximo').last().click();
  await button('Finalizar').click();

  const mission = button(/^Compre 2 pacotes de café e 1 litro de leite. Concluído 1x/);
  await mission.focus();
  await page.keyboard.press('Enter');
  await expect(dialog.getByText('Você pode concluir essa missão')).toBeVisible();
  await page.keyboard.press('Escape');
  // Demands that the dialog is gone from the page, not merely hidden, before the next step uses
  // the menu.
  await expect(dialog).toHaveCount(0);

  await button('Menu').click();
  await button('Parceiros Orby').click();
  await expect(page.getByRole('heading', { name: 'Parceiros Orby:' })).toBeVisible();
  await page.goBack();

  // A failed request is repeated the next time the screen is shown.
  faults.push({ path: 'POST /api/my-prizes/graphql', status: 503 });
  await link(`Ganhe no ${store}`).click();
  await expect(text('Missão do mês:')).toBeVisible();
  // Coming back shows the screen again and so sends the request that the fault refuses.
  await page.goBack();
  await expect(text('Ops! Saldo em Atualização')).toBeVisible();
  await expect(text('Meus Orby em manutenção')).toBeVisible();
  // Emptying the array in place keeps the object that the sandbox reads. The fault has no `times`,
  // so it would otherwise go on refusing the repeated request.
  faults.length = 0;
  await link('Sobre a Orby').click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Orby' })).toBeVisible();
  await page.goBack();
  await expect(text('Seu saldo:')).toBeVisible();

  // The tour is shown only once, and going back leads home.
  await page.goBack();
  await expect(atHome(page)).toBeVisible();

  // Both changes precede the `goto`, whose full page load makes the app read the configuration and
  // the progress anew.
  remoteConfig.isNewLayoutMyPrizes = false;
  prizes.progress.set('1001', 150);
  await page.goto('/meus-premios');
  await expect(page.getByRole('heading', { name: 'Zuvi Vodidud' })).toBeVisible();
  await expect(text('Benefício desbloqueado')).toBeVisible();
});
