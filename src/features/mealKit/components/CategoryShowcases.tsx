import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';

import { popToTop } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import {
  fetchOrderCozivoSubcatProductsShowcase,
  resetCozivoOrderCategoryPage,
  type Showcase,
} from '@/features/categories/actions';
import { selectCozivoCategories } from '@/features/categories/selectors';
import { ZOVStoreHeaderSubtitleDelivery } from '@/features/storeHome/components/header/ZOVStoreHeaderSubtitleDelivery';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { sheet } from '@/theme/sheet';

import { SubCategoryShowcase } from './SubCategoryShowcase';

const FIRST_PAGE = 3;
const NEXT_PAGE = 2;
// More than that of a row may never be seen at once: in a small window, or with large letters.
const viewability = { itemVisiblePercentThreshold: 50 };

export interface ShownCategory {
  readonly id: number | string;
  readonly subCategory: readonly Showcase[];
}

/** The dishes of a category by its subcategories, which load a few at a time as the customer comes to them. */
function useShowcases({ id, subCategory }: ShownCategory) {
  const dispatch = useAppDispatch();
  const { subCategoriesWithProducts, isLoadingSubCategories: isLoading } = useAppSelector(selectCozivoCategories);
  const [last, setLast] = useState({ id, count: FIRST_PAGE });
  // A category that was open before has all that it had then.
  const asked = Math.max(last.id === id ? last.count : FIRST_PAGE, subCategoriesWithProducts.length);
  const rows = subCategory.map((one) => subCategoriesWithProducts.find((loaded) => loaded.id === one.id) ?? one);

  const open = useEffectEvent(() => {
    dispatch(resetCozivoOrderCategoryPage({ id, subCategory: subCategory.slice(0, FIRST_PAGE) }));
  });
  useLayoutEffect(() => open(), [id]);

  /** Those that failed are asked for again. */
  const load = (count: number) => {
    setLast({ id, count });
    dispatch(fetchOrderCozivoSubcatProductsShowcase({ id, subCategory: rows.slice(0, count) }));
  };
  return {
    rows,
    isLoading,
    hasFailed: (index: number) => !isLoading && index < asked && !rows[index]?.loaded,
    loadAgain: () => load(asked),
    loadMore: () => load(asked + NEXT_PAGE),
    /** The last row whose dishes were asked for, as long as there are more. */
    lastAsked: asked < rows.length ? rows[asked - 1] : undefined,
  };
}

const Line = () => <View style={styles.line} />;

export function CategoryShowcases({ category }: { readonly category: ShownCategory }) {
  const list = useRef<FlatList<Showcase>>(null);
  const { rows, isLoading, hasFailed, loadAgain, loadMore, lastAsked } = useShowcases(category);
  const [visible, setVisible] = useState<readonly unknown[]>([]);
  const [follow] = useState(() => ({
    onViewableItemsChanged: ({ viewableItems }: { readonly viewableItems: readonly { readonly item: Showcase }[] }) =>
      setVisible(viewableItems.map(({ item }) => item.id)),
  }));

  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: !prefersReducedMotion() });
  }, [category.id]);

  const goOn = useEffectEvent(loadMore);
  const isAtLast = !isLoading && !!lastAsked && visible.includes(lastAsked.id);
  useEffect(() => {
    if (isAtLast) goOn();
  }, [isAtLast]);

  return (
    <FlatList
      {...follow}
      ref={list}
      data={rows}
      extraData={isLoading}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <SubCategoryShowcase item={item} hasFailed={hasFailed(index)} onRetry={loadAgain} />
      )}
      ItemSeparatorComponent={Line}
      ListHeaderComponent={<ZOVStoreHeaderSubtitleDelivery hasHint={false} onPress={popToTop} />}
      viewabilityConfig={viewability}
    />
  );
}

const styles = sheet({
  line: { height: 0.5, marginTop: 16, marginHorizontal: 60, backgroundColor: '$lightGrayV2Colors' },
});
