/*
 * Renders a special from the `specialProduct` state and sends the customer's choices back as
 * actions; its own state is just whether the filter modal is open. The groups in the state are
 * joined with the selected filters before the modal gets them, and a press returns all groups plus
 * the pressed value. Tabs and tags restart the list through `updateS3`, while scrolling asks for
 * the next page through `useNextPage`. The banner and the tabs form the list's header, so they
 * scroll away with the products.
 */
import { useEffect, useMemo, useState } from 'react';
import { type StyleProp, type TextStyle, useWindowDimensions, type ViewStyle } from 'react-native';

import { useNextPage } from '@/components/lists/useNextPage';
import { ZOVImage } from '@/components/media/ZOVImage';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { LocationNotice } from '@/components/notices/LocationNotice';
import { ZOVStoreHeaderSubtitle } from '@/components/shop/ZOVStoreHeaderSubtitle';
import { ZOVSearchEnum } from '@/core/enums/ZOVSearchEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ZOVFilterModal } from '@/features/catalogue/products/filters/ZOVFilterModal';
import { SkeletonNextProducts, SkeletonProducts } from '@/features/catalogue/products/list/SkeletonProducts';
import { ZOVProductList } from '@/features/catalogue/products/list/ZOVProductList';
import { ZOVProductListEmpty } from '@/features/catalogue/products/list/ZOVProductListEmpty';
import { searchOrders } from '@/features/catalogue/products/sortOrders';
import { createStyles } from '@/theme/createStyles';

import {
  clearData,
  clearFilters,
  fetchSpecialProducts,
  filterSpecialProducts,
  type SpecialFilter,
  sortSpecialProducts,
  updateS3,
} from '../actions';
import { isSameFilter } from '../SpecialProductReducer';
import { SpecialTabs, type SpecialTabsStyles } from './SpecialTabs';

interface Props {
  readonly styleProps?: SpecialTabsStyles & {
    readonly header?: StyleProp<ViewStyle>;
    readonly filterButton?: StyleProp<TextStyle>;
  };
  /** Called when the customer opens another term. */
  readonly onTermChange?: (category: string) => void;
}

/**
 * Height of the banner as a share of the window's width: a window 400 wide gives a banner 180
 * high.
 */
const BANNER_SHAPE = 0.45;

/** Themed page with a banner, tabs, and the products of the selected tab. */
export function ProductSpecialScreen({ styleProps = {}, onTermChange }: Props) {
  const dispatch = useAppDispatch();
  const special = useAppSelector((state) => state.specialProduct);
  const { products, filters, selectedFilters, selectedSubCategory, isFetchingMoreProducts } = special;
  const [isFiltering, setFiltering] = useState(false);
  const { width } = useWindowDimensions();
  // The effect does nothing on mount and returns only a cleanup. Without it, the next special
  // would briefly show this one's products. `void` discards the result of `dispatch`, as a cleanup
  // should return nothing.
  useEffect(() => () => void dispatch(clearData()), [dispatch]);

  // Sets the ticks from `selectedFilters`, because the groups are replaced with each loaded page
  // and needn't carry the selection. A group without a `navItemList` keeps it undefined.
  const sections = useMemo(
    () =>
      filters.map((section) => ({
        ...section,
        navItemList: section.navItemList?.map((item) => ({
          ...item,
          isSelected: selectedFilters.some((one) => isSameFilter(one, item)),
        })),
      })),
    [filters, selectedFilters],
  );
  const closeFilters = () => setFiltering(false);
  // `item` arrives with its new `isSelected`, so it simply takes the place of the old value; the
  // other values stay as they are.
  const toggleFilter = (item: SpecialFilter) => {
    const groups = sections.map((section) => ({
      ...section,
      navItemList: section.navItemList?.map((one) => (isSameFilter(one, item) ? item : one)),
    }));
    dispatch(filterSpecialProducts(groups, item));
  };
  // A tag passes only its term, which then serves as the category too. A tab can pass its first
  // tag as the category, which may differ from the term that is loaded.
  const openTerm = (term: string, category = term) => {
    onTermChange?.(category);
    dispatch(updateS3(term));
  };
  // Reopening the term also loads its tabs, but resets its filters.
  const retry = () =>
    dispatch(
      selectedFilters.length > 0 ? fetchSpecialProducts(selectedSubCategory) : updateS3(selectedSubCategory ?? ''),
    );
  const isEmpty = products.length === 0;
  // Covers both the first load after a restart and later pages. It also holds back the empty and
  // failure notices until loading has ended.
  const isLoading = special.isLoadingInitialProducts || isFetchingMoreProducts;
  const nextPage = useNextPage({
    loaded: products,
    isLoading,
    isComplete: special.hasLoadedAllProducts,
    // Sends only the term; which page is next is kept in the state as `currentPage`.
    onLoad: () => dispatch(fetchSpecialProducts(selectedSubCategory)),
    skeleton: <SkeletonNextProducts isFirstPage={isEmpty} />,
  });

  // The order of the footer's cases matters. While something loads or products are shown, the
  // paging footer is used, also after a later page has failed. Only an empty list that has
  // finished loading gets a notice: the one with a retry if the load failed, otherwise the one for
  // no products.
  return (
    <>
      <ZOVStoreHeaderSubtitle
        history={[]}
        singleTitle="productspecialscreen:subtitle:specials"
        onFilterPress={() => setFiltering(true)}
        style={styleProps.header}
        filterStyle={styleProps.filterButton}
      />
      <LocationNotice />
      {special.bannerIsLoading ? (
        <SkeletonProducts />
      ) : (
        <ZOVProductList
          data={products}
          // Hides the list's own empty state; the footer has one.
          loading
          onScroll={nextPage.onScroll}
          onEndReached={nextPage.onEndReached}
          onEndReachedThreshold={0}
          ListHeaderComponent={
            <>
              {!!special.bannerImg && (
                <ZOVImage
                  source={{ uri: special.bannerImg }}
                  resizeMode="cover"
                  style={[styles.banner, { height: width * BANNER_SHAPE }]}
                />
              )}
              {special.categories.length > 0 && (
                <SpecialTabs
                  menus={special.categories}
                  term={selectedSubCategory}
                  onTermPress={openTerm}
                  styleProps={styleProps}
                />
              )}
            </>
          }
          ListFooterComponent={
            isLoading || !isEmpty ? (
              nextPage.footer
            ) : special.hasFailed ? (
              <LoadFailed onRetry={retry} />
            ) : (
              <ZOVProductListEmpty text="productspecialscreen:feedback:no-products" />
            )
          }
        />
      )}
      <ZOVFilterModal
        visible={isFiltering}
        filters={sections}
        filterTypes={searchOrders}
        onItemPress={toggleFilter}
        onFilterTypePress={(index) => {
          // The modal gets the same `searchOrders` array, so its index can be used here directly.
          // An index outside it falls back to relevance.
          dispatch(sortSpecialProducts(searchOrders[index]?.value ?? ZOVSearchEnum.SORT_BY.RELEVANCE));
          // Choosing a sort order closes the modal, while pressing a filter leaves it open so that
          // several can be set.
          closeFilters();
        }}
        onCleanPress={() => dispatch(clearFilters())}
        onApplyPress={closeFilters}
        onClosePress={closeFilters}
      />
    </>
  );
}

const styles = createStyles({
  loader: { flex: 1 },
  // Compensates for the list's top padding of 15.
  banner: { width: '100%', marginTop: -15 },
});
