/*
 * Shows the subcategories of the department named in the route. The hook looks the department up
 * in the state shared with the home, requests its block if there is none, and tells the screen
 * whether to show the list, a waiting state or a retry notice. Pressing a subcategory starts a new
 * paged product list.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useHasFailed } from '@/components/hooks/useHasFailed';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getErpCode } from '@/core/models/delivery';
import type { CategoryDetailParams } from '@/core/navigation/shopParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { OpeningListOverlay } from '@/features/catalogue/products/list/OpeningListOverlay';
import { cleanPagedProductsData, fetchPagedProducts } from '@/features/catalogue/search/actions';

import { fetchSubCategoriesWithSubProducts } from '../actions';
import { SubCategorySection } from '../components/SubCategorySection';
import { selectCategories, selectCategoryBlocks, selectIsLoadingSubCategories } from '../selectors';

/** Returns a department with its subcategories, and loads them if necessary. */
function useSubCategories(categoryId: CategoryDetailParams['categoryId'] | undefined) {
  const dispatch = useAppDispatch();
  const category = useAppSelector(selectCategories).find(({ id }) => id === categoryId);
  const blocks = useAppSelector(selectCategoryBlocks);
  const block = blocks.find((one) => one.categoryId === categoryId);
  const isEmpty = useAppSelector(({ storehome }) => storehome.emptyCategories.some((id) => id === categoryId));
  // Missing means that the department is known but has neither a block nor a mark as empty. An
  // unknown id is not missing, so it triggers no load and shows an empty list.
  const isMissing = !!category && !block && !isEmpty;
  // Also true while the home loads another department.
  const isLoading = useAppSelector(selectIsLoadingSubCategories);
  // A failure counts only while the block is missing, so a block that arrives later removes the
  // notice.
  const hasFailed = useHasFailed(isLoading, blocks) && isMissing;

  const load = () => {
    if (category) dispatch(fetchSubCategoriesWithSubProducts(category));
  };
  // Lets the effect use the current department without depending on it, so the effect runs only
  // when shouldLoad changes.
  const loadMissing = useEffectEvent(load);
  // While another department loads this stays false, and it turns true once that load ends, which
  // then sends the request. After a failure it stays false, so only the retry button loads again
  // and no loop arises.
  const shouldLoad = isMissing && !isLoading && !hasFailed;
  useEffect(() => {
    if (shouldLoad) loadMissing();
  }, [shouldLoad]);

  // Waiting follows isMissing rather than isLoading, so the load of another department does not
  // make a complete list look unfinished, and the first render already waits before the effect has
  // run.
  return { category, subCategories: block?.subCategoriesList ?? [], isWaiting: isMissing, hasFailed, load };
}

/** Subcategories of a department; pressing one opens its products. */
function CategoryDetailScreen({ navigation, route, sendToAnalytics }: ScreenProps<CategoryDetailParams>) {
  const dispatch = useAppDispatch();
  const { category, subCategories, isWaiting, hasFailed, load } = useSubCategories(route.params?.categoryId);
  const storeId = useAppSelector(getErpCode);

  const title = category?.name ?? '';
  // A layout effect runs before the screen is painted; the title is empty until the department is
  // in the state.
  useLayoutEffect(() => navigation.setParams({ topBar: { title: { text: title } } }), [navigation, title]);
  useEffect(() => {
    sendToAnalytics({ storeId });
    // Reported once per visit, with the store selected on mount.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  const open = (categoryLink: string) => {
    // The old list is cleaned before the request so that its products do not mix with those of the
    // new link.
    dispatch(cleanPagedProductsData());
    dispatch(fetchPagedProducts({ categoryLink }));
  };
  if (hasFailed) return <LoadFailed onRetry={load} />;
  return (
    <>
      <SubCategorySection data={subCategories} loading={isWaiting} onItemPress={open} />
      <OpeningListOverlay />
    </>
  );
}

export const CategoryDetailScreenConnected = withBaseScreen<CategoryDetailParams>(CategoryDetailScreen, {
  topBar: { type: ZOVEcomTypeEnum.STORE },
});
