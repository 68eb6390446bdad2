/*
 * Takes one cart from the product page through the payment, where a saved card, a voucher and
 * installments are combined. The payment options fail to load once, and the total is compared
 * before and after the voucher. Several checks require that a heading or button is entirely in
 * view, or that a field has the focus, without the test scrolling or clicking first.
 */
import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana pays with a saved card, in installments and with her voucher @brands', async ({ page, sandbox }) => {
  test.slow();
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  // Goes from the label to its parent, whose text includes the amount as well.
  const total = page
    .getByText(/^Total$/)
    .last()
    .locator('..');
  const goOn = page.getByRole('button', { name: 'Continuar', exact: true }).last();

  await openSignedIn(page, sandbox);
  await page.goto('/produto/5021');
  await page.getByRole('radio', { name: /^Agendada/ }).click();
  await button('CONTINUAR').click();
  const plus = page.getByTestId('checkout:product:product-detail:icon-plus');
  for (let i = 0; i < 6; i++) await plus.click();
  // Waits for all six presses to count before the cart is opened.
  await expect(page.getByTestId('checkout:home:cartFooter').last()).toHaveAccessibleName(/, 6 itens, /);
  await page.getByTestId('checkout:home:cartFooter').last().click();
  await page.getByTestId('checkout:card:button:setTime').last().click();
  await page.getByRole('radio').last().click();
  await button('Confirmar agendamento').click();

  sandbox.world.faults.push({
    path: 'GET /api/ecommerce/:brand/v2/checkout/paymentOptions/:group',
    status: 503,
    times: 1,
  });
  // Loads the payment options, so the fault must be in place before this press; it applies once,
  // and the retry succeeds.
  await page.getByTestId('checkout:cart:footer:proceed-to-payment').last().click();
  await button('Tente novamente').click();
  await expect(page.getByRole('heading', { name: 'Pagamento', exact: true })).toBeInViewport({ ratio: 1 });
  await button('Pix').click();
  await expect(page.getByText(/não é possivel usar junto com o Pix/)).toBeVisible();
  await button('Visa, final 4821').click();
  await expect(goOn).toBeInViewport({ ratio: 1 });
  await goOn.click();
  await expect(page.getByTestId('checkout:payment:codeCvv')).toBeFocused();
  // Typed without a click, which works only because the field took the focus by itself.
  await page.keyboard.type('737');
  await button('CONTINUAR').last().click();

  await expect(page.getByRole('heading', { name: 'Resumo de pagamento' })).toBeInViewport({ ratio: 1 });
  const before = await total.textContent();
  await page.getByTestId('checkout:payment:voucher').click();
  await expect(page.getByText('Vale adicionado!')).toBeVisible();
  // Shows that the voucher changes the total, not by how much.
  await expect(total).not.toHaveText(before!);
  await button(/^1x de/).click();
  await button(/^2x de .* s\/juros$/).click();
  await expect(button(/^2x de .* s\/juros$/)).toBeVisible();
  await goOn.click();
  await expect(page.getByRole('heading', { name: 'Resumo de pagamento' })).toBeHidden();
});
