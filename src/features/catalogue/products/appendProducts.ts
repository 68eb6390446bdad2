/** What sells between two pages moves the others: a product may come on both. */
export function appendProducts<Product extends { readonly id: unknown }>(
  products: readonly Product[],
  page: readonly Product[],
): readonly Product[] {
  const known = new Set(products.map(({ id }) => id));
  return [...products, ...page.filter(({ id }) => !known.has(id) && known.add(id))];
}
