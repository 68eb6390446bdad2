import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana finds wine by type and by search, takes the campaign’s stamps and follows her order @brands', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
  const id = (name: string | RegExp) => page.getByTestId(name).filter({ visible: true });
  const cart = id('checkout:home:cartFooter');

  await openSignedIn(page, sandbox);
  await page.getByRole('link', { name: 'acessar menu de opções' }).click();
  await page.getByRole('link', { name: 'Adega', exact: true }).click();
  await page.getByRole('radio', { name: /^Express/ }).click();
  await button('CONTINUAR').click();

  // By type: the home shows one wine of each, with a button to the others.
  await button('VER TODOS: Espumantes').click();
  await expect(id('checkout:product-list:0')).toContainText('Espumante');
  await button('Adicionar').first().click();
  await expect(cart).toHaveAccessibleName(/, 1 item, /);

  // By search, from the results and back to the home.
  await button('Espumantes').click();
  await page.keyboard.type('malbec');
  await page.keyboard.press('Enter');
  await expect(id('checkout:product-list:0')).toContainText('Malbec');
  await id('checkout:product-list:0').click();
  await id('checkout:product:product-detail:icon-plus').click();
  await expect(cart).toHaveAccessibleName(/, 2 itens, /);

  await cart.click();
  await id('checkout:card:button:setTime').click();
  await page.getByRole('radio').last().click();
  await button('Confirmar agendamento').click();
  await id('checkout:cart:footer:proceed-to-payment').click();
  // The campaign closes only with a choice, not with Escape.
  await expect(page.getByText('BEBA COM MODERAÇÃO')).toBeVisible();
  await page.keyboard.press('Escape');
  await button('Quero').click();
  await expect(page.getByText('BEBA COM MODERAÇÃO')).toBeHidden();
  await button('Visa, final 4821').click();
  await button('Continuar').click();
  await expect(id('checkout:payment:codeCvv')).toBeFocused();
  await page.keyboard.type('737');
  await button('CONTINUAR').click();
  await button('Continuar').click();
  await id('checkout:order-summary:button:conclude').click();
  await id('checkout:order-detail:button:follow').click();
  await expect(page.getByText(/^Adega nº/).first()).toBeVisible();
  await button('Ver Detalhes').first().click();
  await expect(page.getByText('ESTAMOS ANALISANDO SEU PEDIDO').filter({ visible: true })).toBeVisible();
  await expect(page.getByText('EXPRESS 4H ADEGA').filter({ visible: true })).toBeVisible();
});
