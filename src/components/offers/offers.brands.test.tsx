import { render, screen } from '@testing-library/react';

import { ZOVOfferLabelProductTypeEnum } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import { IS_RU } from '@/environments/brand';
import { configureTheme } from '@/theme/configureTheme';

import type { OfferValues } from './offerKinds';
import { ZOVDetailOfferLabel } from './ZOVDetailOfferLabel';
import { ZOVHorizontalProductPricePromotion } from './ZOVHorizontalProductPricePromotion';
import { ZOVOfferLabel } from './ZOVOfferLabel';
import { ZOVVerticalProductPricePromotion } from './ZOVVerticalProductPricePromotion';

beforeAll(configureTheme);

const off = IS_RU ? 'OFF' : 'de desconto';
const prices = { hasDiscountPrice: true, discountPrice: '8,00', hasOriginalPrice: true, originalPrice: '10,00' };

/** Returns the visible texts in order. */
const texts = () => Array.from(document.querySelectorAll('[dir="auto"]'), (text) => text.textContent).join('|');

test.each<[type: string | undefined, values: OfferValues, label: string, detail: string]>([
  ['promo_pack', { take: 3, pay: 2 }, 'LEVE|3|PAGUE|2', 'LEVE| |3| |PAGUE| |2'],
  [
    'DT04',
    { take: '3', pay: '2', ...prices },
    'LEVE|3|PAGUE|2|A unidade sai por R$ 8,00',
    'LEVE| |3| |PAGUE| |2|A unidade sai por R$ 8,00',
  ],
  ['promo_percent', { percent: 25 }, `25%|${off}`, `25%| |${off}`],
  [
    'DT02',
    { percent: 25, isWholeSale: true },
    'Preço de atacado|a partir da 1ª unidade',
    'Preço de atacado|a partir da 1ª unidade|(Só no Kelmar Hiper e no Zedori Dodeve)',
  ],
  [
    'promo_unit_percent',
    { percent: 50, unit: 2 },
    `50%|${off}|na 2ª unidade`,
    IS_RU ? '50%| |OFF| |na 2ª unidade' : '50%| |de desconto na 2ª unidade',
  ],
  ['DT03', { absolute: '5,00' }, `R$ 5,00|${off}`, `R$ 5,00| |${off}`],
  ['promo_absolute_cashback', { absolute: '5,00' }, 'R$ 5,00|CASHBACK', 'ATACADO A PARTIR DE 6 UNID.'],
  [
    'DT08',
    { percent: 30, unit: 4 },
    `Na compra de 4 unidades|30%|${off} cada`,
    `Na compra de 4 unidades|30%| |${off} cada`,
  ],
  [
    'DT11',
    { percent: 30, unit: 4 },
    `A partir de 4 unidades|30%|${off} em cada`,
    `A partir de 4 unidades|30%| |${off} em cada`,
  ],
  [
    'DT10',
    { absolute: '2,99', unit: 6 },
    'Na compra de 6 unidades|Pague|R$ 2,99|cada',
    'Na compra de 6 unidades|Pague| |R$ 2,99| |cada',
  ],
  [undefined, prices, 'De |R$ 10,00|Por R$ 8,00', 'ATACADO A PARTIR DE 6 UNID.'],
  [undefined, { percent: 25 }, '', 'ATACADO A PARTIR DE 6 UNID.'],
  ['DT01', prices, '', 'ATACADO A PARTIR DE 6 UNID.'],
])('the code %s with the values %o', (type, values, label, detail) => {
  const { rerender } = render(<ZOVOfferLabel type={type} values={values} />);
  expect(texts()).toBe(label);
  const detailLabel = (
    <ZOVDetailOfferLabel
      type={type}
      values={values}
      productType={ZOVOfferLabelProductTypeEnum.ECOM}
      progressivePriceQuantity={6}
    />
  );
  rerender(detailLabel);
  expect(texts()).toBe(detail);
});

test.each([
  [1000, 1200, '14px'],
  [999, 1200, '16px'],
])('a price of %i before %i has letters of %s', (value, initialValue, fontSize) => {
  render(<ZOVOfferLabel type={undefined} values={{ ...prices, value, initialValue }} />);
  expect(getComputedStyle(screen.getByText('Por R$ 8,00')).fontSize).toBe(fontSize);
});

test.each([
  [10, 8, 'De|R$ 10,00|Por R$ 8,00', 'De|R$ 10,00|Por R$ 8,00'],
  [8, 8, 'Por R$ 8,00', 'De|R$ 8,00|Por R$ 8,00'],
  [1234.5, 0, 'Por R$ 1.234,50', 'De|R$ 1.234,50|Por R$ 1.234,50'],
  [0, 0, 'Por R$ 0,00', 'Por R$ 0,00'],
])('from %d to %d', (from, to, vertical, horizontal) => {
  const { rerender } = render(<ZOVVerticalProductPricePromotion from={from} to={to} />);
  expect(texts()).toBe(vertical);
  rerender(<ZOVHorizontalProductPricePromotion from={from} to={to} />);
  expect(texts()).toBe(horizontal);
});
