import { useEffect, useEffectEvent } from 'react';

import type { CategoriesPromotions } from '../categoryPromotions';
import { isGroup } from './categoryLayout';
import { FIRST_CATEGORIES, type useOfferRows } from './useOfferRows';

interface InitialCategory {
  /** null once the list has scrolled there. */
  readonly categoryId: number | null;
  readonly categoriesPromotions: CategoriesPromotions;
  readonly fetchPromotionsForCategories: (categoryIds: readonly number[]) => void;
  readonly showRow: (index: number) => void;
  readonly onDone: () => void;
}

type Rows = Pick<ReturnType<typeof useOfferRows>, 'categories' | 'rows' | 'groups' | 'open'>;

/**
 * Scrolls the list to the category that a link or the home asked for. First loads it and all categories before it: rows
 * that arrive later would push it away.
 */
export function useInitialCategory(
  { categories, rows, groups, open }: Rows,
  { categoryId, categoriesPromotions, fetchPromotionsForCategories, showRow, onDone }: InitialCategory,
) {
  const isPending = categoryId !== null && categories.length > 0;
  const isRequestedCategory = ({ id }: { readonly id?: number | string | undefined }) => id === categoryId;
  const missing = categories
    .slice(0, categories.findIndex(isRequestedCategory) + 1)
    .flatMap(({ id }, index) => (categoriesPromotions[id] ? [] : { id: id, index }));
  const isLoaded = isPending && missing.length === 0;
  // The initial load already fetches the first categories. They are requested here only if they are still missing
  // afterwards.
  const later = missing.filter(({ index }) => index >= FIRST_CATEGORIES);
  const hasMissingAfter = later.length > 0;
  const group = groups.find(({ collapsedCategories }) => collapsedCategories.some(isRequestedCategory));
  const isClosed = !!group && group.selectedCategoryId !== categoryId;

  const load = useEffectEvent(() =>
    fetchPromotionsForCategories((hasMissingAfter ? later : missing).map(({ id }) => id)),
  );
  const show = useEffectEvent(() => {
    const index = rows.findIndex((row) => (isGroup(row) ? row.id === group?.id : isRequestedCategory(row)));
    const collapsed = isClosed && group.collapsedCategories.find(isRequestedCategory);
    // Gives up: the filter hides all offers of the category.
    if (index < 0) onDone();
    // Opens the category first. The list can scroll there only after it has grown.
    else if (collapsed) open(collapsed);
    // The row itself calls `onDone` when its offers are visible.
    else showRow(index);
  });
  useEffect(() => {
    if (!isPending) return;
    if (!isLoaded) {
      load();
      return;
    }
    const timer = setTimeout(show);
    return () => clearTimeout(timer);
  }, [isPending, isLoaded, hasMissingAfter, isClosed, categoryId]);
}
