import type { RootState } from '@/core/state';

import type { Department, Showcase } from './actions';

/** The departments of the store that runs. */
export const selectCategories = (state: RootState) => state.categories.categories;
export const selectHaveCategoriesFailed = ({ categories }: RootState) =>
  categories.hasFailed && !categories.isLoadingCategories && categories.categories.length === 0;
export const selectCategoryBlocks = (state: RootState) => state.categories.subCategoriesWithProducts;
export const selectIsLoadingSubCategories = (state: RootState) => state.categories.isLoadingSubCategories;
export const selectCozivoCategories = (state: RootState) => state.categories.cozivo;
/** The subcategory with its dishes, as soon as they are there. */
export const selectShowcase = ({ categories }: RootState, subCategory: Showcase) =>
  categories.cozivo.subCategoriesWithProducts.find(({ id }) => id === subCategory.id) ?? subCategory;

/** The first department that the grocery store's home doesn't show yet, and that isn't known to be empty. */
export const selectNextDepartment = (
  { categories, storehome }: RootState,
  emptyId?: Department['id'],
): Department | undefined => {
  const shown = new Set(categories.subCategoriesWithProducts.map(({ categoryId }) => categoryId));
  return categories.categories.find(
    ({ id }) => id !== emptyId && !shown.has(id) && !storehome.emptyCategories.includes(id),
  );
};
/** The departments of the stores that have a home of their own. */
export const selectCategoriesState = (state: RootState) => state.categories;
export const selectWineCategories = (state: RootState) => state.categories.categoriesAdega;
