/*
 * Turns the wine categories in the search state into the shape that the shared category list
 * draws. The category name is the key of the state's record, so it serves as id, title and link at
 * once. Sections appear in the record's key order.
 */
import { useMemo } from 'react';

import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { useAppSelector } from '@/core/state';
import { CategoriesSection } from '@/features/department/home/CategoriesSection';
import { useCategorySearch } from '@/features/search/useCategorySearch';

/** The categories that the customer has scrolled to, each with its first wines. */
export function ProductsSection() {
  const { adegaCategoriesWithProducts, isLoadingAdegaProducts } = useAppSelector(({ search }) => search);
  const openCategory = useCategorySearch();
  const categories = useMemo(
    () =>
      Object.entries(adegaCategoriesWithProducts).map(([name, products]) => ({
        id: name,
        name,
        uiLink: name,
        products,
        subCategory: null,
      })),
    [adegaCategoriesWithProducts],
  );
  // The list is never told that it is loading: the categories already there stay, and the loader
  // appears below them.
  return (
    <>
      <CategoriesSection categories={categories} loading={false} onCategoryPress={openCategory} />
      {isLoadingAdegaProducts && <ZOVLoader color="$adegaPrimaryColor" />}
    </>
  );
}
