/*
 * Puts one offer in a slot of fixed width and connects its button to the shared offer actions. The
 * hook gets the category and the product request, and returns the card's common props and the
 * handler that activates the offer.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { useOfferActions } from '@/features/guidedPurchase/components/useOfferActions';
import { ZOVVerticalDiscountCardWrapper } from '@/features/guidedPurchase/components/ZOVVerticalDiscountCardWrapper';
import type { OffersActions } from '@/features/guidedPurchase/offersActions';
import { sheet } from '@/theme/sheet';

import type { SummaryItem } from '../summary';

interface PromotionCardProps extends SummaryItem {
  /**
   * Has to be the same object between renders, or memo cannot skip any.
   */
  readonly offersActions: OffersActions;
}

/** An offer of the home, to buy at once. */
export const PromotionCard = memo(function PromotionCard({
  categoryId,
  categoryName,
  offer,
  offersActions,
}: PromotionCardProps) {
  const { fetchPromotionProductsResolve } = offersActions;
  const { card, activate } = useOfferActions(
    categoryId,
    categoryName,
    fetchPromotionProductsResolve,
    ZOVAppProductEnum.ECOM,
  );
  // The props after the spread win over equal names in card.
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
 * The padding leaves 216 of the 240 for the card.
 */
const styles = sheet({ slot: { width: 240, paddingHorizontal: 12 } });
