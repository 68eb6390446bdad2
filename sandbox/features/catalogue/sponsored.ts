/*
 * Picks up to three products in stock to show as sponsored, from the search results for the sent
 * key word and then from the first result's shelf.
 */
import { productRecord } from '../../productRecords.ts';
import { type Feature, ok } from '../../routes.ts';
import { search } from '../../search.ts';
import { soldWhere } from '../../vendorPage.ts';

/** Sponsored products for a search: its results without the first one, and others from the same shelf. */
export const sponsored: Feature = ({ products }) => ({
  'POST /api/ecommerce/sponsored-products': ({ body }) => {
    const { catalog = {}, adServer = {} } = body ?? {};
    const sold = soldWhere(products, new URLSearchParams({ salesChannel: String(catalog.storeId) }));
    const found = search(sold, String(adServer.keyOrigin)).products;
    const buyer = { storeId: catalog.storeId, isMember: catalog.isRuvix !== false };
    // The set drops repeats but keeps order: results A, B and shelf A, C, B give A, B, C, of which
    // B and C remain.
    const [, ...others] = new Set([...found, ...(found[0]?.shelf.products ?? [])]);
    const inStock = others.filter(({ offers }) => offers[0]!.stock > 0);
    const shown = inStock.slice(0, 3).map((product) => ({
      ...productRecord(products, product, buyer),
      isSponsored: true,
      sponsoredTag: `${adServer.adSpaceId}-${product.id}`,
    }));
    return ok({ code: 200, content: shown });
  },
});
