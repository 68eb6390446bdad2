/*
 * Shows the subcategories of one department and opens the products of the one pressed. The hook
 * finds the department in the store, requests its block if that is missing and tells the screen
 * about waiting or failure. A press clears the paged products and requests new ones through the
 * search state, whose loading flag then puts a loader over the list.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { View } from 'react-native';

import { useHasFailed } from '@/components/hooks/useHasFailed';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { CategoryDetailParams } from '@/core/navigation/shopParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { cleanPagedProductsData, fetchPagedProducts } from '@/features/search/actions';
import { selectSearch } from '@/features/search/selectors';
import { sheet } from '@/theme/sheet';
import { getErpCode } from '@/utils/delivery';

import { fetchSubCategoriesWithSubProducts } from '../actions';
import { SubCategorySection } from '../components/SubCategorySection';
import { selectCategories, selectCategoryBlocks, selectIsLoadingSubCategories } from '../selectors';

/** Loads the subcategories of a department unless they are there. */
function useSubCategories(categoryId: CategoryDetailParams['categoryId'] | undefined) {
  const dispatch = useAppDispatch();
  const category = useAppSelector(selectCategories).find(({ id }) => id === categoryId);
  const blocks = useAppSelector(selectCategoryBlocks);
  const block = blocks.find((one) => one.categoryId === categoryId);
  const isEmpty = useAppSelector(({ storehome }) => storehome.emptyCategories.some((id) => id === categoryId));
  // A department known to be empty has no block either; without `isEmpty` it would count as
  // missing and be requested again and again.
  const isMissing = !!category && !block && !isEmpty;
  // The home may be loading another department, which the flag tells too.
  const isLoading = useAppSelector(selectIsLoadingSubCategories);
  const hasFailed = useHasFailed(isLoading, blocks) && isMissing;

  const load = () => {
    if (category) dispatch(fetchSubCategoriesWithSubProducts(category));
  };
  // Reads the category of the latest render, so the effect depends on nothing but `isToLoad`.
  const loadMissing = useEffectEvent(load);
  // Waits for a load in progress and then, if the block is still missing, starts its own. A
  // failure has to stop it, since the block stays missing and the effect would otherwise repeat
  // the request; from there only a retry calls `load`.
  const isToLoad = isMissing && !isLoading && !hasFailed;
  useEffect(() => {
    if (isToLoad) loadMissing();
  }, [isToLoad]);

  return { category, subCategories: block?.subCategoriesList ?? [], isWaiting: isMissing, hasFailed, load };
}

/** The subcategories of a department; each opens its products. */
function CategoryDetailScreen({ navigation, route, sendToAnalytics }: ScreenProps<CategoryDetailParams>) {
  const dispatch = useAppDispatch();
  const { category, subCategories, isWaiting, hasFailed, load } = useSubCategories(route.params?.categoryId);
  const storeId = useAppSelector(getErpCode);
  const { isFetchingMoreProducts } = useAppSelector(selectSearch);
  // The flag comes from the shared search state, so it counts only while this screen has the
  // focus.
  const isOpening = useIsFocused() && isFetchingMoreProducts;

  const title = category?.name ?? '';
  useLayoutEffect(() => navigation.setParams({ topBar: { title: { text: title } } }), [navigation, title]);
  useEffect(() => {
    sendToAnalytics({ storeId });
    // Once, with the store of that moment.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  const open = (categoryLink: string) => {
    // Cleared first, so the products opened before don't remain under the new link.
    dispatch(cleanPagedProductsData());
    dispatch(fetchPagedProducts({ categoryLink }));
  };
  if (hasFailed) return <LoadFailed onRetry={load} />;
  return (
    <View style={styles.screen}>
      <View style={[styles.screen, isOpening && styles.waiting]}>
        <SubCategorySection data={subCategories} loading={isWaiting} onItemPress={open} />
      </View>
      {isOpening && <ZOVLoader style={styles.loader} />}
    </View>
  );
}

export const CategoryDetailScreenConnected = withBaseScreen<CategoryDetailParams>(CategoryDetailScreen, {
  topBar: { type: ZOVEcomTypeEnum.STORE },
});

/**
 * `waiting` also blocks presses, so a second subcategory can't be opened while the first is
 * loading.
 */
const styles = sheet({
  screen: { flex: 1 },
  waiting: { opacity: 0.4, pointerEvents: 'none' },
  loader: { position: 'absolute', top: 96, alignSelf: 'center' },
});
