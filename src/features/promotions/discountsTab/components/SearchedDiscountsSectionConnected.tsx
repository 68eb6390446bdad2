/*
 * Turns the search state into one of five views: skeletons while searching, nothing for a short
 * text, a retry, a notice that nothing was found, or the list of offers. A row combines the found
 * offer with its copy in the category's list and activates it through useOfferActions. After an
 * activation the row calls back to the list, which scrolls on to the next row. The rows must keep
 * the fixed height from which the scroll positions are computed.
 */
import { memo, useCallback, useEffect, useRef } from 'react';
import { FlatList, View } from 'react-native';

import { useSpokenCount } from '@/components/hooks/useSpokenCount';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVNoPromotions } from '@/components/notices/ZOVNoPromotions';
import type { Offer } from '@/core/models/Offer';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { DISCOUNT_CARD } from '@/features/promotions/personalOffers/card/offerCardSize';
import {
  type ActivationRecord,
  ZOVVerticalDiscountCardWrapper,
} from '@/features/promotions/personalOffers/card/ZOVVerticalDiscountCardWrapper';
import { useOfferActions } from '@/features/promotions/personalOffers/categories/useOfferActions';
import { selectGuidedPurchaseSettings, selectGuidedPurchase } from '@/features/promotions/personalOffers/selectors';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

import { fetchPromotionProductsResolve, searchPromotions } from '../actions';
import { SHORTEST_TEXT } from '../searchOffers';
import { selectFidelityOffers } from '../selectors';

/** Height of a row with the gap below its card, which is wider and less high than in the categories. */
const ROW_HEIGHT = DISCOUNT_CARD.height - 12;

/** Search results. */
export function SearchedDiscountsSectionConnected() {
  const dispatch = useAppDispatch();
  const { searchedPromotions, searchText, lastSearchText, isSearchingPromotions } =
    useAppSelector(selectFidelityOffers);
  const list = useRef<FlatList<Offer>>(null);
  // Lets showNext read the latest results without depending on them. As a dependency they would
  // give showNext a new identity at each change, and every memoized row would render again.
  const found = useRef(searchedPromotions);
  useEffect(() => {
    found.current = searchedPromotions;
  });

  const showNext = useCallback((offer: Offer) => {
    // Index of the row after the activated one. For the second offer it is 2, so the list scrolls
    // to 2 * ROW_HEIGHT and the third card keeps the top padding of 16 above it. For the last of
    // five offers it is 5, which equals the length, and the list stays where it is.
    const next = found.current.findIndex(({ id }) => id === offer.id) + 1;
    if (next >= found.current.length) return;
    // Scrolls after the activated card has been rendered.
    setTimeout(() => list.current?.scrollToOffset({ offset: next * ROW_HEIGHT, animated: !prefersReducedMotion() }));
  }, []);

  // The condition holds only when the results belong to the text in the field, not while a changed
  // text still waits for its search.
  useSpokenCount(searchedPromotions.length, !isSearchingPromotions && searchText === lastSearchText);

  // Comes before the other checks, since an empty list says nothing until the search has ended.
  if (isSearchingPromotions) return <SkeletonCards count={2} lines={['80%', '40%']} cardStyle={styles.opening} />;
  if (searchedPromotions.length === 0) {
    if (searchText.length < SHORTEST_TEXT) return null;
    // No search is running and the last one recorded was for another text, so the empty list is no
    // answer to this one. Equal texts mean that the search ended without a find.
    if (searchText !== lastSearchText) {
      return <LoadFailed reason="error:connection" onRetry={() => void dispatch(searchPromotions(searchText))} />;
    }
    return (
      <View style={styles.none}>
        <ZOVNoPromotions
          icon="search2"
          title="fidelity:guided-purchase:no-promotions:none:title"
          subtitle="fidelity:guided-purchase:no-promotions:search:subtitle"
        />
      </View>
    );
  }
  return (
    <FlatList
      ref={list}
      data={searchedPromotions}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <FoundOffer offer={item} onActivated={showNext} />}
      getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
}

interface FoundOfferProps {
  offer: Offer;
  onActivated: (offer: Offer) => void;
}

const FoundOffer = memo(function FoundOffer({ offer, onActivated }: FoundOfferProps) {
  const categoryId = offer.categoryId!;
  // Selects the plain name, so that the row renders again only if the name changes, not at every
  // update of the categories. It is undefined while the category isn't known.
  const name = useAppSelector(
    (state) => selectGuidedPurchase(state).categories.find(({ id }) => id === categoryId)?.name,
  );
  // The offer in its category's list may have more data: products, or an activation made there.
  const listed = useAppSelector((state) =>
    selectFidelityOffers(state).categoriesPromotions[categoryId]?.promotions.find(({ id }) => id === offer.id),
  );
  // Prefers the search result if only that one is activated: the category's list is older then.
  const shown = listed && (listed.activatedDate || !offer.activatedDate) ? listed : offer;
  const { offerCard } = useAppSelector(selectGuidedPurchaseSettings);
  const actions = useOfferActions(categoryId, name ?? '', fetchPromotionProductsResolve);
  // Runs the list's callback before the card's own. The offer passed on may be the copy from the
  // category's list, which is why showNext compares ids and not objects.
  const activate = useCallback(
    (activated: Offer, record: ActivationRecord, onDone?: () => void) =>
      actions.activate(activated, record, () => {
        onActivated(activated);
        onDone?.();
      }),
    [actions, onActivated],
  );
  return (
    <View style={styles.row}>
      <ZOVVerticalDiscountCardWrapper
        {...actions.card}
        data={shown}
        categoryName={name ?? ''}
        isGuidedPurchaseStore={false}
        offerCardCustomizations={offerCard}
        handleButtonAction={activate}
        style={styles.card}
      />
    </View>
  );
});

/**
 * The card is 16 lower than its row, which forms the gap between cards. A row of any other height
 * than ROW_HEIGHT would break both getItemLayout and the scrolling after an activation.
 */
const styles = createStyles({
  opening: { height: ROW_HEIGHT - 16, justifyContent: 'flex-end' },
  none: { flex: 1, paddingBottom: 160 },
  content: { paddingTop: 16 },
  row: { height: ROW_HEIGHT, paddingHorizontal: 16 },
  card: { width: '100%', height: ROW_HEIGHT - 16 },
});
