/*
 * Connects one offer to its card in a list: it derives the label and the look from the offer and
 * turns the card's presses into calls of the activation handler. The dressing goes two ways, into
 * the label type and through the context to whatever the card draws inside. The handler comes from
 * the props and gets the offer, an analytics record and an optional follow-up, which is how a
 * purchase can wait for its activation.
 */
import { memo, useCallback, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { type OfferLabelProductType, ZOVOfferLabelProductTypeEnum } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import type { Offer, OfferId } from '@/core/models/Offer';
import type { StyleVariable } from '@/theme/styleVariables';

import { isPersonal } from '../categories/visibleOffers';
import type { OfferProductsActions } from '../detail/OfferProductsActions';
import { needsActivation } from './offerKind';
import { type CardDressing, getCardDressing, VerticalDiscountCardContext } from './VerticalDiscountCardContext';
import { ZOVDiscountCardFooter } from './ZOVDiscountCardFooter';
import { ZOVVerticalDiscountCard } from './ZOVVerticalDiscountCard';

const { MD, ECOM, FIDELITY } = ZOVOfferLabelProductTypeEnum;

/** Analytics data of an activation. */
export interface ActivationRecord {
  readonly categoryName: string;
  readonly productName: string;
  readonly offerCode: OfferId | undefined;
}

/** Overrides from the settings file for the label of leaflet offers. */
interface OfferCardCustomizations {
  readonly active?: boolean;
  readonly color?: StyleVariable;
  readonly title?: string;
}

export interface ZOVVerticalDiscountCardWrapperProps extends OfferProductsActions {
  readonly data: Offer;
  readonly categoryName: string;
  /** true: the card adds the product to the cart. false: it activates the offer. */
  readonly isGuidedPurchaseStore: boolean;
  readonly offerCardCustomizations?: OfferCardCustomizations | undefined;
  /** Activates the offer and calls `onActivated` on success. */
  readonly handleButtonAction: (offer: Offer, record: ActivationRecord, onActivated?: () => void) => void;
  readonly navigateToEcom: (offer: Offer) => void;
  /** For lists with another card size. */
  readonly style?: StyleProp<ViewStyle>;
}

/**
 * Later steps win: the kind of store picks ECOM or FIDELITY, active customizations recolor and
 * rename FIDELITY, and a personal offer replaces all of that with MD. So a customized title never
 * shows on a personal offer. The dressing's color is applied last and covers whichever type was
 * chosen.
 */
function labelTypeOf(
  isOwn: boolean,
  isGuidedPurchaseStore: boolean,
  { active, color, title }: OfferCardCustomizations,
  { promoValuesColor, detailLabel }: CardDressing,
): OfferLabelProductType {
  let type: OfferLabelProductType = isGuidedPurchaseStore ? ECOM : FIDELITY;
  if (active && !isGuidedPurchaseStore) {
    // Builds a new object instead of changing the shared FIDELITY entry. The name must stay
    // FIDELITY's, because isStoreOffer recognizes leaflet offers by it.
    type = { name: FIDELITY.name, color: color ?? FIDELITY.color, exibitionName: title ?? FIDELITY.exibitionName };
  }
  if (isOwn) type = MD;
  // The key detailLabel is added only if it has a value, since spreading `false` adds nothing.
  return {
    ...type,
    color: promoValuesColor ?? type.color,
    ...(detailLabel !== undefined && { detailLabel }),
  };
}

/**
 * One shared object as the default. A literal `{}` in the parameters would be new on each render
 * and make the label type be computed again.
 */
const NONE: OfferCardCustomizations = {};

/** Card of an offer in a list. */
export const ZOVVerticalDiscountCardWrapper = memo(function ZOVVerticalDiscountCardWrapper({
  data,
  categoryName,
  isGuidedPurchaseStore,
  offerCardCustomizations = NONE,
  handleButtonAction,
  ...others
}: ZOVVerticalDiscountCardWrapperProps) {
  // Also the context value, so it has to stay the same object while the offer does. A new one
  // would redraw every reader of the context.
  const dressing = useMemo(() => getCardDressing(data), [data]);
  const isOwn = isPersonal(data);
  const labelType = useMemo(
    () => labelTypeOf(isOwn, isGuidedPurchaseStore, offerCardCustomizations, dressing),
    [isOwn, isGuidedPurchaseStore, offerCardCustomizations, dressing],
  );

  const activate = useCallback(
    (onActivated?: () => void) => {
      const record = { categoryName, productName: data.description ?? '', offerCode: data.id };
      handleButtonAction(data, record, onActivated);
    },
    [data, categoryName, handleButtonAction],
  );
  // Drops whatever the card passes on a press, so that an event can't be taken for the onActivated
  // callback.
  const onPressActivate = useCallback(() => activate(), [activate]);
  const onPressPurchase = useCallback(
    (addToCart: () => void) => {
      // Activates first: the cart applies the discount only to offers that are already active.
      if (needsActivation(data)) activate(() => addToCart());
      else addToCart();
    },
    [data, activate],
  );

  // `others` is spread first, so the props named after it win. handleButtonAction and categoryName
  // were taken out above and don't reach the card.
  return (
    <VerticalDiscountCardContext value={dressing}>
      <ZOVVerticalDiscountCard
        {...others}
        promotion={data}
        promoValues={data.promoValues}
        offerLabelProductType={labelType}
        isGuidedPurchaseStore={isGuidedPurchaseStore}
        onPressActivate={onPressActivate}
        onPressPurchase={onPressPurchase}
        CardFooter={ZOVDiscountCardFooter}
      />
    </VerticalDiscountCardContext>
  );
});
