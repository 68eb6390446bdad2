/*
 * Answers the sponsored-products request by running the ordinary search with the ad server's key,
 * then turning up to three in-stock neighbours of the best hit into product records marked as
 * sponsored.
 */
import { productRecord } from '../productRecords.ts';
import { type Feature, ok } from '../routes.ts';
import { search } from '../search.ts';

/** The ad server's products for a search: others from the shelf of the best result. */
export const sponsored: Feature = ({ products }) => ({
  'POST /api/ecommerce/sponsored-products': ({ body }) => {
    const { catalog = {}, adServer = {} } = body ?? {};
    const found = search(products.all, String(adServer.keyOrigin)).products;
    const buyer = { storeId: catalog.storeId, isMember: catalog.isRuvix !== false };
    // A search without hits leaves this list empty, so the answer is still a 200 with empty
    // content.
    const others = (found[0]?.shelf.products ?? []).filter(
      (product) => product !== found[0] && product.offers[0]!.stock > 0,
    );
    const shown = others.slice(-3).map((product) => ({
      ...productRecord(products, product, buyer),
      isSponsored: true,
      sponsoredTag: `${adServer.adSpaceId}-${product.id}`,
    }));
    return ok({ code: 200, content: shown });
  },
});
