/*
 * Checks how a flat list of SKUs becomes one offer per partner, and how an offer and then a SKU
 * are picked from it. Short rows are expanded into a prize record, and `buildPartnerOptions` turns
 * that into the offers that the functions under test receive.
 */
import { buildPartnerOptions } from '../providers/buildPartnerOptions';
import type { ChosenValues, PrizeRecord } from '../providers/prizeRecord';
import { pickFirstOffer, restrictVariantOptions, selectedSku, valuesAt } from './offers';

type Row = readonly [sku: string, partner: number, size: number, price: number, available?: boolean];
const [RUVENA, KELMAR, SALUDRA] = [1, 2, 3];

/**
 * The sale price of 0 must count as no sale price. If it were used, all offers would tie at 0 and
 * the cheapest one would be Ruvena, the first, instead of Kelmar.
 */
const prize = (...rows: Row[]): PrizeRecord => ({
  productVariantOptions: [
    {
      optionId: 'orby_seller',
      optionName: 'Navegue por parceiros',
      mapKeyPropertyAttribute: 'seller',
      optionValueMap: { Ruvena: RUVENA, Kelmar: KELMAR, Saludra: SALUDRA },
    },
    {
      optionId: 'size',
      optionName: 'Tamanho',
      mapKeyPropertyAttribute: 'size',
      optionValueMap: { '10 kg': 110, '2 kg': 102, '1 kg': 101 },
    },
  ],
  childSKUs: rows.map(([repositoryId, seller, size, orbyPriceGroup, available = true]) => ({
    repositoryId,
    available,
    salePrices: { orbyPriceGroup: 0 },
    listPrices: { orbyPriceGroup },
    dynamicPropertyMapLong: { seller, size },
  })),
});

/**
 * Lowest prices: Ruvena 800, Kelmar 700. Saludra's 600 doesn't count, because its SKU is sold out.
 */
const partnerOptions = buildPartnerOptions(
  prize(['a', RUVENA, 110, 900], ['b', RUVENA, 102, 800], ['c', KELMAR, 101, 700], ['d', SALUDRA, 101, 600, false]),
);

test('groups the SKUs by partner', () => {
  const sizes = partnerOptions.map(({ partnerName, childSkus, variantOptions }) => [
    partnerName,
    childSkus.map(({ repositoryId }) => repositoryId).join(''),
    variantOptions[0]!.options.map(({ value }) => value).join(),
  ]);
  expect(sizes).toEqual([
    ['Ruvena', 'ab', '10 kg,2 kg'],
    ['Kelmar', 'c', '1 kg'],
    ['Saludra', 'd', '1 kg'],
  ]);
  expect(buildPartnerOptions({ childSKUs: [{ repositoryId: 'a' }] })).toEqual([]);
});

// The requested id is the number 7 while the record holds the string '7'; both must match.
// Partners without a SKU still get an offer.
test('sorts partners by the given order, unknown ones first, and preselects the requested SKU', () => {
  const offers = buildPartnerOptions(
    { ...prize(['7', KELMAR, 102, 1]), variantValuesOrder: { orby_seller: ['Saludra', 'Ruvena'] } },
    7 as unknown as string,
  );
  expect(offers.map(({ partnerName }) => partnerName)).toEqual(['Kelmar', 'Saludra', 'Ruvena']);
  expect(offers[0]!.variantOptions[0]!.selected).toEqual({ size: 102 });
});

// 'Eletrônicos' is no partner name, so the search for a filter passes over it. Farmavia is a known
// partner without an offer here.
test.each([
  ['the offer of the host', [], 'Ruvena', 'Ruvena'],
  ['the offer of the partner in the filter', ['Eletrônicos', 'Kelmar'], 'Ruvena', 'Kelmar'],
  ['the cheapest offer if the host has none', [], 'Farmavia', 'Kelmar'],
  ['the cheapest offer if the filtered partner is sold out', ['Saludra'], 'Ruvena', 'Kelmar'],
])('first shows %s', (_, labels, host, name) => {
  const filters = labels.map((label) => ({ label }));
  expect(pickFirstOffer(partnerOptions, filters, host)?.partnerName).toBe(name);
});

test('shows the filtered partner if everything is sold out', () => {
  const soldOut = buildPartnerOptions(prize(['a', RUVENA, 110, 900, false], ['d', SALUDRA, 101, 600, false]));
  expect(pickFirstOffer(soldOut, [{ label: 'Saludra' }], 'Ruvena')?.partnerName).toBe('Saludra');
  // Kelmar has no SKU and drops out. The other two have an infinite lowest price, and a tie keeps
  // the earlier offer.
  expect(pickFirstOffer(soldOut, [], 'Kelmar')?.partnerName).toBe('Ruvena');
});

test('selects a SKU once all values are chosen, and limits the options to possible values', () => {
  const [ruvena] = partnerOptions as [(typeof partnerOptions)[number]];
  const choices: ChosenValues[] = [{}, { size: '102' }, { size: 101 }];
  // The string '102' matches the number 102, since ids are compared as strings. Ruvena has no SKU
  // of size 101.
  expect(choices.map((values) => selectedSku(ruvena, values)?.repositoryId)).toEqual([undefined, 'b', undefined]);
  const sizes = restrictVariantOptions(ruvena, { size: 110 })[0]!.options.map(({ value }) => value);
  // The chosen 110 doesn't limit its own option, so 2 kg stays available. Numeric sorting puts 2
  // before 10.
  expect(sizes).toEqual(['2 kg', '10 kg']);
});

// No SKU has a colour, so keeping that value would leave `restrictVariantOptions` without any size
// to offer.
test('ignores chosen values that the partner doesn’t offer', () => {
  const [ruvena] = partnerOptions as [(typeof partnerOptions)[number]];
  const values = valuesAt(ruvena, { size: '102', colour: 7 });
  expect(selectedSku(ruvena, values)?.repositoryId).toBe('b');
  expect(restrictVariantOptions(ruvena, values)[0]!.options).toHaveLength(2);
  expect(valuesAt(ruvena, { size: 101 })).toEqual({});
});
