import { useMemo } from 'react';

import { useHasFailed } from '@/components/hooks/useHasFailed';
import { RetryLink } from '@/components/lists/RetryLink';
import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchProductByCategory } from '@/features/catalogue/search/actions';
import { selectSearch } from '@/features/catalogue/search/selectors';
import { useCategorySearch } from '@/features/catalogue/search/useCategorySearch';
import { CategoriesSection } from '@/features/shops/department/home/CategoriesSection';

/** The categories that the customer has scrolled to, each with its first wines. */
export function ProductsSection() {
  const { adegaCategoriesWithProducts, isLoadingAdegaProducts } = useAppSelector(selectSearch);
  const hasFailed = useHasFailed(isLoadingAdegaProducts, adegaCategoriesWithProducts);
  const dispatch = useAppDispatch();
  const openCategory = useCategorySearch();
  const categories = useMemo(
    () =>
      Object.entries(adegaCategoriesWithProducts)
        .filter(([, products]) => products.length > 0)
        .map(([name, products]) => ({ id: name, name, uiLink: name, products, subCategory: null })),
    [adegaCategoriesWithProducts],
  );
  return (
    <>
      <CategoriesSection categories={categories} loading={false} onCategoryPress={openCategory} />
      {isLoadingAdegaProducts && <ZOVLoader color="$adegaPrimaryColor" />}
      {hasFailed && <RetryLink onPress={() => dispatch(fetchProductByCategory())} color="$adegaPrimaryColor" />}
    </>
  );
}
