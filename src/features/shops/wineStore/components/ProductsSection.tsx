/*
 * Lists the wine categories loaded so far through the department feature's `CategoriesSection`,
 * with a skeleton or a retry link underneath. It only reads the search state; the retry link is
 * the one place here that requests products.
 */
import { useMemo } from 'react';

import { useHasFailed } from '@/components/hooks/useHasFailed';
import { RetryLink } from '@/components/lists/RetryLink';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { SkeletonProducts } from '@/features/catalogue/products/list/SkeletonProducts';
import { fetchProductByCategory } from '@/features/catalogue/search/actions';
import { selectSearch } from '@/features/catalogue/search/selectors';
import { useCategorySearch } from '@/features/catalogue/search/useCategorySearch';
import { CategoriesSection } from '@/features/shops/department/home/CategoriesSection';

/** Categories that the customer has scrolled to, each with its first wines. */
export function ProductsSection() {
  const { adegaCategoriesWithProducts, isLoadingAdegaProducts } = useAppSelector(selectSearch);
  const hasFailed = useHasFailed(isLoadingAdegaProducts, adegaCategoriesWithProducts);
  const dispatch = useAppDispatch();
  const openCategory = useCategorySearch();
  // The state maps category names to products, so the name also serves as id and link. Categories
  // without wines are left out. The memo keeps the array's identity until the state changes.
  const categories = useMemo(
    () =>
      Object.entries(adegaCategoriesWithProducts)
        .filter(([, products]) => products.length > 0)
        .map(([name, products]) => ({ id: name, name, uiLink: name, products, subCategory: null })),
    [adegaCategoriesWithProducts],
  );
  // The shared section is told that nothing is loading, and the skeleton below it shows the
  // progress instead, so wines already listed stay in view.
  return (
    <>
      <CategoriesSection categories={categories} loading={false} onCategoryPress={openCategory} />
      {isLoadingAdegaProducts && <SkeletonProducts count={3} />}
      {hasFailed && <RetryLink onPress={() => dispatch(fetchProductByCategory())} color="$adegaPrimaryColor" />}
    </>
  );
}
