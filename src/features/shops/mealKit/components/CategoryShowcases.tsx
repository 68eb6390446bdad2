/*
 * Lists the subcategories of one category and requests their dishes in steps. The hook
 * useShowcases keeps the number requested so far and names the last requested subcategory, while
 * the list reports which rows are visible. When that last row comes into view and nothing is
 * loading, the next step is requested. A change of category starts again at the top with the first
 * step.
 */
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';
import { useStore } from 'react-redux';

import { popToTop } from '@/core/navigation/navigate';
import { type RootState, useAppSelector } from '@/core/state';
import {
  fetchOrderCozivoSubcatProductsShowcase,
  resetCozivoOrderCategoryPage,
  type Showcase,
} from '@/features/catalogue/categories/actions';
import { selectCozivoCategories, selectShowcase } from '@/features/catalogue/categories/selectors';
import { ZOVStoreHeaderSubtitleDelivery } from '@/features/checkout/deliveryOptions/components/ZOVStoreHeaderSubtitleDelivery';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

import { SubCategoryShowcase } from './SubCategoryShowcase';

const FIRST_PAGE = 3;
const NEXT_PAGE = 2;
// A higher threshold might never be reached in small windows or with large text.
const viewability = { itemVisiblePercentThreshold: 50 };

export interface ShownCategory {
  readonly id: number | string;
  readonly subCategory: readonly Showcase[];
}

/** Loads the dishes of a category by subcategory, a few at a time as the customer scrolls. */
function useShowcases({ id, subCategory }: ShownCategory) {
  // Reads the store directly, so load sees the state at the moment it is called and state changes
  // cause no extra render through it.
  const { dispatch, getState } = useStore<RootState>();
  const { subCategoriesWithProducts: loaded, isLoadingSubCategories } = useAppSelector(selectCozivoCategories);
  // The count is kept together with its category. After a change of category the ids differ and
  // the old count is ignored, without a reset.
  const [last, setLast] = useState({ id, count: FIRST_PAGE });
  // A category that was opened before keeps all subcategories loaded then.
  const requestedCount = Math.max(last.id === id ? last.count : FIRST_PAGE, loaded.length);

  // As an effect event it sees the current subcategories, while the effect below runs again just
  // for another id, not for a new array with the same category.
  const open = useEffectEvent(() => {
    dispatch(resetCozivoOrderCategoryPage({ id, subCategory: subCategory.slice(0, FIRST_PAGE) }));
  });
  // A layout effect dispatches this before the screen is painted with the new category.
  useLayoutEffect(() => open(), [id]);

  /** Also retries the subcategories that failed. */
  const load = useCallback(
    (count: number) => {
      setLast({ id, count });
      // A count beyond the end is harmless, because slice stops at the last subcategory.
      const shown = subCategory.slice(0, count).map((one) => selectShowcase(getState(), one));
      dispatch(fetchOrderCozivoSubcatProductsShowcase({ id, subCategory: shown }));
    },
    [dispatch, getState, id, subCategory],
  );
  return {
    requestedCount,
    retry: useCallback(() => load(requestedCount), [load, requestedCount]),
    // With 8 subcategories the count goes 3, 5, 7, 9. At 7 the last requested one is at index 6;
    // at 9 nothing is left and lastRequested is undefined.
    loadMore: () => load(requestedCount + NEXT_PAGE),
    /** Last requested subcategory; undefined while it is loading, and when there are no more. */
    lastRequested:
      !isLoadingSubCategories && requestedCount < subCategory.length ? subCategory[requestedCount - 1] : undefined,
  };
}

const Line = () => <View style={styles.line} />;

export function CategoryShowcases({ category }: { readonly category: ShownCategory }) {
  const list = useRef<FlatList<Showcase>>(null);
  const { requestedCount, retry, loadMore, lastRequested } = useShowcases(category);
  const [visible, setVisible] = useState<readonly unknown[]>([]);
  // FlatList doesn't allow this callback to change after mounting, so the state holds the function
  // from the first render. It can use setVisible, which never changes, but must not read props.
  const [follow] = useState(() => ({
    onViewableItemsChanged: ({ viewableItems }: { readonly viewableItems: readonly { readonly item: Showcase }[] }) =>
      setVisible(viewableItems.map(({ item }) => item.id)),
  }));

  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: !prefersReducedMotion() });
  }, [category.id]);

  const proceed = useEffectEvent(loadMore);
  // Becomes undefined while a step loads and an id again afterwards. That change lets the effect
  // below run once per step, and lets it go on by itself if the new last row is already visible.
  const reached = lastRequested && visible.includes(lastRequested.id) ? lastRequested.id : undefined;
  useEffect(() => {
    if (reached !== undefined) proceed();
  }, [reached]);

  return (
    <FlatList
      {...follow}
      ref={list}
      data={category.subCategory}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <SubCategoryShowcase subCategory={item} isRequested={index < requestedCount} onRetry={retry} />
      )}
      ItemSeparatorComponent={Line}
      ListHeaderComponent={<ZOVStoreHeaderSubtitleDelivery hasHint={false} onPress={popToTop} />}
      viewabilityConfig={viewability}
    />
  );
}

const styles = createStyles({
  line: { height: 0.5, marginTop: 16, marginHorizontal: 60, backgroundColor: '$lightGrayV2Colors' },
});
