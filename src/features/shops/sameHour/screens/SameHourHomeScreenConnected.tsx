import { useCallback, useEffect } from 'react';

import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchCategoriesSameHour } from '@/features/catalogue/categories/actions';
import { selectCategoriesState } from '@/features/catalogue/categories/selectors';
import { cleanPagedProductsData, fetchPagedProducts } from '@/features/catalogue/search/actions';
import { withCart } from '@/features/checkout/cart/sheet/withCart';
import { CategoriesSection } from '@/features/shops/department/home/CategoriesSection';
import { DepartmentHome } from '@/features/shops/department/home/DepartmentHome';
import { remountOnStoreChange } from '@/features/shops/department/home/remountOnStoreChange';
import { useDepartamentBestSellerButton } from '@/features/shops/department/useDepartamentBestSellerButton';

/** Categories of the shop, with their products. */
function Categories() {
  const dispatch = useAppDispatch();
  const { categoriesSameHour, sameHourStatus } = useAppSelector(selectCategoriesState);
  const load = useCallback(() => void dispatch(fetchCategoriesSameHour()), [dispatch]);
  useEffect(load, [load]);

  if (sameHourStatus === 'failed') return <LoadFailed onRetry={load} />;
  const open = (categoryLink: string) => {
    dispatch(cleanPagedProductsData());
    dispatch(fetchPagedProducts({ categoryLink }));
  };
  return (
    <CategoriesSection categories={categoriesSameHour} loading={sameHourStatus === 'loading'} onCategoryPress={open} />
  );
}

/** Home of the same-hour store, which delivers cold beer within the hour. */
function SameHourHomeScreen() {
  const { bestSellersBtnConfigs } = useDepartamentBestSellerButton();
  return (
    <DepartmentHome ecomType={ZOVEcomTypeEnum.SAME_HOUR} shortcuts={bestSellersBtnConfigs}>
      <Categories />
    </DepartmentHome>
  );
}

export const SameHourHomeScreenConnected = withCart(
  withBaseScreen(remountOnStoreChange(SameHourHomeScreen), { reportsOpening: true, layout: { hasTabBar: false } }),
);
