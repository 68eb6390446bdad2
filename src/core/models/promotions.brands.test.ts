/*
 * Checks the functions that decide how a promotion is labelled and spoken, along with product
 * look-ups and delivery choices. The tables run each input through related functions together,
 * such as an offer's type with the spoken text of its ribbon, or a label's numbers with their
 * spoken form. Two of the expected ribbon texts depend on IS_RU, so the same rows serve for either
 * value.
 */
import type { RootState } from '@/core/state';
import { IS_RU } from '@/environments/brand';

import {
  findFirstDefaultDeliveryOption,
  getErpCode,
  isOrderDeliveryTypeDriveThru,
  normalizeScheduleOptions,
  whichDelivery,
} from './delivery';
import { offerName } from './offerName';
import {
  getPromotionRibbonAccessibilityText,
  getPromotionRibbonType,
  getPromotionType,
  getPromotionValuesAccessibilityText,
  promotionValues,
} from './offerPromotion';
import { getDiscountType, promotionValuesFromEcomProduct, whichDiscount } from './productPromotion';
import {
  findProductInList,
  formatCategories,
  getLastCardNumbers,
  getPriceRegionCode,
  getProductUnitTypeDescription,
  sellerFilter,
} from './products';

// The second row has both a quantity and a percentage: the quantity is tested first, so it is a
// pack. A NUR seal replaces the percentage type, while the subscription seal gives null even with
// a quantity of 3. A unitPrice alone doesn't identify a discount.
test.each([
  [null, null],
  [{ promotionQuantityBuy: 3, promotionPercentOff: 10 }, 'promo_pack'],
  [{ promotionPercentOff: 10, promotionPercentOffOnUnity: 1 }, 'promo_percent'],
  [{ promotionPercentOff: 10, promotionPercentOffOnUnity: 2 }, 'promo_unit_percent'],
  [{ promotionPercentOff: 10, promotionPercentOffOnUnity: 1, promotionSealColor: 'NUR' }, 'NUR'],
  [{ promotionQuantityBuy: 3, promotionPercentOff: 10, promotionSealColor: 'SUBSCRIPTION_PRICE' }, null],
  [{ unitPrice: 3 }, null],
])('%j is the discount %s', (productPromotion, type) => {
  expect(whichDiscount(productPromotion)).toBe(type);
  expect(getDiscountType({ productPromotion })).toBe(type);
  expect(getDiscountType({ productPromotion, discountType: 'x' })).toBe('x');
});

test("the numbers of a product's discount", () => {
  const productPromotion = {
    promotionQuantityBuy: 3,
    promotionQuantityPayFor: 2,
    promotionPercentOff: 10,
    unitPrice: 5,
  };
  const values = (type: string) =>
    JSON.parse(String(promotionValuesFromEcomProduct({ productPromotion }, type))) as object;
  const empty = { take: '', pay: '', percent: '', absolute: '', unit: '' };
  // The type alone selects the fields: the pack reads 3 and 2 and ignores the 10 percent. NUR has
  // no case in the switch and gets a model without numbers.
  expect(['promo_pack', 'promo_percent', 'promo_absolute', 'NUR'].map(values)).toEqual([
    { ...empty, take: 3, pay: 2 },
    { ...empty, percent: 10 },
    { ...empty, absolute: '5,00' },
    empty,
  ]);
});

const golden = getPromotionRibbonAccessibilityText('GOLDEN_CARD');
// Precedence shows in the rows that fit several types: with origin ECOM, LOYALTY comes before
// KILLER, with MD it doesn't, and KILLER comes before NUR. A regular product has no type at all,
// and a DEFAULT offer has one from MK but not from MD.
test.each([
  [{ isRegularProduct: true, clientType: 'LOYALTY' }, null, ''],
  [{ clientType: 'LOYALTY', origin: 'ECOM', kind: 'KILLER' }, 'LOYALTY', IS_RU ? 'Ruvix' : 'Clube Kelmar'],
  [{ clientType: 'LOYALTY', origin: 'MD', kind: 'KILLER', isNur: true }, 'KILLER', 'Imperdível'],
  [{ origin: 'MD', isNur: true, kind: 'BUYS' }, 'NUR', `Exclusivo pagamento cartão ${IS_RU ? 'ruvena' : 'kelmar'}`],
  [{ origin: 'ECOM', kind: 'SPECIAL' }, 'SPECIAL', 'Só para você'],
  [{ origin: 'MK', kind: 'DEFAULT' }, 'OFFER', 'Oferta'],
  [{ origin: 'MD', kind: 'DEFAULT' }, null, ''],
])('the offer %j is of type %s', (offer, type, spoken) => {
  expect(getPromotionType(offer)).toBe(type);
  expect(getPromotionRibbonAccessibilityText(getPromotionRibbonType(offer))).toBe(spoken);
  // Flags on the offer override each row's type: wholesale beats the golden card, which beats
  // Black Friday.
  expect(getPromotionRibbonType({ ...offer, isGoldenCard: true, isWholeSale: true })).toBe('WHOLESALE');
  expect(getPromotionRibbonType({ ...offer, isGoldenCard: true, isBlackFriday: true })).toBe('GOLDEN_CARD');
});

test('ribbons without a type of their own', () => {
  expect([golden, getPromotionRibbonAccessibilityText('WHOLESALE')]).toEqual(['Ofertas de ouro', '']);
});

// All rows share one offer, so the code alone picks the numbers. The discount 12.5 becomes 13 as a
// percentage but 12,50 as an amount; buying 2 and winning 1 gives take 3, pay 2; DT10 uses the
// price 9,90 instead of the discount.
test.each([
  ['DT02', { percent: '13' }, ', 13% de desconto'],
  ['DT03', { absolute: '12,50' }, ', R$12,50 de desconto'],
  ['DT04', { pay: 2, take: 3 }, ', leve 3 unidades e pague 2 unidades'],
  ['DT05', { percent: '13', unit: 2 }, ', 13% de desconto na 2ª unidade'],
  ['DT08', { percent: '13', unit: 2 }, ', na compra de 2 unidades, 13% de desconto cada'],
  ['DT11', { percent: '13', unit: 2 }, ', a partir de 2 unidades, 13% de desconto em cada'],
  ['DT10', { absolute: '9,90', unit: 2 }, ', na compra de 2 unidades, pague R$9,90 cada'],
  ['DT01', {}, ''],
  ['DT99', null, ''],
])('the labels of a %s offer', (code, type, spoken) => {
  const offer = {
    dynamicType: { code, quantityPurchase: 2, quantityWon: 1 },
    price: { discount: '12.5' },
    value: 9.9,
    formattedValue: '9,90',
    initialValue: 0,
    formattedInitialValue: '0,00',
  };
  expect(getPromotionValuesAccessibilityText(offer)).toBe(spoken);
  // For DT99 the null passes through the && and becomes the expected result, while DT01's empty
  // object still expects the common price fields.
  expect(promotionValues({ ...offer, isMultiplePlu: true })).toEqual(
    type && {
      ...type,
      value: 9.9,
      initialValue: 0,
      hasOriginalPrice: false,
      originalPrice: '0,00',
      hasDiscountPrice: false,
      discountPrice: '9,90',
      isWholeSale: undefined,
    },
  );
});

// The second argument changes the case of discounts and packs but not of cashback. An amount of 0
// leaves the bare word CASHBACK, and a percentage type without its number gives no name.
test.each([
  [{ type: 'promo_percent', promoPercent: 10 }, '10% DE DESCONTO', '10% de desconto'],
  [{ type: 'promo_absolute', promoAbsolute: 2.5 }, 'R$2,50 DE DESCONTO', 'R$2,50 de desconto'],
  [{ type: 'promo_pack', promoValue1: 3, promoValue2: 2 }, 'LEVE 3 PAGUE 2', 'Leve 3 pague 2'],
  [{ type: 'promo_absolute_cashback', promoAbsolute: 0 }, 'CASHBACK', 'CASHBACK'],
  [{ type: 'promo_percent_cashback', promoPercent: 5 }, '5% EM CASHBACK', '5% EM CASHBACK'],
  [{ type: 'promo_percent' }, '', ''],
])('the name of %j', (label, name, lowerCase) => {
  expect([offerName(label), offerName(label, true)]).toEqual([name, lowerCase]);
});

test('product look-ups', () => {
  const soldBy = { id: 'seller', value1P: 'own', value3P: 'others' };
  // The last selection is one string, in which includes looks for a substring; in the arrays it
  // compares whole entries.
  const chosen = [['d:seller:own'], ['d:seller:own', 'd:seller:others'], [], 'x,d:seller:own'];
  expect(chosen.map((selected) => sellerFilter(selected, soldBy))).toEqual(['1P', null, null, '1P']);
  expect([findProductInList([{ id: 1 }], 1), findProductInList(undefined, 1)]).toEqual([{ id: 1 }, { quantity: 0 }]);
  expect(formatCategories([{ name: 'Açaí e Polpas' }, { name: 'Gelo' }, { name: 'Chá' }])).toEqual([
    'acai_e_polpas',
    'gelo',
  ]);
  expect(formatCategories([{ name: null }])).toEqual(['']);
  const regions = [{ priceRegionCode: 1 }, { priceRegionCode: 2, mainRegion: true }];
  expect([regions, regions.slice(0, 1), [], null].map(getPriceRegionCode)).toEqual([regions[1], regions[0], {}, {}]);
  expect([0, 1, 2].map((quantity) => getProductUnitTypeDescription('unidade', quantity))).toEqual([
    'unidades',
    'unidade',
    'unidades',
  ]);
  expect([getLastCardNumbers(4111111111111234), getLastCardNumbers('12')]).toEqual(['1234', '12']);
});

test('deliveries', () => {
  const erpCodeOf = (state: object) => getErpCode(state as RootState);
  expect(erpCodeOf({ address: { deliveryAddress: { erp_code: '7' } }, deliveryOptions: {} })).toBe('7');
  expect(erpCodeOf({ address: {}, deliveryOptions: { deliveryOption: { erpCode: '8' } } })).toBe('8');
  expect(erpCodeOf({})).toBeUndefined();
  expect([whichDelivery('store', { type: 'driveThru' }), whichDelivery('store', null)]).toEqual(['store', null]);
  expect(isOrderDeliveryTypeDriveThru('ZUZODI ZUVIZU')).toBe(true);

  const period = { freightValues: ['8h', '10h'] };
  const express = { name: 'Expressa ', type: 'express', typeId: 1, freightsScheduled: {} };
  const regular = {
    name: 'Regular',
    type: 'regular',
    typeId: 2,
    freightsScheduled: { '2024-03-05': [period], '2024-03-06': [] },
  };
  const options = [express, regular];
  // A matching typeId outranks the name, which here belongs to the other option. With the unknown
  // typeId 9 the trimmed name decides.
  expect(findFirstDefaultDeliveryOption({ typeId: 2, name: 'Expressa' }, options)).toBe(regular);
  expect(findFirstDefaultDeliveryOption({ typeId: 9, name: ' Expressa' }, options)).toBe(express);
  // Neither the options nor the request have a typeId, so two undefined ids must not count as a
  // match; otherwise the first option would be returned.
  const [collect, deliver] = [{ name: 'Retirar' }, { name: 'Receber' }];
  expect(findFirstDefaultDeliveryOption({ name: 'Receber' }, [collect, deliver])).toBe(deliver);
  // The first day is preselected with its hours and the first of those; the day without periods
  // stays in the list.
  expect(normalizeScheduleOptions({ name: 'Regular ' }, options)).toEqual({
    options,
    option: regular,
    schedule: regular.freightsScheduled,
    days: ['2024-03-05', '2024-03-06'],
    day: '2024-03-05',
    hours: ['8h', '10h'],
    hour: '8h',
  });
  expect(normalizeScheduleOptions({ type: 'express' }, options, true)).toEqual({
    options,
    option: express,
    schedule: {},
    days: [],
  });
  expect(normalizeScheduleOptions({ name: 'Outra' }, options)).toEqual({ options });
});
