import { useMemo, useState } from 'react';

import { useFilter } from '../catalogue/FilterProvider';
import { useParams } from '../providers/ParamsProvider';
import type { ChosenValues, PartnerOffer } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';
import { pickFirstOffer, restrictVariantOptions, selectedSku, valuesAt } from './offers';

const nothing: ChosenValues = {};

/** Of which partner the prize is, and in which colour, size or value. It stays while the prize is loaded again. */
export function usePrizeChoice(itemSelected?: ChosenValues) {
  const { productDetailFormated: offers } = useProductDetail();
  const { filters } = useFilter();
  const { partnerFriendlyName } = useParams();
  const [partnerId, setPartnerId] = useState<PartnerOffer['partnerId']>();
  const [chosen, setChosen] = useState<ChosenValues>();

  const offer = useMemo(
    () => offers.find((one) => one.partnerId === partnerId) ?? pickFirstOffer(offers, filters, partnerFriendlyName),
    [offers, partnerId, filters, partnerFriendlyName],
  );
  // The first pick stays as well, even when it has sold out meanwhile.
  if (offer && partnerId === undefined) setPartnerId(offer.partnerId);
  const values = useMemo(() => {
    if (!offer) return nothing;
    const preselected = Object.assign({}, ...offer.variantOptions.map(({ selected }) => selected)) as ChosenValues;
    return valuesAt(offer, chosen ?? itemSelected ?? preselected);
  }, [chosen, itemSelected, offer]);
  const variants = useMemo(() => (offer ? restrictVariantOptions(offer, values) : []), [offer, values]);
  const sku = useMemo(() => offer && selectedSku(offer, values), [offer, values]);

  return {
    offers,
    offer,
    values,
    /** With the values that can be chosen now. */
    variants,
    /** Nothing until all is chosen. */
    sku,
    chooseOffer(next: PartnerOffer) {
      setPartnerId(next.partnerId);
      setChosen(nothing);
    },
    /** An empty value takes the choice back. */
    chooseValue(key: string, id: string) {
      const { [key]: _before, ...others } = values;
      setChosen(id ? { ...others, [key]: id } : others);
    },
  };
}

export type PrizeChoice = ReturnType<typeof usePrizeChoice>;
