/** Appends a page without duplicates: sales between two requests can move a product to the next page. */
export function appendProducts<Product extends { readonly id: unknown }>(
  products: readonly Product[],
  page: readonly Product[],
): readonly Product[] {
  const known = new Set(products.map(({ id }) => id));
  return [...products, ...page.filter(({ id }) => !known.has(id) && known.add(id))];
}
