import { useEffect, useEffectEvent } from 'react';

import { useDebounce } from '@/components/hooks/useDebounce';
import type { KnownCategory } from '@/core/models/DiscountCategory';

import type { CategoriesPromotions } from '../categoryPromotions';
import { type CategoryRow, isGroup } from './categoryLayout';

const PAUSE_MS = 300;
/** Leaves time for running requests. */
const FILL_PAUSE_MS = 1000;
const ROWS_BEFORE = 4;
const ROWS_AFTER = 3;

interface Loading {
  readonly categories: readonly KnownCategory[];
  readonly rows: readonly CategoryRow[];
  readonly categoriesPromotions: CategoriesPromotions;
  readonly selectedTab: number;
  /** Whether the customer has scrolled; nothing loads before. */
  readonly hasMoved: boolean;
  readonly hasMore: boolean;
  readonly isFilled: boolean;
  readonly fetchPromotionsForCategories: (categoryIds: readonly number[]) => void;
  readonly fetchNextCategoriesPromotions: () => void;
}

const firstId = (row?: CategoryRow) => (row && isGroup(row) ? row.collapsedCategories[0]?.id : row?.id);
const lastId = (row?: CategoryRow) => (row && isGroup(row) ? row.collapsedCategories.at(-1)?.id : row?.id);

/**
 * Loads the offers around the selected tab, and further categories ahead of the scroll position. Returns a function
 * that loads the next ones.
 */
export function useCategoryLoading({
  categories,
  rows,
  categoriesPromotions,
  selectedTab,
  hasMoved,
  hasMore,
  isFilled,
  fetchPromotionsForCategories,
  fetchNextCategoriesPromotions,
}: Loading) {
  const fetchAround = useDebounce(fetchPromotionsForCategories, PAUSE_MS);
  const fetchNext = useDebounce(fetchNextCategoriesPromotions, PAUSE_MS);
  // Only new rows trigger another load. A failed one adds none, and so can't repeat endlessly.
  const shown = rows.map(({ id }) => id).join();
  useEffect(
    () => () => {
      fetchAround.cancel();
      fetchNext.cancel();
    },
    [fetchAround, fetchNext],
  );

  const loadAround = useEffectEvent(() => {
    const placeOf = (id: CategoryRow['id'] | undefined) => categories.findIndex((category) => category.id === id);
    const from = Math.max(placeOf(firstId(rows[selectedTab - ROWS_BEFORE])), 0);
    const last = placeOf(lastId(rows[selectedTab + ROWS_AFTER]));
    // Categories without a row so far load at the end of the list.
    const until = last < 0 ? placeOf(lastId(rows.at(-1))) : last;
    const ids = categories.slice(from, until + 1).flatMap(({ id }) => id ?? []);
    if (ids.length > 0) fetchAround(ids);
  });
  // A reload fetches the first categories only, not those in view.
  const around = rows.slice(Math.max(selectedTab - ROWS_BEFORE, 0), selectedTab + ROWS_AFTER + 1);
  const isOutdated = around
    .flatMap((row) => (isGroup(row) ? row.collapsedCategories : row))
    .some(({ id }) => !categoriesPromotions[id]?.lastRequestDate);
  useEffect(() => {
    if (hasMoved || isOutdated) loadAround();
  }, [hasMoved, isOutdated, selectedTab, shown]);

  // Repeats until the rows fill the screen or all categories are loaded.
  useEffect(() => {
    if (isFilled || !hasMore) return;
    const timer = setTimeout(fetchNextCategoriesPromotions, FILL_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isFilled, hasMore, rows, fetchNextCategoriesPromotions]);

  return () => {
    if (hasMoved && hasMore) fetchNext();
  };
}
