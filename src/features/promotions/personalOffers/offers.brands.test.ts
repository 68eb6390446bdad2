/*
 * Tests the path of an offer from a back-end record to the list on screen: the fields `Offer`
 * derives, the grouping by category, the cache time, filters and sorting, and the state changes.
 * One sample record is the base, and each case overrides only the fields it is about. The last
 * test covers texts, where one differs by brand.
 */
import { ZOVGuidedPurchaseFilterValuesEnum as Choice } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import { getText } from '@/core/getText';
import { OfferMapIn } from '@/core/models/fieldMaps';
import { Offer } from '@/core/models/Offer';
import { IS_RU } from '@/environments/brand';

import { getCategoriesLoaded, getFilteredPromotions } from './categories/visibleOffers';
import { getCategoriesToUpdate, hasToUpdateData, mapCategoryPromotions } from './categoryPromotions';
import {
  expireCategoryPromotions,
  handleFetchPromotionFailed,
  handlePromotionActivation,
  handlePromotionProducts,
} from './offerChanges';

/**
 * Without overrides this is a personal offer of category 12 that isn't activated and has four days
 * left.
 */
const record = {
  id: 'A1',
  categoryId: 12,
  origin: 'MD',
  kind: 'BUYS',
  clientType: 'COMMON',
  description: 'Café',
  endDate: '2026-03-09T23:59:59.000',
  endDateDays: 4,
  dynamicType: { code: 'DT02' },
  price: { initialValue: 1234.5, value: 10, loyaltyValue: 8, nurValue: 7, discount: '25.4' },
};
/**
 * The map translates the back-end's names, so it is needed for raw records only. A restored offer
 * is built without it.
 */
const offerOf = (fields: object = {}) => new Offer({ ...record, ...fields }, OfferMapIn);
/**
 * Overrides are spread one level deep, so a case that changes one price has to repeat the others
 * from here.
 */
const { price } = record;

// Only the listed fields are compared. The price follows the type: 8 for the programme and 7 for
// the card, but a programme price of 0 falls back to the normal 10. Wholesale and special kinds
// replace category 12 with 999 and 0. A promotion id wins over a campaign, whose code joins id and
// version, as in `7-2`.
test.each<[what: string, fields: object, expected: object]>([
  ['a personal offer', {}, { type: 'SPECIAL', value: 10, formattedValue: '10,00', formattedInitialValue: '1234,50' }],
  ["the programme's price", { origin: 'ECOM', clientType: 'LOYALTY' }, { type: 'LOYALTY', value: 8, categoryId: 12 }],
  [
    "none of the programme's own",
    { origin: 'ECOM', clientType: 'LOYALTY', price: { ...price, loyaltyValue: 0 } },
    { type: 'LOYALTY', value: 10 },
  ],
  ["the card's price", { nur: true, kind: 'DEFAULT' }, { type: 'NUR', value: 7, isNur: true }],
  ['a wholesale offer', { kind: 'WHOLESALE' }, { categoryId: 999, isWholeSale: true }],
  ['a special one', { kind: 'SPECIAL' }, { categoryId: 0, isWholeSale: false }],
  ['no external id', {}, { code: '' }],
  ['a campaign', { externalId: { campaignId: 7, version: 2 } }, { code: '7-2' }],
  ['a promotion', { externalId: { promotionId: 55, campaignId: 7, version: 2 } }, { code: '55' }],
  [
    'dates',
    { activatedAt: '2026-03-05T08:07:06.005' },
    { activatedDateFormatted: '05/03/2026', activatedTimeFormatted: '08:07', endDateFormatted: '09/03/2026' },
  ],
  [
    'no dates',
    { endDate: undefined },
    { activatedDateFormatted: '', activatedTimeFormatted: '', endDateFormatted: '' },
  ],
  ['tags', { tags: ['BLACK_FRIDAY'] }, { isBlackFriday: true, isGoldenCard: false }],
  ['an unknown kind of discount', { dynamicType: { code: 'DT99' } }, { promoValues: null }],
  ['its labels', {}, { promoValues: expect.objectContaining({ percent: '25', discountPrice: '10,00' }) as object }],
])('an offer: %s', (_, fields, expected) => {
  const offer = offerOf(fields);
  expect(offer).toMatchObject(expected);
  // As restored from the device's storage.
  expect(new Offer(JSON.parse(JSON.stringify(offer)) as object)).toEqual(offer);
});

test('a record without a price is skipped, and the other offers stay', () => {
  // `B` has no price, and `C` belongs to category 13, which wasn't requested. Category 14 was
  // requested and has no offers, so it gets an empty entry instead of none.
  const records = [record, { ...record, id: 'B', price: {} }, { ...record, id: 'C', categoryId: 13 }];
  const map = mapCategoryPromotions([12, 14], records, (one) => new Offer(one, OfferMapIn));
  expect(Object.entries(map).map(([id, entry]) => [id, entry?.promotions.map((offer) => offer.id)])).toEqual([
    ['12', ['A1']],
    ['14', []],
  ]);
});

describe('cache time of offers', () => {
  const MINUTE_MS = 60_000;
  // The clock is restored even after a failed test, so a frozen time can't leak into the next one.
  afterEach(() => void vi.useRealTimers());

  // Without a limit, exactly ten minutes is still fresh and anything longer is due. A limit of 0
  // doesn't mean that every call reloads.
  test.each<[minutes: number, cacheMs: number | undefined, isDue: boolean]>([
    [9, 0, false],
    [10, undefined, false],
    [10.1, undefined, true],
    [59, 60 * MINUTE_MS, false],
  ])('%d minutes with a limit of %s', (minutes, cacheMs, isDue) => {
    // Noon keeps all cases within one day, so the rule about midnight can't affect them.
    vi.useFakeTimers({ now: new Date(2026, 2, 5, 12) });
    expect(hasToUpdateData(Date.now() - minutes * MINUTE_MS, cacheMs)).toBe(isDue);
  });

  test('cached offers are outdated after midnight', () => {
    vi.useFakeTimers({ now: new Date(2026, 2, 6, 0, 1) });
    // Only six minutes have passed, far below the limit of sixty, so the change of day alone makes
    // the offers due.
    expect(hasToUpdateData(new Date(2026, 2, 5, 23, 55).getTime(), 60 * MINUTE_MS)).toBe(true);
    const held = { 5: { lastRequestDate: Date.now(), promotions: [] }, 6: null, 7: { promotions: [] } };
    // 5 is fresh, while 8 is missing, 6 is null and 7 has no date. The special categories 0 and
    // 999 are left out although they aren't held. The order of the request is kept.
    expect(getCategoriesToUpdate([0, 999, 8, 5, 6, 7], held)).toEqual([8, 6, 7]);
  });
});

/**
 * `unknown` has no kind of discount, so no filter below shows it. `active` keeps the four days of
 * the base record, between the nine of `store` and the two of `open`.
 */
const offers = [
  offerOf({ id: 'store', origin: 'ECOM', kind: 'KILLER', description: 'Água', endDateDays: 9 }),
  offerOf({ id: 'open', description: 'abacate', price: { ...price, value: 0 }, endDateDays: 2 }),
  offerOf({ id: 'active', kind: 'LIKES', description: 'Zimbro', activatedAt: '2026-03-05T08:07:06.005' }),
  offerOf({ id: 'unknown', dynamicType: null }),
];

// Alphabetical order ignores case and accents: by character codes, `Zimbro` would come first and
// `Água` last. The offer with a price of 0 comes last in both price orders, even for the lowest
// prices. `store` and `active` both cost 10 and keep their given order.
test.each<[filter: Choice, sort: Choice, ids: string[]]>([
  [Choice.ALL, Choice.MOST_RELEVANT, ['store', 'open', 'active']],
  [Choice.ALL_TYPES, Choice.ALPHABETICAL, ['open', 'store', 'active']],
  [Choice.OFFER, Choice.ALL, ['store']],
  [Choice.ALL_DISCOUNT, Choice.HIGHER_PRICES, ['active', 'open']],
  [Choice.ACTIVE, Choice.ALL, ['active']],
  [Choice.NOT_ACTIVE, Choice.ALL, ['open']],
  [Choice.KILLER, Choice.ALL, ['store']],
  [Choice.YOU_BUY, Choice.ALL, ['open']],
  [Choice.YOU_MAY_LIKE, Choice.ALL, ['active']],
  [Choice.ALL, Choice.LOWEST_PRICES, ['store', 'active', 'open']],
  [Choice.ALL, Choice.SHELF_LIFE, ['open', 'active', 'store']],
])('filter %s with order %s shows %j', (filter, sort, ids) => {
  expect(getFilteredPromotions(offers, filter, sort).map(({ id }) => id)).toEqual(ids);
  // Each filter matches at least one offer of category 12, so it counts as loaded, while the empty
  // 13 doesn't.
  expect(getCategoriesLoaded({ 12: { promotions: offers }, 13: { promotions: [] } }, filter)).toEqual(['12']);
});

test('an activation or a page of products changes only its own offer', () => {
  const summary = { totalCount: 9, mdCount: 5, mdActivatedCount: 1, mdNotActivatedCount: 4, storeCount: 4 };
  const state = {
    categoriesPromotions: { 12: { lastRequestDate: 5, promotions: offers }, 13: null },
    offersSummary: summary,
  };
  const activation = { promotionId: 'open', categoryId: 12, activatedDate: '2026-03-05T10:20:00.000' };
  // `toBe` checks for the same object, so an unknown offer must not cause an update.
  expect(handlePromotionActivation(state, { ...activation, promotionId: 'x' })).toBe(state);
  // Activated as a special offer (category 0), while this slice lists it under the product's category.
  const activated = handlePromotionActivation(state, { ...activation, categoryId: 0 });
  expect(activated.offersSummary).toMatchObject({ mdActivatedCount: 2, mdNotActivatedCount: 3 });
  // The formatted time shows that the offer was built anew from the activation date.
  expect(activated.categoriesPromotions[12]?.promotions[1]?.activatedTimeFormatted).toBe('10:20');
  // An untouched offer must stay the same object.
  expect(activated.categoriesPromotions[12]?.promotions[0]).toBe(offers[0]);

  const page = (plu: number, currentPage: number) => ({
    promotionId: 'open',
    categoryId: 12,
    productsInfo: { products: [{ plu }], currentPage },
  });
  // Two pages in a row, numbered from 0: the products add up and the page number is the later one.
  const filled = handlePromotionProducts(handlePromotionProducts(state, page(1, 0)), page(2, 1));
  expect(filled.categoriesPromotions[12]?.promotions[1]).toMatchObject({
    products: [{ plu: 1 }, { plu: 2 }],
    currentPage: 1,
  });

  // After a failure and a reload the offers stay, marked as outdated.
  const stale = handleFetchPromotionFailed(expireCategoryPromotions(state), { categoryIds: [12, 14] });
  // Category 12 keeps its offers, the null of 13 survives, and 14, which was never loaded, gets an
  // empty entry that can carry the failure.
  expect(stale.categoriesPromotions).toEqual({
    12: { promotions: offers, lastRequestDate: undefined, hasFailed: true },
    13: null,
    14: { promotions: [], lastRequestDate: undefined, hasFailed: true },
  });
});

test('texts with placeholders and brand differences', () => {
  // The used limit of 0 has to appear as a number in the text and not be taken for a missing
  // value.
  const limit = { limit: 2, limitUnit: 'unidades', usedLimit: 0, usedLimitUnit: 'unidades' };
  expect(getText('fidelity:guided-purchase:accessibility:detail:offer-info:limit', limit)).toBe(
    'A oferta é limitada a 2 unidades. Você já comprou 0 unidades.',
  );
  expect(getText('fidelity:guided-purchase:discount')).toBe(IS_RU ? 'OFF' : 'de desconto');
});
