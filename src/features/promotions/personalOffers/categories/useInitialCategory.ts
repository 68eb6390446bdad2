import { useEffect, useEffectEvent } from 'react';

import type { CategoriesPromotions } from '../categoryPromotions';
import { isGroup } from './categoryLayout';
import { FIRST_CATEGORIES, type useOfferRows } from './useOfferRows';

interface Wanted {
  /** Nothing once the list has opened there. */
  readonly categoryId: number | null;
  readonly categoriesPromotions: CategoriesPromotions;
  readonly fetchPromotionsForCategories: (categoryIds: readonly number[]) => void;
  readonly showRow: (index: number) => void;
  readonly onDone: () => void;
}

type Rows = Pick<ReturnType<typeof useOfferRows>, 'categories' | 'rows' | 'groups' | 'open'>;

/**
 * Opens the list at the category that a link or the home asked for. Loads it first if need be, with all before it: rows
 * that came in later would push it away.
 */
export function useInitialCategory(
  { categories, rows, groups, open }: Rows,
  { categoryId, categoriesPromotions, fetchPromotionsForCategories, showRow, onDone }: Wanted,
) {
  const isWanted = categoryId !== null && categories.length > 0;
  const isRequestedCategory = ({ id }: { readonly id?: number | string | undefined }) => id === categoryId;
  const missing = categories
    .slice(0, categories.findIndex(isRequestedCategory) + 1)
    .flatMap(({ id }, index) => (categoriesPromotions[id] ? [] : { id: id, index }));
  const isLoaded = isWanted && missing.length === 0;
  // The first ones are on their way, and asked for only if they are still missing after the others.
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
    // Without an offer that the filter lets through there is nothing to open.
    if (index < 0) onDone();
    // The list must have grown before it can be scrolled there.
    else if (collapsed) open(collapsed);
    // The row itself ends the opening, once its offers are there.
    else showRow(index);
  });
  useEffect(() => {
    if (!isWanted) return;
    if (!isLoaded) {
      load();
      return;
    }
    const timer = setTimeout(show);
    return () => clearTimeout(timer);
  }, [isWanted, isLoaded, hasMissingAfter, isClosed, categoryId]);
}
