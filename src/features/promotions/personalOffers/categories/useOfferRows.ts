import { useMemo, useState } from 'react';

import { GuidedPurchaseAnalytics } from '@/analytics/events/GuidedPurchaseAnalytics';
import type { KnownCategory } from '@/core/models/DiscountCategory';
import { useAppSelector } from '@/core/state';

import type { CategoriesPromotions } from '../categoryPromotions';
import { formatCategories, isGroup, tabsOf } from './categoryLayout';
import { getCategoriesLoaded } from './visibleOffers';

/** Number of categories that the initial load fetches. */
export const FIRST_CATEGORIES = 6;

/**
 * Returns the rows of the list, which are the categories with a visible offer, and the state of the groups among them.
 */
export function useOfferRows(categoriesPromotions: CategoriesPromotions) {
  const categories = useAppSelector((state) => state.guidedPurchase.categories);
  const selectedFilter = useAppSelector((state) => state.guidedPurchase.selectedFilter);
  const [openIds, setOpenIds] = useState<readonly number[]>([]);

  const rows = useMemo(() => {
    const visible = new Set(getCategoriesLoaded(categoriesPromotions, selectedFilter));
    return formatCategories(categories.filter(({ id }) => visible.has(String(id))));
  }, [categories, categoriesPromotions, selectedFilter]);
  const groups = useMemo(
    () =>
      rows.filter(isGroup).map((group) => ({
        ...group,
        selectedCategoryId: group.collapsedCategories.find(({ id }) => openIds.includes(id))?.id ?? null,
      })),
    [rows, openIds],
  );
  const tabs = useMemo(() => tabsOf(rows, groups), [rows, groups]);

  /** Opens a category of a group and closes its neighbours. */
  const open = ({ id }: KnownCategory) => {
    const neighbours = groups.find(({ collapsedCategories }) => collapsedCategories.some((one) => one.id === id));
    const closed = neighbours?.collapsedCategories.map((one) => one.id) ?? [];
    setOpenIds([...openIds.filter((one) => !closed.includes(one)), id]);
  };
  const toggle = (category: KnownCategory) => {
    if (openIds.includes(category.id)) {
      setOpenIds(openIds.filter((id) => id !== category.id));
      return;
    }
    open(category);
    GuidedPurchaseAnalytics.openCollapsedCategory(category.name ?? '', category.id ?? '');
  };

  // Without rows the initial load may still be running.
  const awaited = rows.length > 0 ? categories.slice(FIRST_CATEGORIES) : categories;
  const hasMore = awaited.some(({ id }) => !categoriesPromotions[id]);
  const missingIds = categories.flatMap(({ id }) => {
    const entry = categoriesPromotions[id];
    return entry?.hasFailed && entry.promotions.length === 0 ? id : [];
  });
  return { categories, rows, groups, tabs, hasMore, missingIds, open, toggle };
}
