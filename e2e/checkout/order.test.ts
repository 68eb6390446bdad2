/*
 * Places four orders, each paid in another way, and looks each one up by its number. For every
 * order, `fill` leads from the product to the payment, the test chooses the means, `conclude`
 * places the order and `follow` returns its number. `fill` expects to start from an empty cart, so
 * an order must be complete before the next one begins.
 */
import type { Page } from '@playwright/test';

import type { World } from '../../sandbox/routes.ts';
import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

const COFFEE = 5021;
/**
 * Needs a delivery choice of its own in the cart, which `fill` makes when this product is
 * included.
 */
const HEADPHONES = 13004;

/** Actions on the topmost screen. */
function shopper(page: Page, { baskets, accounts }: World) {
  // Adds up the units of all baskets in the open group. Without an open group the result is
  // undefined, not 0.
  const unitsInCart = () =>
    baskets
      .openOf(accounts.byCpf('52998224725')!, 'ecom')
      ?.baskets.flatMap(({ lines }) => lines)
      .reduce((sum, { quantity }) => sum + quantity, 0);
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const goOn = () => page.getByRole('button', { name: 'Continuar', exact: true }).last().click();
  // Sends real key presses to the focused element, so each field is focused first, wherever the
  // previous one left the focus.
  const type = async (testId: string, text: string) => {
    await page.getByTestId(testId).last().focus();
    await page.keyboard.type(text);
  };
  return {
    button,
    unitsInCart,
    goOn,
    type,
    async conclude() {
      // The button shows a spinner while the payment is being prepared.
      await expect(button('Finalizar Pedido')).toHaveText('Finalizar Pedido');
      await button('Finalizar Pedido').click();
    },

    /** Fills the cart and opens the payment. */
    async fill(...products: readonly number[]) {
      // The first product gets 6 units and the second 1, so the cart holds 6 and then 7. A third
      // product would not fit these totals.
      for (const [at, id] of products.entries()) {
        await page.goto(`/produto/${id}`);
        await page.getByRole('radio', { name: /^Agendada/ }).click();
        await button('CONTINUAR').click();
        const plus = page.getByTestId('checkout:product:product-detail:icon-plus');
        for (let i = 0; i < (at > 0 ? 1 : 6); i++) await plus.click();
        // Waits until the sandbox holds the units, because the next navigation could cut off
        // requests still under way.
        await expect.poll(unitsInCart).toBe(at > 0 ? 7 : 6);
      }
      await page.getByTestId('checkout:home:cartFooter').last().click();
      await page.getByTestId('checkout:card:button:setTime').last().click();
      await page.getByRole('radio').last().click();
      await button('Confirmar agendamento').click();
      if (products.includes(HEADPHONES)) await page.getByRole('radio', { name: /^5 dias úteis/ }).click();
      await page.getByTestId('checkout:cart:footer:proceed-to-payment').last().click();
    },

    async typeNewCard(number: string) {
      await type('checkout:payment:cardNumber', number);
      // August, two years ahead, keeps the card valid whenever the test runs: in 2030 it types
      // 0832.
      await type('checkout:payment:expirationDate', `08${String(new Date().getFullYear() + 2).slice(-2)}`);
      await type('checkout:payment:codeCvv', '123');
      await button('CONTINUAR').click();
      await button('Não').click();
    },

    /** Reads the number of the placed purchase and finds it among the orders. */
    async follow() {
      await expect(page.getByRole('heading', { name: 'Pronto!' })).toBeVisible();
      // `\s` also matches a non-breaking space between "nº" and the digits.
      const told = await page.getByText(/^Seu pedido nº\s\d+ foi/).textContent();
      const number = told!.match(/\d+/)![0];
      await button('Acompanhar pedido').click();
      await expect(page.getByText(`Pedido ${number}`).last()).toBeVisible();
      return number;
    },
  };
}

test('Ana pays with a saved card, a new one, two cards and by Pix, and finds each order @brands', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const { world } = sandbox;
  const { button, conclude, fill, goOn, follow, type, typeNewCard, unitsInCart } = shopper(page, world);
  const text = (shown: string | RegExp) => page.getByText(shown).filter({ visible: true }).last();
  // Starts at the list of payment methods and ends where `conclude` can be called. The code
  // decides the outcome here: 000 is refused and 737 accepted.
  const paySaved = async (code: string) => {
    await button('Visa, final 4821').click();
    await goOn();
    await type('checkout:payment:codeCvv', code);
    await button('CONTINUAR').click();
    await goOn();
  };

  await openSignedIn(page, sandbox);
  await fill(COFFEE, HEADPHONES);
  await paySaved('000');
  await conclude();
  await expect(text('Pagamento não autorizado!')).toBeVisible();
  await button('Voltar').click();
  // The second step back reaches the payment methods, where `paySaved` starts.
  await button('Voltar').click();
  await paySaved('737');
  // The order is placed but its response is lost: the app finds it instead of placing it again.
  world.faults.push({ path: 'POST /api/ecommerce/:brand/v2/checkout/process/:group', drop: true, times: 1 });
  await conclude();
  await expect(text('Entrega 2')).toBeVisible();
  await expect(text(/^5 dias úteis$/)).toBeVisible();
  const numbers = [await follow()];
  // Checked once without waiting, since the order is already confirmed; 0 also requires that a
  // group is open.
  expect(unitsInCart()).toBe(0);

  await fill(COFFEE);
  await button(/^Cartão de Crédito/).click();
  await goOn();
  await typeNewCard('4539578763621486');
  await button(/^1x de/).click();
  // The pattern ends at "s/juros", so only an option without interest matches.
  await button(/^3x de .* s\/juros$/).click();
  await goOn();
  await expect(text(/^3x de .* s\/juros$/)).toBeVisible();
  await conclude();
  numbers.push(await follow());

  await fill(COFFEE);
  await button(/^Cartão Alimentação \+/).click();
  await goOn();
  await typeNewCard('5067490000000002');
  await button('Visa, final 4821').click();
  await goOn();
  await type('checkout:payment:securityCode', '737');
  await goOn();
  await expect(text('Valor máximo para pagar:')).toBeVisible();
  // No amount is typed, so the split between the two cards stays as the screen proposes it.
  await goOn();
  await conclude();
  numbers.push(await follow());

  await fill(COFFEE);
  await button('Pix').click();
  await goOn();
  await conclude();
  await expect(button('Copiar Código')).toBeVisible();
  // The phone ends the app while she is in her bank's.
  await page.reload();
  await button('Copiar Código').click();
  await expect(text('Seu codigo Pix foi copiado com sucesso!')).toBeVisible();
  // `follow` waits for the success heading, so the payment is reported first, but only after the
  // code has been copied.
  world.pix.report('PAID');
  numbers.push(await follow());

  // Four different numbers show that no payment ended in an earlier order.
  expect(new Set(numbers).size).toBe(4);
  for (const number of numbers) await expect(text(`Pedido ${number}`)).toBeVisible();
  await button('Voltar').click();
  await expect(page.getByTestId('checkout:home:cartFooter').last()).toHaveAccessibleName(/, 0 itens, /);
});
