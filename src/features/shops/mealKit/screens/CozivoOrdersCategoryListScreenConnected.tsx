import { useState } from 'react';

import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import type { Category } from '@/core/models/Category';
import type { CategoryListParams } from '@/core/navigation/cozivoOrdersStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchCategories } from '@/features/catalogue/categories/actions';
import { selectCategories, selectHaveCategoriesFailed } from '@/features/catalogue/categories/selectors';
import { OpeningListOverlay } from '@/features/catalogue/products/list/OpeningListOverlay';
import { SkeletonShowCase } from '@/features/catalogue/products/list/SkeletonShowCase';
import { withCart } from '@/features/checkout/cart/sheet/withCart';

import { CategoryShowcases, type ShownCategory } from '../components/CategoryShowcases';
import { SuperiorMenu } from '../components/SuperiorMenu';

const none: ShownCategory['subCategory'] = [];

const isRequestedCategory =
  ({ initialCategoryId, initialCategoryUiLink }: CategoryListParams) =>
  ({ id, uiLink }: Category) =>
    initialCategoryId ? id === initialCategoryId : !!initialCategoryUiLink && uiLink === initialCategoryUiLink;

/** All dishes of the meal-kit store, by category. */
function CozivoOrdersCategoryListScreen({ route }: ScreenProps<CategoryListParams>) {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(selectCategories);
  const haveFailed = useAppSelector(selectHaveCategoriesFailed);
  const [chosenId, setChosenId] = useState<Category['id']>();

  const selected =
    categories.find(({ id }) => id === chosenId) ??
    categories.find(isRequestedCategory(route.params ?? {})) ??
    categories[0];
  if (haveFailed) return <LoadFailed onRetry={() => dispatch(fetchCategories())} />;
  if (!selected) return <SkeletonShowCase />;
  const { id, subCategory } = selected as Partial<ShownCategory> & Category;
  return (
    <>
      <SuperiorMenu categories={categories} selected={selected} selectOption={(category) => setChosenId(category.id)} />
      <CategoryShowcases category={{ id, subCategory: subCategory ?? none }} />
      <OpeningListOverlay />
    </>
  );
}

export const CozivoOrdersCategoryListScreenConnected = withCart(
  withBaseScreen<CategoryListParams>(CozivoOrdersCategoryListScreen, {
    reportsOpening: true,
    layout: { hasTabBar: false },
  }),
);
