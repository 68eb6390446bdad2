import { choicesOf, facetsOf, filtered } from './facets.ts';
import type { Product, Products } from './products.ts';
import { ok, unknownOrder } from './routes.ts';
import { searchOrders, sorted } from './search.ts';

/** Returns a product in the search vendor's format: its SKU, and an address that reports a click. */
export const vendorEntry = ({ sku, id }: Product) => ({
  id: sku,
  clickUrl: `{origin}/api/search/engage/search/v3/clicks?source=app&trackingId=busca-${id}`,
});

/** Returns the main shop's products that the queried store sells. */
export const soldWhere = ({ departments, isSoldIn }: Products, query: URLSearchParams) =>
  departments.ecom
    .flatMap(({ shelves }) => shelves.flatMap((shelf) => shelf.products))
    .filter((product) => isSoldIn(product, query.get('salesChannel')));

/** Returns a result page of the search vendor: products without prices, and filters. */
export function vendorPage(products: Products, query: URLSearchParams, found: readonly Product[], corrected?: string) {
  const choices = choicesOf(query);
  const all = sorted(filtered(found, choices), searchOrders, query.get('sortBy'));
  if (!all) return unknownOrder;
  const size = Number(query.get('resultsPerPage')) || 10;
  const page = Number(query.get('page')) || 1;
  return ok({
    products: all.slice((page - 1) * size, page * size).map(vendorEntry),
    size: all.length,
    filters: facetsOf(found, choices, products.departments.ecom),
    pagination: page * size < all.length ? { next: { page: page + 1 } } : {},
    queries: corrected ? { queryType: 'corrected', processed: corrected } : { queryType: 'original' },
  });
}
