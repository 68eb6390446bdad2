import { useMemo, useState } from 'react';

import { useFilter } from '../catalogue/FilterProvider';
import { useParams } from '../providers/ParamsProvider';
import type { ChosenValues, PartnerOffer } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';
import { pickFirstOffer, restrictVariantOptions, selectedSku, valuesAt } from './offers';

const nothing: ChosenValues = {};

/** Chosen partner and values of a prize. The choice survives a reload of the prize. */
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
  // Fixes the first pick, so that a reload doesn't switch to another partner when this one has sold out.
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
    /** Limited to the values that can be chosen now. */
    variants,
    /** Undefined until every option has a value. */
    sku,
    chooseOffer(next: PartnerOffer) {
      setPartnerId(next.partnerId);
      setChosen(nothing);
    },
    /** An empty id clears the choice. */
    chooseValue(key: string, id: string) {
      const { [key]: _before, ...others } = values;
      setChosen(id ? { ...others, [key]: id } : others);
    },
  };
}

export type PrizeChoice = ReturnType<typeof usePrizeChoice>;
