import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana opens a receipt from the menu and answers a survey with the keyboard alone', async ({ page, sandbox }) => {
  test.slow();
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await openSignedIn(page, sandbox);
  await page.getByRole('link', { name: 'acessar menu de opções' }).click();
  await button('Cupom Fiscal').click();
  await button('Últimos 3 meses').click();
  await button(/Cupom fiscal disponível$/)
    .first()
    .click();
  const receipt = page.frameLocator('iframe');
  await expect(receipt.getByText('TOTAL R$')).toBeVisible();
  // The logo has loaded, and no line is wider than the screen.
  await expect
    .poll(() => receipt.locator('img').evaluate((logo: HTMLImageElement) => logo.naturalWidth))
    .toBeGreaterThan(0);
  expect(await receipt.locator('main').evaluate((main) => main.scrollWidth - main.clientWidth)).toBe(0);

  await page.goto('/research/pesquisa/a1');
  const pressWithKeys = async (name: string, role: 'button' | 'radio' = 'button') => {
    await page.getByRole(role, { name, exact: true }).focus();
    await page.keyboard.press('Enter');
  };
  await pressWithKeys('PRÓXIMO');
  await pressWithKeys('Bom', 'radio');
  await pressWithKeys('PRÓXIMO');
  await pressWithKeys('Preço', 'radio');
  await pressWithKeys('PRÓXIMO');
  await pressWithKeys('Sim', 'radio');
  await pressWithKeys('CONCLUIR');
  await expect(page.getByText('Pesquisa Concluída')).toBeVisible();
  await button('IR PARA INÍCIO').click();
  await expect(button('Ícone de Notificação')).toBeVisible();
});
