import { useEffect, useEffectEvent } from 'react';

import { useDebounce } from '@/components/hooks/useDebounce';
import type { KnownCategory } from '@/models/DiscountCategory';

import type { CategoriesPromotions } from '../categoryPromotions';
import { type CategoryRow, isGroup } from './categoryLayout';

const PAUSE_MS = 300;
/** Time for the answers that are on their way. */
const FILL_PAUSE_MS = 1000;
const ROWS_BEFORE = 4;
const ROWS_AFTER = 3;

interface Loading {
  readonly categories: readonly KnownCategory[];
  readonly rows: readonly CategoryRow[];
  readonly categoriesPromotions: CategoriesPromotions;
  readonly selectedTab: number;
  /** Nothing is asked for before the customer has moved the list. */
  readonly hasMoved: boolean;
  readonly hasMore: boolean;
  readonly isFilled: boolean;
  readonly fetchPromotionsForCategories: (categoryIds: readonly number[]) => void;
  readonly fetchNextCategoriesPromotions: () => void;
}

const firstId = (row?: CategoryRow) => (row && isGroup(row) ? row.collapsedCategories[0]?.id : row?.id);
const lastId = (row?: CategoryRow) => (row && isGroup(row) ? row.collapsedCategories.at(-1)?.id : row?.id);

/** Loads the offers round the chosen tab, and further categories before the customer reaches them. */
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
  // A load that fails changes no row, and must not be repeated for ever.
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
    // Those that no row shows yet are loaded at the end of the list.
    const until = last < 0 ? placeOf(lastId(rows.at(-1))) : last;
    const ids = categories.slice(from, until + 1).flatMap(({ id }) => id ?? []);
    if (ids.length > 0) fetchAround(ids);
  });
  // A reload of everything brings the first categories, not those that the customer looks at.
  const around = rows.slice(Math.max(selectedTab - ROWS_BEFORE, 0), selectedTab + ROWS_AFTER + 1);
  const isOutdated = around
    .flatMap((row) => (isGroup(row) ? row.collapsedCategories : row))
    .some(({ id }) => !categoriesPromotions[id]?.lastRequestDate);
  useEffect(() => {
    if (hasMoved || isOutdated) loadAround();
  }, [hasMoved, isOutdated, selectedTab, shown]);

  // Each answer may still leave room: asked until the screen is full or nothing is left.
  useEffect(() => {
    if (isFilled || !hasMore) return;
    const timer = setTimeout(fetchNextCategoriesPromotions, FILL_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isFilled, hasMore, rows, fetchNextCategoriesPromotions]);

  return () => {
    if (hasMoved && hasMore) fetchNext();
  };
}
