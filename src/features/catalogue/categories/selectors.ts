import type { RootState } from '@/core/state';

import type { Department, Showcase } from './actions';

/** Departments of the current shop. */
export const selectCategories = (state: RootState) => state.categories.categories;
export const selectHaveCategoriesFailed = ({ categories }: RootState) =>
  categories.hasFailed && !categories.isLoadingCategories && categories.categories.length === 0;
export const selectCategoryBlocks = (state: RootState) => state.categories.subCategoriesWithProducts;
export const selectIsLoadingSubCategories = (state: RootState) => state.categories.isLoadingSubCategories;
export const selectCozivoCategories = (state: RootState) => state.categories.cozivo;
/** Returns the subcategory with its products, or `subCategory` itself while they are loading. */
export const selectShowcase = ({ categories }: RootState, subCategory: Showcase) =>
  categories.cozivo.subCategoriesWithProducts.find(({ id }) => id === subCategory.id) ?? subCategory;

/** Returns the next department to load on the grocery home, skipping those known to be empty. */
export const selectNextDepartment = (
  { categories, storehome }: RootState,
  emptyId?: Department['id'],
): Department | undefined => {
  const shown = new Set(categories.subCategoriesWithProducts.map(({ categoryId }) => categoryId));
  return categories.categories.find(
    ({ id }) => id !== emptyId && !shown.has(id) && !storehome.emptyCategories.includes(id),
  );
};
/** Whole slice, for the shops whose departments have fields of their own. */
export const selectCategoriesState = (state: RootState) => state.categories;
export const selectWineCategories = (state: RootState) => state.categories.categoriesAdega;
