/*
 * Puts the offer list on screen with its filters above, category tabs over the scroll area and,
 * for some stores, a button below that activates all offers. `useCategoryList` turns the props
 * into rows, tab state and loading callbacks, and this component hands those to the `FlatList` and
 * the overlays. Row positions are calculated from fixed heights, so the header, the rows and
 * `getItemLayout` must agree on the same sizes. Below the rows stands a skeleton while more
 * categories are expected, and a retry or refresh footer afterwards.
 */
import { memo } from 'react';
import { FlatList, RefreshControl, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { Tabs } from '@/components/lists/Tabs';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { OfferId } from '@/core/models/Offer';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import type { activateAllOffers } from '../actions';
import type { CategoriesPromotions, OffersSummary } from '../categoryPromotions';
import { Filters } from '../filters/Filters';
import type { StoreId } from '../GuidedPurchaseService';
import { selectGuidedPurchase } from '../selectors';
import { ActivateAllOffersButton } from './ActivateAllOffersButton';
import type { CategoryProps } from './Category';
import {
  type CategoryRow,
  getCategoryOffset,
  IS_OLD_ANDROID,
  isGroup,
  TAB_VISIBLE_HEIGHT,
  TABS_HEIGHT,
} from './categoryLayout';
import { EmptyList, ListFoot } from './ListEnd';
import { OfferRow } from './OfferRow';
import { SkeletonOffers } from './SkeletonOffers';
import { useCategoryList } from './useCategoryList';

export interface CategoryTabsProps extends Pick<CategoryProps, 'fetchPromotionProductsResolve'> {
  /**
   * Looked up by category id. A category whose offers have not arrived may have no entry, so
   * readers use optional chaining.
   */
  categoriesPromotions: CategoriesPromotions;
  /** Numbers of offers for the filter labels. */
  summaryInfo: OffersSummary | null;
  /**
   * Without a store, no further categories are expected and the button for activating all offers
   * stays hidden.
   */
  currentStore: StoreId | null;
  /** Store of the loaded offers. */
  lastRequestedStore: StoreId | null;
  /** Category to scroll to; null afterwards. */
  initialCategoryId: number | null;
  /**
   * Reaches only the category whose id equals `initialCategoryId`, so it has no effect while that
   * is null.
   */
  initialPromotionCode: OfferId | null;
  /**
   * Handed both to the initial scroll and to the category that shows the initial promotion, so
   * either can report the link as handled.
   */
  onDidHandleDeepLink: () => void;
  setHeaderCollapseDispatched: (isCollapsed: boolean) => void;
  /**
   * A change of store calls this without the flag; a refresh by the customer passes true.
   */
  fetchInitialData: (storeId: StoreId | null, shouldForceUpdate?: boolean) => void;
  /** Action creator of `fetchInitialData`, for the "activate all" button. */
  fetchInitialDataAction: Parameters<typeof activateAllOffers>[1];
  fetchPromotionsForCategories: (categoryIds: readonly number[]) => void;
  fetchNextCategoriesPromotions: () => void;
  /**
   * Called from the footer with the ids that `useOfferRows` reports as missing.
   */
  retryCategories: (categoryIds: readonly number[]) => void;
  /**
   * Hides the activation bar, and also the filters unless `isMyFavoritesDisabled` is set. Counts
   * as false when left out.
   */
  isGuidedPurchaseStore?: boolean;
  /** Heading for lists without filters. */
  title?: string;
}

/**
 * The customer's offers by category, with tabs that follow the scroll position. The screen resets the filters when it
 * loses focus, not this list: it also unmounts while a skeleton shows.
 */
export const CategoryTabsConnected = memo(function CategoryTabsConnected(props: CategoryTabsProps) {
  const { categoriesPromotions, currentStore, initialCategoryId, isGuidedPurchaseStore = false } = props;
  const { isMassiveActivationActive, availableActivationCount, haveCategoriesFailed } =
    useAppSelector(selectGuidedPurchase);
  const { offerRows, tabs, hasMore, hasFilters, restart, fetchNext, refresh } = useCategoryList(props);
  const { rows, groups, toggle, missingIds } = offerRows;
  // All four conditions must hold: an ordinary store list, mass activation switched on, at least
  // one offer left to activate, and a known store. The last one also narrows `currentStore` to a
  // non-null id for the button.
  const hasBar = !isGuidedPurchaseStore && isMassiveActivationActive && availableActivationCount > 0 && !!currentStore;

  // Recreated on each render, so it closes over the current groups and offers. Rows get the whole
  // `groups` array and find their own open category in it.
  const renderRow = ({ item }: { item: CategoryRow }) => (
    <OfferRow
      row={item}
      groups={groups}
      toggle={toggle}
      categoriesPromotions={categoriesPromotions}
      initialCategoryId={initialCategoryId}
      initialPromotionCode={props.initialPromotionCode}
      onDidHandleDeepLink={props.onDidHandleDeepLink}
      fetchPromotionProductsResolve={props.fetchPromotionProductsResolve}
      isGuidedPurchaseStore={isGuidedPurchaseStore}
    />
  );
  // False when there are no rows, because `EmptyList` then offers its own way to reload. `onRetry`
  // stays undefined unless categories are missing, and `ListFoot` chooses between its two forms by
  // that.
  const foot = rows.length > 0 && (
    <ListFoot
      onRefresh={refresh}
      onRetry={missingIds.length > 0 ? () => props.retryCategories(missingIds) : undefined}
    />
  );
  // The inner view takes the space that the activation button leaves. Tabs, filters and the
  // back-to-top button are positioned absolutely against that inner view, so they follow its edges
  // and not those of the whole screen.
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        {hasFilters && (
          <View style={styles.filters}>
            <Filters filterVisible={tabs.areFiltersShown} onSelectFilter={restart} summaryInfo={props.summaryInfo} />
          </View>
        )}
        <FlatList
          {...tabs.scrollProps}
          ref={tabs.list}
          data={rows}
          renderItem={renderRow}
          extraData={[groups, categoriesPromotions, initialCategoryId]}
          keyExtractor={(row) => (isGroup(row) ? `group ${row.id}` : String(row.id))}
          getItemLayout={(_, index) => {
            // The sum starts at 93, the height of the list header, so row 0 has offset 93. If the
            // header or a row were drawn at another height, scrolling to a category would land in
            // the wrong place.
            const offset = getCategoryOffset(groups, index, rows);
            // The length is the distance to the next row's offset: with a first row of 470 points,
            // 563 - 93 = 470. For the last row, `index + 1` equals `rows.length`, which adds up
            // all the rows and needs no special case.
            return { index, offset, length: getCategoryOffset(groups, index + 1, rows) - offset };
          }}
          scrollEventThrottle={16}
          initialNumToRender={3}
          windowSize={IS_OLD_ANDROID ? 7 : 15}
          onEndReached={fetchNext}
          onEndReachedThreshold={0.5}
          ListHeaderComponent={
            <View style={styles.top}>
              {!hasFilters && (
                <ZOVText v4 bold accessibilityRole="header" textKey={props.title ?? ''} style={styles.title} />
              )}
            </View>
          }
          ListEmptyComponent={
            hasMore ? undefined : (
              <EmptyList hasFailed={haveCategoriesFailed || missingIds.length > 0} onRefresh={refresh} />
            )
          }
          ListFooterComponent={hasMore ? <SkeletonOffers count={rows.length > 0 ? 1 : 2} /> : foot || undefined}
          refreshControl={
            <RefreshControl refreshing={false} onRefresh={refresh} progressViewOffset={TAB_VISIBLE_HEIGHT} />
          }
          style={belowTabs}
        />
        {tabs.areTabsShown && (
          <>
            <View style={styles.tabs}>
              <Tabs
                categories={offerRows.tabs}
                selectedCategoryIndex={tabs.selectedTab}
                onTabPress={tabs.showRow}
                fetchNextCategories={fetchNext}
                loadingNextCategories={hasMore}
              />
            </View>
            <ZOVTouchable onPress={tabs.goToTop} accessibilityLabel="accessibility:back-to-top" style={styles.toTop}>
              <ZOVIcon name="chevron-up" size={24} style={styles.chevron} />
            </ZOVTouchable>
          </>
        )}
      </View>
      {hasBar && (
        <ActivateAllOffersButton storeId={currentStore} fetchInitialDataAction={props.fetchInitialDataAction} />
      )}
    </View>
  );
});

// Scrolls elements with the keyboard focus out from under the tabs. Web only, and missing in React Native's types.
const belowTabs = { scrollPaddingTop: TAB_VISIBLE_HEIGHT } as object;

/**
 * The vertical sizes depend on each other. The filters start at 45, right under the tabs, and with
 * their 48 points end at 93, which is the height of `top` and the offset of the first row. Change
 * one of these only together with the others.
 */
const styles = createStyles({
  fill: { flex: 1 },
  // Space for the store bar and the filters.
  top: { height: TAB_VISIBLE_HEIGHT, justifyContent: 'flex-end' },
  title: { marginHorizontal: 16, fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  // Rendered before the list, for screen readers; `zIndex` draws them above it.
  filters: { position: 'absolute', top: TABS_HEIGHT, right: 0, left: 0, zIndex: 1 },
  tabs: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1 },
  toTop: {
    position: 'absolute',
    right: 20,
    bottom: 25,
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  chevron: { color: '$whiteIconColor' },
});
