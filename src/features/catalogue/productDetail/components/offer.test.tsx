/*
 * Checks the texts and figures a product page derives from an offer: promotion label, instalment
 * prices, delivery deadline, spoken quote and quotes per store. Functions are called directly and
 * components rendered alone with small literal data, without the app or a server. `forCard` and
 * `percent` serve both the label and the instalment cases, so a changed number there affects both.
 */
import { render, waitFor } from '@testing-library/react';

import type { SellInfo } from '@/core/models/CategoryProduct';
import type { ProductDeliveryGroup } from '@/features/checkout/schedule/quoteProduct';
import { withStoreQuote } from '@/features/checkout/schedule/quoteProduct';
import { configureTheme } from '@/theme/configureTheme';

import { deliveryDeadlineText, DeliveryOptionsResult } from './DeliveryOptionsResult';
import { OfferLabel } from './OfferLabel';
import { installmentPrices } from './ProductDetailScreen';

configureTheme();

/**
 * An offer sealed 'NUR' is expected to give no label, but to supply the price with the card.
 */
const forCard = { promotionSealColor: 'NUR', promotionPercentOff: 20, promotionPercentOffOnUnity: 1, unitPrice: 7 };
/**
 * The larger quantity comes first, so the cases also prove that the label doesn't just take the
 * first step.
 */
const steps = [
  { quantity: 12, price: 4.5 },
  { quantity: 6, price: 5 },
];
const percent = { promotionPercentOff: 15, promotionPercentOffOnUnity: 1 };

// `textContent` joins heading and unit price without a space, hence "2A unid.". With both a
// percentage and steps, the heading comes from the promotion and the price from the step of 6
// units.
test.each([
  [{ promotionQuantityBuy: 3, promotionQuantityPayFor: 2, unitPrice: 4 }, [], 'LEVE 3 PAGUE 2A unid. sai por: R$ 4,00'],
  [percent, [], '15% DE DESCONTO'],
  [percent, steps, '15% DE DESCONTOA unid. sai por: R$ 5,00'],
  [{ promotionPercentOff: 50, promotionPercentOffOnUnity: 2 }, [], '50% OFF NA 2ª UNID.'],
  [undefined, steps, 'ATACADO A PARTIR DE 6 UNIDADESA unid. sai por: R$ 5,00'],
  [forCard, steps, 'ATACADO A PARTIR DE 6 UNIDADESA unid. sai por: R$ 5,00'],
  [forCard, [], ''],
  [undefined, null, ''],
])('the label of %o with steps %o', (productPromotion, progressivePriceList, expected) => {
  const { container } = render(<OfferLabel product={{ productPromotion, progressivePriceList }} />);
  expect(container.textContent).toBe(expected);
});

test('instalments are requested for the current price, with the card and without', () => {
  const offer = (productPromotions: SellInfo['productPromotions']) =>
    ({ sellPrice: 10, productPromotions }) as SellInfo;
  expect(installmentPrices(offer([]), false)).toEqual({ productPrice: 10, nurProductPrice: null });
  // Without a card promotion, 10 less 20 % gives 8, expected as text with two decimals.
  expect(installmentPrices(offer([]), true)).toEqual({ productPrice: 10, nurProductPrice: '8.00' });
  // The ordinary promotion's 7.5 replaces the 10. The card's 7 is taken as it stands; 20 % off 7.5
  // would be 6.
  expect(installmentPrices(offer([{ ...percent, unitPrice: 7.5 }, forCard]), true)).toEqual({
    productPrice: 7.5,
    nurProductPrice: 7,
  });
});

test('a deadline is a number of days, a first day or a text', () => {
  expect(deliveryDeadlineText('Expressa', 5)).toBe('Até 5 dias úteis');
  expect(deliveryDeadlineText('delivery:title:express', '12/03')).toBe('A partir de 12/03');
  expect(deliveryDeadlineText('Clique e Retire', 'Segunda a Sábado')).toBe('Segunda a Sábado');
});

test('a screen reader hears a new quote as it is shown', async () => {
  const quote = { sellerName: 'Ruvena', isOwn: true, isNal: false, isSpoken: true };
  const options = [{ name: 'delivery:title:express', price: 'R$ 9,90', date: '12/03' }];
  // The live region is rendered before the options arrive, because screen readers announce changes
  // to a region that already exists.
  const { rerender } = render(<DeliveryOptionsResult {...quote} isLoading options={undefined} />);
  rerender(<DeliveryOptionsResult {...quote} isLoading={false} options={options} />);
  await waitFor(() =>
    expect(document.querySelector('[aria-live]')?.textContent).toBe('Express, R$ 9,90, A partir de 12/03'),
  );
});

test("a store's new quote takes the place of its earlier one", () => {
  const other: ProductDeliveryGroup = { id: 1, optionsSchedule: [] };
  const row = { name: 'Agendada', price: 'Grátis', date: '12/03' };
  const ids = (groups: readonly ProductDeliveryGroup[]) =>
    groups.map(({ id, optionsSchedule }) => [id, optionsSchedule.map(({ name }) => name)]);
  expect(ids(withStoreQuote([other, { id: 2, optionsSchedule: [] }], [row], 2))).toEqual([
    [1, []],
    [2, ['Agendada', 'Clique e Retire']],
  ]);
  // Store 2 has no entry to replace here, so the result starts afresh and store 1's group is
  // dropped.
  expect(ids(withStoreQuote([other], [row], 2))).toEqual([[2, ['Agendada', 'Clique e Retire']]]);
});
