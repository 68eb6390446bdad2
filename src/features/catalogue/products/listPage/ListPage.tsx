/*
 * Lays out a product list with breadcrumbs, a subcategory panel, filters and paging, for shops
 * that differ just in their `ListShop` settings. Products, filters and crumbs come in as props.
 * The selected filters and sort order live in `useListChoice`, and the callbacks for restart, next
 * page and return receive that choice, so the parent can load matching products. The page itself
 * keeps just whether the filter modal and the panel are open.
 */
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';

import { useReturn } from '@/components/hooks/useReturn';
import { useSpokenCount } from '@/components/hooks/useSpokenCount';
import { Coverable } from '@/components/layout/Coverable';
import { useNextPage } from '@/components/lists/useNextPage';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { LocationNotice } from '@/components/notices/LocationNotice';
import { ZOVStoreHeaderSubtitle } from '@/components/shop/ZOVStoreHeaderSubtitle';
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import type { FilterSection } from '@/core/models/FilterSection';
import { SkeletonNextProducts } from '@/features/catalogue/products/list/SkeletonProducts';
import type { Crumb } from '@/features/catalogue/search/actions';
import { createStyles, styleText } from '@/theme/createStyles';

import { ZOVFilterModal } from '../filters/ZOVFilterModal';
import { ProductWithAd } from '../list/ProductWithAd';
import { type ProductRow, ZOVProductList } from '../list/ZOVProductList';
import type { ListShop } from './listShops';
import { SubcategoryPanel } from './SubcategoryPanel';
import { type ListChoice, type ListFilter, useListChoice } from './useListChoice';

interface Props {
  readonly shop: ListShop;
  readonly products: readonly CategoryProduct[];
  readonly filters: readonly FilterSection[];
  readonly crumbs: readonly Crumb[];
  /** Index of the last loaded page; -1 for none. */
  readonly lastPage: number;
  readonly isFetching: boolean;
  readonly isComplete: boolean;
  /** Reloads the list from its first page. */
  readonly onRestart: (choice: ListChoice) => void;
  readonly onNextPage: (choice: ListChoice) => void;
  /** Called when the customer returns to the list from another screen. */
  readonly onReturn?: ((choice: ListChoice) => void) | undefined;
  /** Called on unmount if the customer has changed the filters or the sort order. */
  readonly onLeaveChanged?: () => void;
}

/**
 * Compared exactly with a section's title. Without a section of that title there are no
 * subcategories, and the header is told so.
 */
const SUBCATEGORIES = 'Categoria';
/**
 * Matches no index of `sortOptions`, so the modal starts without a checked sort order.
 */
const NO_SORT = -1;

/** Product list with breadcrumbs, filters and sort orders. */
export function ListPage({
  shop,
  products,
  filters,
  crumbs,
  lastPage,
  isFetching,
  isComplete,
  onRestart,
  onNextPage,
  onReturn,
  onLeaveChanged,
}: Props) {
  const [isFiltering, setFiltering] = useState(false);
  const [isPanelOpen, setPanelOpen] = useState(false);
  const { choice, openLink, toggle, sortBy, clear } = useListChoice(onRestart, onLeaveChanged);
  // Hands over the current choice, so that a return can be handled with the filters and sort order
  // still in use.
  useReturn(() => onReturn?.(choice));
  const { sortOptions, hasAds, hasFilterGroups, hasColoredPanel } = shop;
  const color = styleText(shop.color);
  // No page and no request under way counts as a failure. A parent must therefore set `isFetching`
  // from the first render, or the retry notice shows before loading starts. When a later page
  // fails, `lastPage` is 0 or more and the loaded products stay visible.
  const hasFailed = lastPage < 0 && !isFetching;

  // Gives each option the id of its section as `parentId`, because an option is passed to `toggle`
  // alone, without its section. A section without options gets an empty array.
  const sections = useMemo(
    () =>
      filters.map((section) => ({
        ...section,
        navItemList: (section.navItemList ?? []).map((item): ListFilter => ({ ...item, parentId: section.id })),
      })),
    [filters],
  );
  const subcategories = sections.find(({ title }) => title === SUBCATEGORIES)?.navItemList ?? [];

  const count = products.length;
  // True once page 0 has arrived. It is false while a request runs and after page 1, so products
  // added by scrolling don't count as a new list.
  useSpokenCount(count, lastPage === 0 && !isFetching);
  // Depends on `count` because the place of an ad depends on the length of the list: each loaded
  // page makes a new renderer.
  const renderRow = useCallback(
    (row: ProductRow) => <ProductWithAd {...row} count={count} adUnit="product_list/product_list/product_list" />,
    [count],
  );
  const nextPage = useNextPage({
    loaded: products,
    isLoading: isFetching,
    isComplete,
    // The choice goes along with each page; otherwise the following pages would come without the
    // filters and order of the first.
    onLoad: () => onNextPage(choice),
    skeleton: <SkeletonNextProducts isFirstPage={count === 0} />,
  });
  // For steps that lead to another list: the panel closes first, so it doesn't cover the products
  // that come next.
  const leavePanel = (step: () => void) => {
    setPanelOpen(false);
    step();
  };
  // Shared by apply, close and a chosen sort order. Applying has nothing else to do, since an
  // option goes to `toggle` as soon as it is pressed.
  const closeFilters = () => setFiltering(false);
  // Link of the last crumb but one: for Mercearia and Conservas that of Mercearia, for a single
  // crumb undefined. It lets `toggle` lead to the parent when the list was opened with the
  // subcategory that is now unticked.
  const parentLink = crumbs.at(-2)?.link;

  // Passing undefined as `customRenderItem` makes the list fall back to its default card, so shops
  // without ads need no renderer of their own.
  return (
    <>
      <ZOVStoreHeaderSubtitle
        history={crumbs.map(({ name, link }) => ({ name, onPress: () => leavePanel(() => openLink(link)) }))}
        hasSubcategory={subcategories.length > 0}
        onDownPress={() => setPanelOpen(!isPanelOpen)}
        isDownOpen={isPanelOpen}
        onFilterPress={() => setFiltering(true)}
        filterStyle={{ color }}
      />
      <LocationNotice />
      <View style={styles.body}>
        <Coverable isCovered={isPanelOpen}>
          {hasFailed ? (
            <LoadFailed onRetry={() => onRestart(choice)} />
          ) : (
            <ZOVProductList
              data={products}
              loading={isFetching}
              customRenderItem={hasAds ? renderRow : undefined}
              onScroll={nextPage.onScroll}
              onEndReached={nextPage.onEndReached}
              onEndReachedThreshold={0}
              ListFooterComponent={nextPage.footer}
            />
          )}
        </Coverable>
        <SubcategoryPanel
          isOpen={isPanelOpen}
          options={subcategories}
          color={hasColoredPanel ? shop.color : undefined}
          onPress={(option) => leavePanel(() => toggle({ ...option, isSelected: true }))}
        />
      </View>
      <ZOVFilterModal
        visible={isFiltering}
        filters={sections}
        filterTypes={sortOptions}
        hideFilterTypeSection={!hasFilterGroups}
        styleProps={{ containerParent: { backgroundColor: color }, filterCardTextSelected: { color } }}
        defaultCheckedFilterIndex={NO_SORT}
        onItemPress={(option) => toggle(option, parentLink)}
        onFilterTypePress={(index) => {
          // An index without a sort option gives undefined instead of throwing.
          sortBy(sortOptions[index]?.value);
          closeFilters();
        }}
        onCleanPress={clear}
        onApplyPress={closeFilters}
        onClosePress={closeFilters}
      />
    </>
  );
}

const styles = createStyles({ body: { flex: 1 } });
