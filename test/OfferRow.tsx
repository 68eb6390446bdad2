/*
 * Shows the offers of one category as a horizontal row of discount cards. The offers come from the
 * Redux state, and the cards' callbacks go back to it as dispatched actions, so a change made by a
 * card returns through the selector as new props.
 */
import { useCallback } from 'react';
import { ScrollView, View } from 'react-native';

import type { Offer } from '@/core/models/Offer';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchPromotionProductsResolve } from '@/features/promotions/discountsTab/actions';
import {
  activateOffer,
  fetchPromotionProducts,
  fetchPromotionProductsFiltered,
  resetPromotionsProductsFilter,
} from '@/features/promotions/personalOffers/actions';
import { ZOVVerticalDiscountCardWrapper } from '@/features/promotions/personalOffers/card/ZOVVerticalDiscountCardWrapper';
import type { OfferProductsActions } from '@/features/promotions/personalOffers/detail/OfferProductsActions';

/**
 * Leaving for the shop does nothing in these tests.
 */
const ignore = () => {};

interface OfferRowProps {
  readonly categoryId: number;
  /**
   * When false, the fetch for products carries no `onResolve`.
   */
  readonly canKeepProducts?: boolean;
}

/** Renders a category's offers for tests of their cards, with only the props that every list must pass. */
export function OfferRow({ categoryId, canKeepProducts = true }: OfferRowProps) {
  const dispatch = useAppDispatch();
  // Undefined until the category is in the state; the row is then empty instead of failing.
  const offers = useAppSelector((state) => state.guidedPurchaseFidelity.categoriesPromotions[categoryId]?.promotions);
  // Keeps its identity between renders while the category stays the same, unlike the functions in
  // `products`, which are new on each render.
  const activate = useCallback(
    ({ id }: Offer) => void dispatch(activateOffer({ promotionId: id!, categoryId })),
    [dispatch, categoryId],
  );
  const products: OfferProductsActions = {
    fetchProducts: (promotionId, currentPage) => {
      // The callback travels inside the action, so whatever handles the fetch decides when to call
      // it.
      const onResolve = canKeepProducts ? fetchPromotionProductsResolve : undefined;
      dispatch(fetchPromotionProducts({ promotionId, currentPage, categoryId, onResolve }));
    },
    // The card passes positional arguments, and the action takes them by name; keep the order in
    // step with `OfferProductsActions`.
    fetchProductsFiltered: (isEanSearch, filter, promotionId, filteredCurrentPage) =>
      void dispatch(fetchPromotionProductsFiltered({ isEanSearch, filter, promotionId, filteredCurrentPage })),
    resetPromotionsProductsFilter: () => void dispatch(resetPromotionsProductsFilter()),
  };
  return (
    <ScrollView horizontal contentContainerStyle={{ gap: 16, padding: 16 }}>
      {offers?.map((offer) => (
        <View key={offer.id} testID={`offer ${offer.id}`}>
          <ZOVVerticalDiscountCardWrapper
            data={offer}
            categoryName="Mercearia"
            isGuidedPurchaseStore={false}
            handleButtonAction={activate}
            navigateToEcom={ignore}
            {...products}
          />
        </View>
      ))}
    </ScrollView>
  );
}
