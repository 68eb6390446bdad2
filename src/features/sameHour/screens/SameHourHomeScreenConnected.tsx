/*
 * Builds the department home for the SAME_HOUR type, with the store's categories as its content.
 * The categories are fetched on mount into the shared state, whose status decides between the
 * list, its loading look and a retry notice. A press on a category starts a new paged product
 * search for its link.
 */
import { useCallback, useEffect } from 'react';

import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { withCart } from '@/features/cart/sheet/withCart';
import { fetchCategoriesSameHour } from '@/features/categories/actions';
import { CategoriesSection } from '@/features/department/home/CategoriesSection';
import { DepartmentHome } from '@/features/department/home/DepartmentHome';
import { renewedByStore } from '@/features/department/home/renewedByStore';
import { useDepartamentBestSellerButton } from '@/features/department/useDepartamentBestSellerButton';
import { cleanPagedProductsData, fetchPagedProducts } from '@/features/search/actions';

/** All that the store has cold, by category. */
function Categories() {
  const dispatch = useAppDispatch();
  const { categoriesSameHour, sameHourStatus } = useAppSelector((state) => state.categories);
  // The effect below depends on this function, so it has to stay the same between renders;
  // otherwise each render would fetch again. void drops the result of dispatch, since an effect
  // may return only a clean-up function.
  const load = useCallback(() => void dispatch(fetchCategoriesSameHour()), [dispatch]);
  useEffect(load, [load]);

  if (sameHourStatus === 'failed') return <LoadFailed onRetry={load} />;
  const open = (categoryLink: string) => {
    // Cleaning comes first: products of an earlier search go before the new one starts, and the
    // clean-up can't touch what the new search brings.
    dispatch(cleanPagedProductsData());
    dispatch(fetchPagedProducts({ categoryLink }));
  };
  return (
    <CategoriesSection categories={categoriesSameHour} loading={sameHourStatus === 'loading'} onCategoryPress={open} />
  );
}

/** The home of the store that brings cold beer within the hour. */
function SameHourHomeScreen() {
  const { bestSellersBtnConfigs } = useDepartamentBestSellerButton();
  return (
    <DepartmentHome ecomType={ZOVEcomTypeEnum.SAME_HOUR} shortcuts={bestSellersBtnConfigs}>
      <Categories />
    </DepartmentHome>
  );
}

export const SameHourHomeScreenConnected = withCart(
  withBaseScreen(renewedByStore(SameHourHomeScreen), { reportsOpening: true, layout: { hasTabBar: false } }),
);
