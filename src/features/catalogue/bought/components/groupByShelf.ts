import type { CategoryProduct } from '@/core/models/CategoryProduct';

/** Groups products by their main shelf. Groups and products keep the order of the list. */
export function groupByShelf(products: readonly CategoryProduct[]) {
  const groups = Map.groupBy(
    products,
    ({ shelfList, mainShelfId }) => shelfList?.find(({ id }) => String(id) === String(mainShelfId))?.name ?? '',
  );
  return Array.from(groups, ([title, data]) => ({ title, data }));
}
