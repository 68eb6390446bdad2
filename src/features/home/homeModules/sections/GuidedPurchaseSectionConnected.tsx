/*
 * Shows the customer's discounts on the home under a common header. The settings choose between
 * one banner and a grid of categories; the grid is fed by a summary that is requested for the
 * favourite store. So the grid has to wait for two things in turn, first the store and then its
 * summary, and either can fail or turn out empty. Requests start on focus, and again when the
 * connection returns after a failure.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { HomeAnalytics } from '@/analytics/events/HomeAnalytics';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { useHasFailed } from '@/components/hooks/useHasFailed';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVSectionHeader } from '@/components/layout/ZOVSectionHeader';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { ZOVScalableImage } from '@/components/media/ZOVScalableImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { useIsReachable } from '@/core/device/useIsReachable';
import { jumpToGuidedPurchaseFidelity } from '@/core/navigation/guidedPurchaseFidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import {
  selectFavoriteStore,
  selectHasNoFavoriteStore,
  selectIsFavoriteStoreLoading,
} from '@/features/account/customer/selectors';
import { fetchCategoriesSummary, navigateToGuidedPurchase } from '@/features/promotions/discountsTab/actions';
import {
  selectCategoriesSummary,
  selectHasCategoriesSummaryFailed,
} from '@/features/promotions/discountsTab/selectors';
import { selectGuidedPurchaseSettings } from '@/features/promotions/personalOffers/selectors';
import { createStyles } from '@/theme/createStyles';

import { CategoryDiscountCard, upTo } from './CategoryDiscountCard';
import { sectionStyles } from './sectionStyles';

const title = { bigText: 'fidelity:guided-purchase:home:title', smallText: 'fidelity:guided-purchase:home:label' };

/**
 * Shared by the header and by the card for choosing a store, so both report the same analytics
 * event.
 */
function openAll() {
  jumpToGuidedPurchaseFidelity();
  HomeAnalytics.myDiscountMorePress();
}

/** Categories in which the customer has discounts, or a single banner instead. */
export function GuidedPurchaseSectionConnected() {
  const { summary } = useAppSelector(selectGuidedPurchaseSettings);
  // The address counts only while the banner is active. Without settings, or with an active banner
  // that has no address, the categories show instead.
  const bannerUrl = summary?.bannerActive ? summary.bannerUrl : undefined;
  return (
    <View>
      <ZOVSectionHeader
        title={title}
        isBiggerTextAbove
        onMorePress={openAll}
        onMoreAccessibilityLabel="fidelity:guided-purchase:see-more:accessibility"
        style={sectionStyles.header}
      />
      {bannerUrl ? <DiscountsBanner url={bannerUrl} /> : <Categories />}
    </View>
  );
}

/**
 * Stands in for the grid, which isn't mounted meanwhile and so requests no summary from here.
 */
function DiscountsBanner({ url }: { url: string }) {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  return (
    <ZOVTouchable
      avoidOpacityOnScroll
      onPress={() => dispatch(navigateToGuidedPurchase())}
      accessibilityLabel="fidelity:guided-purchase:see-more:accessibility"
      style={styles.banner}
    >
      <ZOVScalableImage imageUrl={url} width={width - 32} style={styles.picture} />
    </ZOVTouchable>
  );
}

/**
 * Passes through the states waiting, no store, nothing to show, and grid; the order of the returns
 * below decides which one wins.
 */
function Categories() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isReachable = useIsReachable();
  const store = useAppSelector(selectFavoriteStore).number;
  const hasNoStore = useAppSelector(selectHasNoFavoriteStore);
  const hasStoreFailed = useHasFailed(useAppSelector(selectIsFavoriteStoreLoading), store);
  const categories = useAppSelector(selectCategoriesSummary);
  const hasFailed = useAppSelector(selectHasCategoriesSummaryFailed);

  useFocusEffect(
    useCallback(() => {
      // Without a store there is nothing to ask for. Once the number arrives or changes, the
      // callback is a new one and the request goes out while the screen is still focused.
      if (store) dispatch(fetchCategoriesSummary(store));
    }, [dispatch, store]),
  );
  // As an effect event it reads the latest store and failure without being a dependency. If
  // `hasFailed` were a dependency of the effect below, each new failure could start another
  // request at once. A screen out of focus skips the retry, since its next focus fetches anyway.
  const retry = useEffectEvent(() => {
    if (navigation.isFocused() && store && hasFailed) dispatch(fetchCategoriesSummary(store));
  });
  // Retries a failed request as soon as the phone is online again.
  useEffect(() => {
    if (isReachable) retry();
  }, [isReachable]);

  // With a store, the wait lasts until the summary arrives or fails. Without one, it lasts until
  // the customer is known to have none or the store's request has failed. Store 12 with no summary
  // and no failure waits; the same store after a failure does not.
  const isWaiting = store ? !categories && !hasFailed : !hasNoStore && !hasStoreFailed;
  if (isWaiting) {
    return (
      <View style={styles.grid}>
        {[0, 1, 2, 3].map((at) => (
          <View key={at} style={styles.cell}>
            <ZOVContentLoader isDarkFirst style={styles.placeholder} />
          </View>
        ))}
      </View>
    );
  }
  // Must come before the next check, which would also match a customer without a store and draw
  // nothing.
  if (hasNoStore) return <StoreChoice />;
  // A failed store, a failed summary with no categories and an empty list all end here. The
  // section's header stays visible above.
  if (!store || !categories?.length) return null;
  return (
    <View style={styles.grid}>
      {categories.map(({ categoryId, categoryName, imageUrl, promoValue }) => (
        <ZOVTouchable
          key={categoryId}
          avoidOpacityOnScroll
          onPress={() => {
            // The category goes along as the argument, whereas the banner dispatches the same
            // action without one.
            dispatch(navigateToGuidedPurchase(categoryId));
            HomeAnalytics.myDiscountProductPress(categoryName);
          }}
          accessibilityLabel={`${categoryName}. ${upTo(promoValue)}`}
          style={styles.cell}
        >
          <CategoryDiscountCard {...{ imageUrl, categoryName, promoValue }} />
        </ZOVTouchable>
      ))}
    </View>
  );
}

/** New customers have no store yet, and so no offers. */
const StoreChoice = () => (
  <ZOVTouchable avoidOpacityOnScroll onPress={openAll} accessibilityLabel="commons:pick-store" style={styles.banner}>
    <ZOVCard base style={styles.choice}>
      <ZOVIcon name="pin" size={36} style={styles.choiceIcon} />
      <ZOVText v4 medium textKey="commons:pick-store" style={styles.choiceText} />
      <ZOVIcon name="chevron-right" size={24} style={styles.choiceIcon} />
    </ZOVCard>
  </ZOVTouchable>
);

/**
 * The grid's numbers depend on each other: 10 of padding plus 6 in the cell gives the 16 that the
 * banner has as margin, and two neighbouring cells leave a gap of 12. In a window of 390 the cells
 * are 185 wide and their cards 173.
 */
const styles = createStyles({
  choice: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  choiceText: { flex: 1, lineHeight: 20, color: '$graphiteV2Colors' },
  choiceIcon: { color: '$primaryColorV2Colors' },
  banner: { marginHorizontal: 16 },
  picture: { borderRadius: 12 },
  // Offsets half of the gap on each side of a cell.
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: -6, paddingHorizontal: 10 },
  cell: { width: '50%', padding: 6 },
  placeholder: { height: 185, borderRadius: '$defaultBorderRadiusV2Borders' },
});
