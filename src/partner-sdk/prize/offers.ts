import type { ChosenValues, PartnerOffer, PartnerVariant, Sku } from '../providers/prizeRecord';
import { skuPrice } from '../utils/skuPrice';

const partnerNames = new Set(['Ruvena', 'Kelmar', 'Farmavia', 'Saludra']);

interface PartnerFilter {
  readonly label: string;
}

export const isRedeemable = ({ childSkus }: PartnerOffer) => childSkus.some(({ available }) => available === true);

/** Of its SKUs that are there; infinite when none is. */
export const lowestPrice = ({ childSkus }: PartnerOffer) =>
  Math.min(...childSkus.filter(({ available }) => available === true).map(skuPrice));

/** Among the offers that can be redeemed, or among all of the partner's when none can. */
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

/** That of the partner by which the catalogue is filtered, then that of the host, then the cheapest. */
export function pickFirstOffer(offers: readonly PartnerOffer[], filters: readonly PartnerFilter[], host: string) {
  const filter = filters.find(({ label }) => partnerNames.has(label));
  const wanted = filter?.label ?? host;
  return (
    offers.find((offer) => offer.partnerName === wanted && isRedeemable(offer)) ?? pickCheapestOffer(offers, filter)
  );
}

const fits = (sku: Sku, values: ChosenValues) =>
  Object.entries(values).every(([key, id]) => String(sku.dynamicPropertyMapLong?.[key]) === String(id));

/** What there is to choose at the partner. An option without values is none. */
const optionsOf = ({ variantOptions }: PartnerOffer) => variantOptions.filter(({ options }) => options.length > 0);

/** Of what is chosen, what the partner has too: with anything else, nothing would be left to choose. */
export const valuesAt = (offer: PartnerOffer, values: ChosenValues): ChosenValues =>
  Object.fromEntries(
    optionsOf(offer).flatMap(({ mapKeyPropertyAttribute: key, options }) =>
      options.some(({ id }) => String(id) === String(values[key])) ? [[key, values[key]!]] : [],
    ),
  );

/** Nothing until each option has a value, or when no SKU has them all. */
export function selectedSku(offer: PartnerOffer, values: ChosenValues): Sku | undefined {
  const keys = optionsOf(offer).map(({ mapKeyPropertyAttribute }) => mapKeyPropertyAttribute);
  if (keys.some((key) => values[key] === undefined)) return undefined;
  return offer.childSkus.find((sku) => fits(sku, Object.fromEntries(keys.map((key) => [key, values[key]!]))));
}

/** For the choice of one option: the values that go with what is chosen of the others. */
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
