import type { Page } from '@playwright/test';

import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const BUY = /^comprar$/i;
const reais = (amount: number) => amount.toFixed(2).replace('.', ',');

test('Ana buys a discounted product in the shop for the price that its offer shows @brands', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const { personalOffers, featureToggles, accounts, baskets } = sandbox.world;
  const ana = accounts.byCpf('52998224725')!;
  const bar = button(page, /^carrinho/i).last();
  const inCart = () => baskets.openOf(ana, 'ecom')?.baskets.flatMap(({ lines }) => lines) ?? [];
  const single = personalOffers.inStore(101).filter(({ isOnline, covers, discount }) => {
    return isOnline && !covers && discount.code === 'DT02';
  });
  const [offer, other] = single.filter(({ kind }) => kind === 'SPECIAL');
  const priceOf = (one: typeof offer) => personalOffers.record(one!, ana).price.value;

  const cardOf = (one: typeof offer) =>
    page
      .locator('div')
      .filter({ hasText: one!.product.name })
      .filter({ has: button(page, BUY) })
      .last();

  /**
   * Activates an offer in the discounts tab and continues to the shop, where a delivery option has to be chosen after
   * each start.
   */
  const takeToShop = async ({ product }: NonNullable<typeof offer>) => {
    await page.getByRole('link', { name: 'acessar descontos' }).click();
    await button(page, 'Pesquisar por promoções').click();
    await page.getByRole('searchbox').fill(product.name);
    // The first result is the offer for the whole shop.
    await button(page, /^ativar oferta$/i)
      .nth(1)
      .click();
    await expect(page.getByText('Ativado').first()).toBeVisible();
    await page.getByRole('link', { name: 'Zedori dodeve' }).first().click();
    await page.getByRole('radio', { name: /^Express/ }).click();
    await button(page, /^continuar$/i).click();
  };

  // After the choice of a delivery option the shop opens at the offer, and the cart has its price.
  await openSignedIn(page, sandbox);
  await takeToShop(offer!);
  await expect(cardOf(offer).getByText(`Por R$ ${reais(priceOf(offer))}`)).toBeInViewport();
  await cardOf(offer).getByRole('button', { name: BUY }).click();
  await expect.poll(() => inCart().map(({ product }) => product.id)).toEqual([offer!.product.id]);
  await expect(bar).toHaveAccessibleName(new RegExp(`1 item.*${reais(priceOf(offer) + 14.9)}`));

  // The strip on the shop's home leads to all recommended products.
  await page.getByTestId('topBar:back-button').filter({ visible: true }).last().click();
  await page.getByText('Meus Favoritos ;)').last().scrollIntoViewIfNeeded();
  await button(page, 'Continuar vendo').click();
  await expect(page.getByRole('heading', { name: 'Hortifrúti' }).last()).toBeInViewport();

  // The variant with personal offers starts with a tour.
  featureToggles.DISABLE_MY_FAVORITES = true;
  await page.goto('/');
  await takeToShop(other!);
  await button(page, 'Pular tutorial').click();
  await expect(cardOf(other).getByText(`Por R$ ${reais(priceOf(other))}`)).toBeInViewport();
});
