import { choicesOf, facetsOf, filtered } from './facets.ts';
import type { Product, Products } from './products.ts';
import { ok, unknownOrder } from './routes.ts';
import { searchOrders, sorted } from './search.ts';

/** How the search vendor names a product: by its SKU, with an address that tells it of a click. */
export const vendorEntry = ({ sku, id }: Product) => ({
  id: sku,
  clickUrl: `{origin}/api/search/engage/search/v3/clicks?source=app&trackingId=busca-${id}`,
});

/** What the search vendor may show: the main shop's goods in the store that the query names first. */
export const soldWhere = ({ departments, isSoldIn }: Products, query: URLSearchParams) =>
  departments.ecom
    .flatMap(({ shelves }) => shelves.flatMap((shelf) => shelf.products))
    .filter((product) => isSoldIn(product, query.get('salesChannel')));

/** A page of the search vendor's: products without prices, and what they can be filtered by. */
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
