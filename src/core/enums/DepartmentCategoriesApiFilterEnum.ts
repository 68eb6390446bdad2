import { ZOVEcomTypeEnum } from './ZOVEcomTypeEnum';

interface CategoriesFlags {
  readonly showSub: boolean;
  readonly isNewCategories: boolean;
}

/** Additional query parameters for loading a store's categories. */
export const DepartmentCategoriesApiFilterEnum: { readonly [Running in ZOVEcomTypeEnum]?: CategoriesFlags } = {
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: { showSub: true, isNewCategories: true },
};
