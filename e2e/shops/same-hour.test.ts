import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana has cold beer brought within the hour, and sees it on its way', async ({ page, sandbox }) => {
  test.slow();
  const { world } = sandbox;
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
  const id = (name: string | RegExp) => page.getByTestId(name).filter({ visible: true });
  // Moves her last used address to Rio, where only the grocery store delivers.
  world.accounts.byCpf('52998224725')!.account.addresses.find(({ name }) => name === 'Trabalho')!.cep = '20040020';

  await openSignedIn(page, sandbox);
  await page.goto('/samehour');
  await button('Atualizar Endereço').click();
  await page.getByRole('radio', { name: /^Cadastral/ }).click();
  await button('CONTINUAR').click();
  await expect(page.getByRole('radio', { name: /^Express/ })).toBeChecked();
  await button('CONTINUAR').click();

  // Sorts the offers; the next visit shows them in their default order.
  await button('Promoções').click();
  const first = id('checkout:product-list:0');
  await expect(first).toContainText('Cerveja Pilsen');
  await button('Filtrar').click();
  await button('Z-A').click();
  await expect(first).toContainText('Vodca Boreal');
  await button('Voltar').click();
  await button('Promoções').click();
  await expect(first).toContainText('Cerveja Pilsen');

  await first.click();
  await button('+12').click();
  await expect(id('checkout:home:cartFooter')).toHaveAccessibleName(/, 12 itens, /);
  await id('checkout:home:cartFooter').click();
  await id('checkout:card:button:setTime').click();
  await page.getByRole('radio').last().click();
  await button('Confirmar agendamento').click();
  await id('checkout:cart:footer:proceed-to-payment').click();
  await button('Visa, final 4821').click();
  await button('Continuar').click();
  await expect(id('checkout:payment:codeCvv')).toBeFocused();
  await page.keyboard.type('737');
  await button('CONTINUAR').click();
  await button('Continuar').click();
  await id('checkout:order-summary:button:conclude').click();
  await expect(page.getByText('Cerveja Gelada').filter({ visible: true })).toBeVisible();
  await id('checkout:order-detail:button:follow').click();
  await button('Ver Detalhes').first().click();
  await expect(page.getByText('ESTAMOS ANALISANDO SEU PEDIDO').filter({ visible: true })).toBeVisible();
  await expect(page.getByText('ENTREGA EXPRESS').filter({ visible: true })).toBeVisible();
});
