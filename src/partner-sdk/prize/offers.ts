import type { ChosenValues, PartnerOffer, PartnerVariant, Sku } from '../providers/prizeRecord';
import { skuPrice } from '../utils/skuPrice';

const partnerNames = new Set(['Ruvena', 'Kelmar', 'Farmavia', 'Saludra']);

interface PartnerFilter {
  readonly label: string;
}

export const isRedeemable = ({ childSkus }: PartnerOffer) => childSkus.some(({ available }) => available === true);

/** Returns the lowest price of the available SKUs; infinite if there is none. */
export const lowestPrice = ({ childSkus }: PartnerOffer) =>
  Math.min(...childSkus.filter(({ available }) => available === true).map(skuPrice));

/**
 * Returns the cheapest offer that can be redeemed. If there is none, returns the first offer of the filtered partner;
 * without a filter, the first offer of all.
 */
export function pickCheapestOffer(offers: readonly PartnerOffer[], filter?: PartnerFilter) {
  const stocked = offers.filter(({ childSkus }) => childSkus.length > 0);
  const redeemable = stocked.filter(isRedeemable);
  const candidates =
    redeemable.length > 0 ? redeemable : stocked.filter((offer) => !filter || offer.partnerName === filter.label);
  return candidates.reduce<PartnerOffer | undefined>(
    (best, offer) => (best && lowestPrice(best) <= lowestPrice(offer) ? best : offer),
    undefined,
  );
}

/**
 * Returns the offer to show first: that of the partner in the catalogue's filter, or else that of the host. If it can't
 * be redeemed, returns the cheapest one.
 */
export function pickFirstOffer(offers: readonly PartnerOffer[], filters: readonly PartnerFilter[], host: string) {
  const filter = filters.find(({ label }) => partnerNames.has(label));
  const wanted = filter?.label ?? host;
  return (
    offers.find((offer) => offer.partnerName === wanted && isRedeemable(offer)) ?? pickCheapestOffer(offers, filter)
  );
}

const fits = (sku: Sku, values: ChosenValues) =>
  Object.entries(values).every(([key, id]) => String(sku.dynamicPropertyMapLong?.[key]) === String(id));

/** Returns the offer's options that have values. */
const optionsOf = ({ variantOptions }: PartnerOffer) => variantOptions.filter(({ options }) => options.length > 0);

/** Drops chosen values that the partner doesn't offer, since they would leave nothing to choose. */
export const valuesAt = (offer: PartnerOffer, values: ChosenValues): ChosenValues =>
  Object.fromEntries(
    optionsOf(offer).flatMap(({ mapKeyPropertyAttribute: key, options }) =>
      options.some(({ id }) => String(id) === String(values[key])) ? [[key, values[key]!]] : [],
    ),
  );

/** Returns the SKU for the chosen values; undefined until each option has a value, or if no SKU matches. */
export function selectedSku(offer: PartnerOffer, values: ChosenValues): Sku | undefined {
  const keys = optionsOf(offer).map(({ mapKeyPropertyAttribute }) => mapKeyPropertyAttribute);
  if (keys.some((key) => values[key] === undefined)) return undefined;
  return offer.childSkus.find((sku) => fits(sku, Object.fromEntries(keys.map((key) => [key, values[key]!]))));
}

/** Limits each option to the values that fit the other chosen ones. */
export function restrictVariantOptions(offer: PartnerOffer, values: ChosenValues): readonly PartnerVariant[] {
  return optionsOf(offer).map((variant) => {
    const { [variant.mapKeyPropertyAttribute]: _own, ...others } = values;
    const skus = offer.childSkus.filter((sku) => fits(sku, others));
    const options = variant.options
      .filter(({ id }) => skus.some((sku) => fits(sku, { [variant.mapKeyPropertyAttribute]: id })))
      .sort((a, b) => a.value.localeCompare(b.value, 'pt-BR', { numeric: true }));
    return { ...variant, options };
  });
}
