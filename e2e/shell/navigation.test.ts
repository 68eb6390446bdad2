import { openSignedIn } from '../signedIn';
import { atHome, expect, test } from '../test';

test('the customer opens every tab and returns with each back button @brands', async ({ page, sandbox }) => {
  const footer = page.getByRole('navigation');
  const tab = (name: string) => footer.getByRole('link', { name });
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await openSignedIn(page, sandbox);
  await expect(atHome(page)).toBeVisible({ timeout: 15_000 });
  // The home's code is requested before the response that says what the home shows.
  const first = (part: string) => asked.findIndex((url) => url.includes(part));
  expect(first('/HomeFidelityScreenConnected')).toBeGreaterThan(0);
  expect(first('/HomeFidelityScreenConnected')).toBeLessThan(first('/api/home-modules'));

  for (const [name, title] of [
    ['acessar descontos', 'Descontos'],
    ['acessar páginas de compras online', 'Olá Ana, seja bem-vindo(a)!'],
    ['acessar meus pedidos', 'Pedidos'],
    ['acessar menu de opções', 'Olá Ana'],
  ] as const) {
    await tab(name).click();
    await expect(heading(title)).toBeVisible();
    await expect(tab(name)).toHaveAttribute('aria-current', 'page');
    await expect(footer.locator('[aria-current]')).toHaveCount(1);
  }

  await tab('acessar página inicial').click();
  await expect(atHome(page)).toBeVisible();

  // Screens of the menu open in the first tab, above its home and without the tab bar.
  await tab('acessar menu de opções').click();
  await page.getByRole('button', { name: 'Cartões Salvos' }).click();
  await expect(heading('Meus cartões')).toBeVisible();
  await expect(footer).toBeHidden();
  await page.getByRole('button', { name: 'Voltar' }).click();
  await expect(atHome(page)).toBeVisible();
  await expect(tab('acessar página inicial')).toHaveAttribute('aria-current', 'page');

  // The browser's back button works like a phone's: back through the stack, then to the first tab.
  await atHome(page).click();
  await expect(heading('Notificações')).toBeVisible();
  await page.goBack();
  await expect(atHome(page)).toBeVisible();
  await tab('acessar meus pedidos').click();
  await expect(heading('Pedidos')).toBeVisible();
  await page.goBack();
  await expect(atHome(page)).toBeVisible();

  // With the keyboard.
  await tab('acessar descontos').focus();
  await page.keyboard.press('Enter');
  await expect(heading('Descontos')).toBeVisible();

  await tab('acessar menu de opções').click();
  await page.getByRole('button', { name: 'Sair' }).click();
  await expect(footer).toBeHidden();
  await page.reload();
  await expect(page.getByRole('heading')).toBeVisible();
  await expect(footer).toBeHidden();
});

test('the app waits until maintenance has ended', async ({ page, sandbox }) => {
  const comeBack = () =>
    page.evaluate(() => {
      for (const state of ['hidden', 'visible']) {
        Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }
    });
  const notice = page.getByRole('heading', { name: 'Indisponível temporariamente' });
  const { settings } = sandbox.world;
  settings.isAppUnderMaintenance = true;

  await openSignedIn(page, sandbox);
  await expect(notice).toBeVisible();
  await comeBack();
  await expect(notice).toBeVisible();

  settings.isAppUnderMaintenance = false;
  await comeBack();
  await expect(atHome(page)).toBeVisible({ timeout: 15_000 });
});

test('the first start can be retried without a connection, and a lost connection is shown', async ({
  context,
  page,
}) => {
  const welcome = page.getByRole('button', { name: 'Entre ou cadastre-se' });
  await page.route('**/api/**', (route) => route.abort('internetdisconnected'));
  await page.goto('/');
  const retry = page.getByRole('button', { name: 'Tente novamente' });
  await retry.click();
  await expect(retry).toBeVisible({ timeout: 15_000 });
  await page.unroute('**/api/**');
  await retry.click();
  await expect(welcome).toBeVisible();
  await expect(page.getByRole('link', { name: 'Compre Online' })).toBeVisible();

  const notice = page.getByRole('button', { name: 'Verifique se você está conectado a internet' });
  await welcome.click();
  await context.setOffline(true);
  await expect(notice).toBeVisible();
  await page.getByLabel('CPF cadastrado').fill('52998224725');
  const enter = page.getByRole('button', { name: 'Entrar', exact: true });
  await enter.click();
  await expect(page.getByText('Ocorreu um erro inesperado.')).toBeVisible();
  await context.setOffline(false);
  await expect(notice).toBeHidden();
  await enter.click();
  await expect(page.getByLabel('Senha', { exact: true })).toBeVisible();
});
