/*
 * Renders the wine card for five sets of promotions and compares the words it shows, in document
 * order, with one expected line. Each set passes through `CategoryProduct` twice, once as written
 * and once as `readFromText` returns it, and both must give the same card.
 */
import { render } from '@testing-library/react';

import { CategoryProduct } from '@/core/models/CategoryProduct';
import type { ListedProduct } from '@/features/catalogue/products/card/cardProduct';
import { buildStyles } from '@/theme/createStyles';
import { styleVariables } from '@/theme/styleVariables';

import { readFromText } from '../../../../../test/numbersAsText';
import { ZOVAdegaCardProduct } from './ZOVAdegaCardProduct';

beforeAll(() => buildStyles(styleVariables()));

const forAll = { promotionSealColor: 'RED', unitPrice: 40 };
const forClub = { promotionSealColor: 'SUBSCRIPTION_PRICE', unitPrice: 35 };

// In the plain percentage case 20% off 50 gives 40, and 50 takes the place of 55 as the second
// price. Where `unitPrice` already equals the `sellPrice` of 50, the badge still shows but 50 and
// 55 stay.
test.each([
  ['nothing', [], 'Malbec R$ 50,00 R$ 55,00'],
  [
    'a percentage',
    [{ ...forAll, promotionPercentOff: 20, promotionPercentOffOnUnity: 1 }],
    '-20% OFF Malbec R$ 40,00 R$ 50,00',
  ],
  [
    'a percentage that the price has in it, and a price for the club',
    [{ ...forAll, unitPrice: 50, promotionPercentOff: 20, promotionPercentOffOnUnity: 1 }, forClub],
    '-20% OFF Malbec R$ 50,00 R$ 55,00 Assinante Vinorra: R$ 35,00',
  ],
  [
    'half off the second bottle',
    [{ ...forAll, promotionPercentOff: 50, promotionPercentOffOnUnity: 2 }],
    'Malbec R$ 50,00 R$ 55,00 50% OFF NA 2ª UNID. A unidade sai por: R$ 40,00',
  ],
  [
    'three for two',
    [{ ...forAll, promotionQuantityBuy: 3, promotionQuantityPayFor: 2 }],
    'Malbec R$ 50,00 R$ 55,00 LEVE 3 PAGUE 2 A unidade sai por: R$ 40,00',
  ],
])('the card of a wine with %s', (_, productPromotions, text) => {
  const source = { id: 1, name: 'Malbec', sellPrice: 50, priceFrom: 55, stock: true, productPromotions };
  const nothing = () => {};
  for (const sent of [source, readFromText(source)]) {
    const product = new CategoryProduct(sent) as ListedProduct;
    const { container } = render(
      <ZOVAdegaCardProduct product={product} amount={0} onMinus={nothing} onPlus={nothing} onPress={nothing} />,
    );
    // The search stays inside this render's container, because the card of the first round is
    // still mounted during the second.
    const words = Array.from(container.querySelectorAll('[dir="auto"]'), (one) => one.textContent!.trim());
    // The last text of the card is left out of the comparison.
    expect(words.slice(0, -1).join(' ')).toBe(text);
  }
});
