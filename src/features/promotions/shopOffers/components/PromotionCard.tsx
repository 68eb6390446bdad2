/*
 * Wraps the common offer card for the strip on the shop's home and connects its button to the
 * shop. The action set comes from the parent, so that a product request is answered in the slice
 * of the variant on display.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { DISCOUNT_CARD } from '@/features/promotions/personalOffers/card/offerCardSize';
import { ZOVVerticalDiscountCardWrapper } from '@/features/promotions/personalOffers/card/ZOVVerticalDiscountCardWrapper';
import { useOfferActions } from '@/features/promotions/personalOffers/categories/useOfferActions';
import type { OffersActions } from '@/features/promotions/personalOffers/offersActions';
import { createStyles } from '@/theme/createStyles';

import type { SummaryItem } from '../summary';

interface PromotionCardProps extends SummaryItem {
  /**
   * Has to keep its identity between renders, or `memo` has no effect.
   */
  readonly offersActions: OffersActions;
}

/** Offer on the shop's home that can be bought directly. */
export const PromotionCard = memo(function PromotionCard({
  categoryId,
  categoryName,
  offer,
  offersActions,
}: PromotionCardProps) {
  const { fetchPromotionProductsResolve } = offersActions;
  // `activate` replaces the button's action, while `card` holds the remaining handlers.
  const { card, activate } = useOfferActions(
    categoryId,
    categoryName,
    fetchPromotionProductsResolve,
    ZOVAppProductEnum.ECOM,
  );
  return (
    <View style={styles.slot}>
      <ZOVVerticalDiscountCardWrapper
        {...card}
        isGuidedPurchaseStore
        data={offer}
        categoryName={categoryName}
        handleButtonAction={activate}
      />
    </View>
  );
});

/**
 * The width includes the padding, so 12 on both sides leave the card its full width and put 24
 * between neighbours.
 */
const styles = createStyles({ slot: { width: DISCOUNT_CARD.width + 24, paddingHorizontal: 12 } });
