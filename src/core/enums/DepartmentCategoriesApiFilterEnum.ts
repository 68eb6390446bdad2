import { ZOVEcomTypeEnum } from './ZOVEcomTypeEnum';

interface CategoriesFlags {
  readonly showSub: boolean;
  readonly isNewCategories: boolean;
}

/** What else the categories of a store are asked with. */
export const DepartmentCategoriesApiFilterEnum: { readonly [Running in ZOVEcomTypeEnum]?: CategoriesFlags } = {
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: { showSub: true, isNewCategories: true },
};
