import type { PartnerOffer, PrizeRecord } from './prizeRecord';

const PARTNER_OPTION = 'orby_seller';

const listOf = <T>(value: readonly T[] | undefined): readonly T[] => (Array.isArray(value) ? value : []);

/** Names that `order` lacks come first. */
const sortByOrder = (names: readonly string[], order: readonly string[] | undefined) =>
  order ? [...names].sort((a, b) => order.indexOf(a) - order.indexOf(b)) : names;

/** Groups the prize's SKUs by partner. Empty for prizes without a choice of partners. */
export function buildPartnerOptions(prize: PrizeRecord, skuRepositoryId = ''): readonly PartnerOffer[] {
  // An option without values may have null instead of them.
  const options = listOf(prize.productVariantOptions).filter(({ optionValueMap }) => optionValueMap);
  const skus = listOf(prize.childSKUs);
  const order = prize.variantValuesOrder ?? {};
  const partners = options.find(({ optionId }) => optionId === PARTNER_OPTION);
  if (!partners) return [];
  const preselected = skuRepositoryId
    ? skus.find(({ repositoryId }) => String(repositoryId) === String(skuRepositoryId))
    : undefined;

  return sortByOrder(Object.keys(partners.optionValueMap), order[PARTNER_OPTION]).map((partnerName) => {
    const partnerId = partners.optionValueMap[partnerName]!;
    const childSkus = skus.filter(
      ({ dynamicPropertyMapLong }) => dynamicPropertyMapLong?.[partners.mapKeyPropertyAttribute] === partnerId,
    );
    const variantOptions = options
      .filter((option) => option !== partners)
      .map(({ optionId, optionName, mapKeyPropertyAttribute: key, optionValueMap }) => {
        const ids = new Set(childSkus.map(({ dynamicPropertyMapLong }) => dynamicPropertyMapLong?.[key]));
        const names = Object.keys(optionValueMap).filter((name) => ids.has(optionValueMap[name]));
        const chosen = preselected?.dynamicPropertyMapLong?.[key];
        return {
          optionName,
          mapKeyPropertyAttribute: key,
          options: sortByOrder(names, order[optionId]).map((value) => ({ id: optionValueMap[value]!, value })),
          selected: chosen === undefined ? {} : { [key]: chosen },
        };
      });
    return { partnerName, partnerId, partnerImgUrl: childSkus[0]?.partnerImgUrl ?? '', childSkus, variantOptions };
  });
}
