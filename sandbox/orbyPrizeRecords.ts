/*
 * Builds the record of a prize's detail page from the prize and its offers. Sellers and option
 * values are numbered first; each SKU then refers to those numbers, and the variant options
 * publish the same numbering, so a choice of values can be matched to a SKU.
 */
import { cancellationOf, usageOf } from './data/orby/exchanges.ts';
import { type Offer, partners, type Prize, sellerOf, stampOf } from './data/orby/prizes.ts';

/** Assigns an ID to each distinct value of an option. */
const valuesOf = (names: readonly string[]) =>
  Object.fromEntries([...new Set(names)].map((name, at) => [name, at + 1]));

/**
 * Keyed by the partner's display name rather than its code, because the lookup below uses the
 * seller's name. A seller without an entry gets the prize's own picture.
 */
const logos: Readonly<Partial<Record<string, string>>> = Object.fromEntries(
  Object.values(partners).map((name) => [name, `{origin}/api/image/produtos/orby/${name.toLowerCase()}.svg`]),
);

/** Returns a prize with all SKUs, as its detail page needs it. */
export function prizeRecord(prize: Prize) {
  const { id, name, brand, category, about, picture, offers, size = [] } = prize;
  // A prize without a size leaves all four undefined.
  const [height, width, length, weight] = size;
  const type = prize.isWithoutBag ? 'notCartProductType' : 'cartProductType';
  // The SKUs and the variant options must build their keys here alike, or the numbers could not be
  // matched.
  const keyOf = (option: string) => `sku-${type}_${option}`;
  const sellers = valuesOf(offers.map((offer) => sellerOf(prize, offer)));
  // Option names are read from the first offer alone, so all offers of a prize need the same
  // options. Values count from 1 in order of first appearance.
  const choices = Object.keys(offers[0]!.choice).map(
    (option) => [option, valuesOf(offers.map(({ choice }) => choice[option]!))] as const,
  );
  const { rules, steps } = usageOf(prize);

  const skuRecord = (offer: Offer) => {
    const seller = sellerOf(prize, offer);
    const { isCancellable, cancellationRules } = cancellationOf(prize, offer);
    // With 5000 points before and 4000 now, the list price is 5000 and the sale price 4000.
    // Without an earlier price, the list price is 4000 and the sale price null.
    return {
      repositoryId: offer.sku,
      displayName: [...(prize.shop ? [] : [name]), ...Object.values(offer.choice)].join(' '),
      available: !offer.isSoldOut,
      active: true,
      seller,
      orby_seller: seller,
      partnerCode: offer.partner,
      partnerImgUrl: logos[seller] ?? `{origin}/api/image/produtos/${picture}.svg`,
      partnerProductId: `P${offer.sku}`,
      benefitType: 'premio',
      listPrices: { orbyPriceGroup: offer.pointsBefore ?? offer.points, orbyPriceGroupReais: offer.reais ?? null },
      salePrices: { orbyPriceGroup: offer.pointsBefore ? offer.points : null },
      isCancellable,
      cancellationRules,
      dynamicPropertyMapLong: Object.fromEntries([
        [keyOf('orby_seller'), sellers[seller]],
        ...choices.map(([option, values]) => [keyOf(option), values[offer.choice[option]!]]),
      ]),
    };
  };

  // The fields of stampOf are spread last, so they would replace any of the same name above them.
  return {
    id,
    type,
    displayName: name,
    brand,
    parentCategory: { repositoryId: category },
    parentCategoryIdPath: `premios>${category}`,
    primarySmallImageURL: `${picture}.svg`,
    fullImageURLs: [picture, ...(prize.morePictures ?? [])].map((one) => `${one}.svg`),
    customerAlert: category === 'Adega' ? 'Venda proibida para menores de 18 anos.' : null,
    showExtraInfoForRedemption: !!prize.needsPhone,
    showLocations: !!prize.isCollected,
    fraudAnalysisRequest: !!prize.obstacle,
    longDescription: `<p>${about}</p>`,
    expiration: '<p>30 dias após a troca.</p>',
    redemptionRules: rules,
    howToUse: steps,
    height,
    width,
    length,
    weight,
    childSKUs: offers.map(skuRecord),
    productVariantOptions: [
      {
        optionId: 'orby_seller',
        optionName: 'Navegue por parceiros',
        mapKeyPropertyAttribute: keyOf('orby_seller'),
        optionValueMap: sellers,
      },
      ...choices.map(([option, optionValueMap]) => ({
        optionId: option,
        optionName: option,
        mapKeyPropertyAttribute: keyOf(option),
        optionValueMap,
      })),
    ],
    variantValuesOrder: { orby_seller: Object.keys(sellers) },
    ...stampOf(offers),
  };
}
