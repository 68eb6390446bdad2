import { useCallback, useEffect, useRef } from 'react';
import { FlatList, Platform, RefreshControl, useWindowDimensions, View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { Tabs } from '@/components/lists/Tabs';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { selectIsReadOut } from '@/core/app/selectors';
import { useAppSelector } from '@/core/state';
import type { DiscountCategory } from '@/models/DiscountCategory';
import type { OfferId } from '@/models/Offer';
import { sheet } from '@/theme/sheet';

import type { activateAllOffers } from '../actions';
import type { CategoriesPromotions, OffersSummary } from '../categoryPromotions';
import { Filters } from '../filters/Filters';
import type { StoreId } from '../GuidedPurchaseService';
import { selectGuidedPurchase } from '../selectors';
import { ActivateAllOffersButton } from './ActivateAllOffersButton';
import { Category, type CategoryProps } from './Category';
import {
  CATEGORY_PADDING,
  type CategoryRow,
  getCategoryHeight,
  getCategoryOffset,
  IS_OLD_ANDROID,
  isGroup,
  TAB_VISIBLE_HEIGHT,
  TABS_HEIGHT,
} from './categoryLayout';
import { CollapsedCategories } from './CollapsedCategories';
import { NoPromotions } from './NoPromotions';
import { useCategoryLoading } from './useCategoryLoading';
import { useCategoryTabs } from './useCategoryTabs';
import { useOfferRows } from './useOfferRows';
import { useWantedCategory } from './useWantedCategory';

export interface CategoryTabsProps extends Pick<CategoryProps, 'fetchPromotionProductsResolve'> {
  categoriesPromotions: CategoriesPromotions;
  /** How many offers the filters let through. */
  summaryInfo: OffersSummary | null;
  currentStore: StoreId | null;
  /** The store that the offers are of. */
  lastRequestedStore: StoreId | null;
  /** Where the list is to open; nothing once it has. */
  initialCategoryId: number | null;
  initialPromotionCode: OfferId | null;
  onDidHandleDeepLink: () => void;
  setHeaderCollapseDispatched: (isCollapsed: boolean) => void;
  fetchInitialData: (storeId: StoreId | null, shouldForceUpdate?: boolean) => void;
  /** The same as an action, for who activates all offers. */
  fetchInitialDataAction: Parameters<typeof activateAllOffers>[1];
  fetchPromotionsForCategories: (categoryIds: readonly number[]) => void;
  fetchNextCategoriesPromotions: () => void;
  retryCategories: (categoryIds: readonly number[]) => void;
  isGuidedPurchaseStore?: boolean;
  /** Stands where the filters would be, where there are none. */
  title?: string;
}

/**
 * The customer's offers by category, with tabs that follow the list and lead through it. The screen resets the filters
 * when it is left: a list that makes room for a loader keeps them.
 */
export function CategoryTabsConnected({
  categoriesPromotions,
  summaryInfo,
  currentStore,
  lastRequestedStore,
  initialCategoryId,
  initialPromotionCode,
  onDidHandleDeepLink,
  setHeaderCollapseDispatched,
  fetchInitialData,
  fetchInitialDataAction,
  fetchPromotionsForCategories,
  fetchNextCategoriesPromotions,
  retryCategories,
  fetchPromotionProductsResolve,
  isGuidedPurchaseStore = false,
  title = '',
}: CategoryTabsProps) {
  const window = useWindowDimensions();
  const { isMassiveActivationActive, availableActivationCount, isMyFavoritesDisabled, haveCategoriesFailed } =
    useAppSelector(selectGuidedPurchase);
  const isReadOut = useAppSelector(selectIsReadOut);
  const offerRows = useOfferRows(categoriesPromotions);
  const { rows, groups, tabs, toggle } = offerRows;
  const hasMore = offerRows.hasMore && !!currentStore;
  const hasFilters = !isGuidedPurchaseStore || isMyFavoritesDisabled;
  const sync = useCategoryTabs(offerRows, setHeaderCollapseDispatched, hasFilters && isReadOut, hasFilters);
  const latest = useRef(sync);
  useEffect(() => {
    latest.current = sync;
  });
  const restart = useCallback(() => latest.current.restart(), []);
  const fetchNext = useCategoryLoading({
    categories: offerRows.categories,
    rows,
    categoriesPromotions,
    selectedTab: sync.selectedTab,
    hasMoved: sync.hasMoved,
    hasMore,
    isFilled: getCategoryOffset(groups, rows.length, rows) > window.height + CATEGORY_PADDING,
    fetchPromotionsForCategories,
    fetchNextCategoriesPromotions,
  });
  useWantedCategory(offerRows, {
    categoryId: initialCategoryId,
    categoriesPromotions,
    fetchPromotionsForCategories,
    showRow: sync.showRow,
    onDone: onDidHandleDeepLink,
  });

  useEffect(() => {
    if (currentStore !== lastRequestedStore) fetchInitialData(currentStore);
  }, [currentStore, lastRequestedStore, fetchInitialData]);

  const refresh = () => {
    sync.forgetMoves();
    fetchInitialData(currentStore, true);
  };

  const offersOf = (category: DiscountCategory) => (
    <Category
      key={category.id}
      category={category}
      promotions={categoriesPromotions[category.id!]?.promotions}
      isGuidedPurchaseStore={isGuidedPurchaseStore}
      fetchPromotionProductsResolve={fetchPromotionProductsResolve}
      {...(category.id === initialCategoryId && {
        initialPromotion: initialPromotionCode,
        onInitialPromotionShown: onDidHandleDeepLink,
      })}
    />
  );
  const renderRow = ({ item }: { item: CategoryRow }) => {
    const openId = groups.find(({ id }) => id === item.id)?.selectedCategoryId ?? null;
    const shown = isGroup(item) ? item.collapsedCategories.find(({ id }) => id === openId) : item;
    return (
      <View style={[styles.row, { height: getCategoryHeight(item, isGroup(item) ? openId : item.id) }]}>
        {isGroup(item) && (
          <CollapsedCategories
            categories={item.collapsedCategories}
            onSelectCategory={toggle}
            selectedCategoryId={openId}
          />
        )}
        {shown && <View style={isGroup(item) && styles.opened}>{offersOf(shown)}</View>}
        <View style={styles.line} />
      </View>
    );
  };

  const hasBar = !isGuidedPurchaseStore && isMassiveActivationActive && availableActivationCount > 0 && !!currentStore;
  const refreshLink = <FootLink text="fidelity:guided-purchase:refresh" onPress={refresh} />;
  const { missingIds } = offerRows;
  const foot =
    rows.length === 0 ? undefined : missingIds.length > 0 ? (
      <View>
        <ZOVText v4 center textKey="screen-loading:failed:description" style={styles.failed} />
        <FootLink text="common:try-again" onPress={() => retryCategories(missingIds)} />
      </View>
    ) : // A browser has no pull to refresh.
    Platform.OS === 'web' ? (
      refreshLink
    ) : undefined;
  return (
    <View style={styles.fill}>
      {hasFilters && (
        <View style={styles.filters}>
          <Filters filterVisible={sync.areFiltersShown} onSelectFilter={restart} summaryInfo={summaryInfo} />
        </View>
      )}
      <FlatList
        {...sync.scrollProps}
        ref={sync.list}
        data={rows}
        renderItem={renderRow}
        extraData={[groups, categoriesPromotions, initialCategoryId]}
        keyExtractor={(row) => (isGroup(row) ? `group ${row.id}` : String(row.id))}
        getItemLayout={(_, index) => {
          const offset = getCategoryOffset(groups, index, rows);
          return { index, offset, length: getCategoryOffset(groups, index + 1, rows) - offset };
        }}
        scrollEventThrottle={16}
        initialNumToRender={3}
        windowSize={IS_OLD_ANDROID ? 7 : 15}
        onEndReached={fetchNext}
        onEndReachedThreshold={0.5}
        ListHeaderComponent={
          <View style={styles.top}>
            {!hasFilters && <ZOVText v4 bold accessibilityRole="header" textKey={title} style={styles.title} />}
          </View>
        }
        ListEmptyComponent={
          hasMore ? undefined : haveCategoriesFailed ? (
            <LoadFailed onRetry={refresh} />
          ) : (
            <View>
              <NoPromotions />
              {refreshLink}
            </View>
          )
        }
        ListFooterComponent={hasMore ? <ZOVLoader /> : foot}
        refreshControl={
          <RefreshControl refreshing={false} onRefresh={refresh} progressViewOffset={TAB_VISIBLE_HEIGHT} />
        }
        style={betweenBars}
        contentContainerStyle={hasBar && styles.aboveBar}
      />
      {sync.areTabsShown && (
        <>
          <View style={styles.tabs}>
            <Tabs
              categories={tabs}
              selectedCategoryIndex={sync.selectedTab}
              onTabPress={sync.showRow}
              fetchNextCategories={fetchNext}
              loadingNextCategories={hasMore}
            />
          </View>
          <ZOVTouchable
            onPress={sync.goToTop}
            accessibilityLabel="accessibility:back-to-top"
            style={[styles.toTop, hasBar && styles.toTopAboveBar]}
          >
            <ZOVIcon name="chevron-up" size={24} style={styles.chevron} />
          </ZOVTouchable>
        </>
      )}
      {hasBar && <ActivateAllOffersButton storeId={currentStore} fetchInitialDataAction={fetchInitialDataAction} />}
    </View>
  );
}

const FootLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <View style={styles.foot}>
    <ZOVLink v4 semiBold text={text} onPress={onPress} style={styles.link} />
  </View>
);

const BAR_HEIGHT = 80;
// What the keyboard reaches scrolls out from under the bars. React Native's types don't know these.
const betweenBars = { scrollPaddingTop: TAB_VISIBLE_HEIGHT, scrollPaddingBottom: BAR_HEIGHT } as object;

const styles = sheet({
  fill: { flex: 1 },
  // The places of the store's line and of the filters.
  top: { height: TAB_VISIBLE_HEIGHT, justifyContent: 'flex-end' },
  title: { marginHorizontal: 16, fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  row: { overflow: 'hidden' },
  opened: { marginTop: -10 },
  line: {
    position: 'absolute',
    bottom: 0,
    left: '7.5%',
    width: '85%',
    height: 1,
    backgroundColor: '$aluminumV2Colors',
  },
  foot: { alignItems: 'center' },
  link: { paddingVertical: 14, paddingHorizontal: 24, fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
  failed: { marginTop: 16, marginHorizontal: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  aboveBar: { paddingBottom: BAR_HEIGHT },
  // First in the reading order, though they lie over the list.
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
  toTopAboveBar: { bottom: 100 },
  chevron: { color: '$whiteIconColor' },
});
