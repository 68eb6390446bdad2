import { atHome, expect, test } from '../test';

test('a link opens its screen, if needed after the sign-in', async ({ page, sandbox }) => {
  test.slow();
  const heading = (name: string) => page.getByRole('heading', { name });
  const follow = (...paths: string[]) =>
    page.evaluate((all) => {
      for (const path of all) window.location.href = path;
    }, paths);

  // Skips the tour of the prizes.
  await page.addInitScript(() => localStorage.setItem('$ZOV_STORAGE_MY_PRIZES_HOME', 'true'));
  await page.goto('/login');
  await expect(heading('Informe seu CPF para continuar')).toBeVisible();

  // A signed-out customer has to sign in first. The token disappears from the address bar.
  await page.goto('/meus-premios/produto/123?token=secret');
  await expect(page.getByRole('alert')).toHaveText('Ops! Você precisa estar logado para navegar por esse link.');
  await expect(page).toHaveURL('/');
  await page.getByRole('button', { name: 'Entre ou cadastre-se' }).click();
  await page.getByLabel('CPF cadastrado').fill('52998224725');
  await page.getByRole('button', { name: 'Entrar', exact: true }).click();
  await page.getByLabel('Senha', { exact: true }).fill('Senha@123');
  await page.getByRole('button', { name: 'Entrar', exact: true }).click();
  await expect(heading('Meus Orby')).toBeVisible();

  // The running app follows links without a reload.
  const starts = sandbox.world.requests.filter((request) => request.includes('/static/settings_')).length;
  await follow('/carteira-virtual');
  await expect(heading('Carteira Digital')).toBeVisible();
  await follow('/adega/produto/123');
  await expect(heading('Entrega')).toBeVisible();
  await follow('/l/premios');
  await expect(heading('Meus Orby')).toBeVisible();

  // Of two simultaneous links the later one wins.
  await follow('/meus-dados', '/fale-conosco');
  await expect(heading('Fale Conosco')).toBeVisible();
  await page.goBack();
  await expect(heading('Meus Orby')).toBeVisible();
  expect(sandbox.world.requests.filter((request) => request.includes('/static/settings_'))).toHaveLength(starts);

  // Invalid links leave the app as it is.
  await page.goto('/%E0%A4%A');
  await expect(atHome(page)).toBeVisible();
  await follow('/constructor/', `/${'a'.repeat(100_000)}`);
  await page.waitForLoadState('networkidle');
  await expect(atHome(page)).toBeVisible();
});
