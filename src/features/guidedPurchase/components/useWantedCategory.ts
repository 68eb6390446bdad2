import { useEffect, useEffectEvent } from 'react';

import { isGroup } from '../categoryLayout';
import type { CategoriesPromotions } from '../categoryPromotions';
import type { useOfferRows } from './useOfferRows';

interface Wanted {
  /** Nothing once the list has opened there. */
  readonly categoryId: number | null;
  readonly categoriesPromotions: CategoriesPromotions;
  readonly fetchPromotionsForCategories: (categoryIds: readonly number[]) => void;
  readonly showRow: (index: number) => void;
  readonly onDone: () => void;
}

/** Opens the list at the category that a link or the home asked for, and loads it first if need be. */
export function useWantedCategory(
  { categories, rows, open }: Pick<ReturnType<typeof useOfferRows>, 'categories' | 'rows' | 'open'>,
  { categoryId, categoriesPromotions, fetchPromotionsForCategories, showRow, onDone }: Wanted,
) {
  const isWanted = categoryId !== null && categories.length > 0;
  const isLoaded = isWanted && !!categoriesPromotions[categoryId];

  const show = useEffectEvent(() => {
    const isIt = ({ id }: { readonly id?: number | string | undefined }) => id === categoryId;
    const index = rows.findIndex((row) => (isGroup(row) ? row.collapsedCategories.some(isIt) : isIt(row)));
    const row = rows[index];
    // Without an offer that the filter lets through there is nothing to open.
    if (!row) {
      onDone();
      return;
    }
    const collapsed = isGroup(row) && row.collapsedCategories.find(isIt);
    if (collapsed) open(collapsed);
    // The row itself ends the opening, once its offers are there.
    showRow(index);
  });
  useEffect(() => {
    if (!isWanted) return;
    if (!isLoaded) {
      fetchPromotionsForCategories([categoryId]);
      return;
    }
    const timer = setTimeout(show);
    return () => clearTimeout(timer);
  }, [isWanted, isLoaded, categoryId, fetchPromotionsForCategories]);
}
