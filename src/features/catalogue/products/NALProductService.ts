/*
 * Requests live prices for lists of products and best prices for a single one, using paths built
 * in `livePrices` and the connection set up by `EcomBaseService`.
 */
import { EcomBaseService } from '@/core/http/EcomBaseService';

import {
  bestPrices,
  type Content,
  idLivePrice,
  type Market,
  type ProductKey,
  type SellerMarket,
  skuLivePrice,
} from './livePrices';

/** Products of the grocery, same-hour and meal-kit stores, from the newer API. */
export class NALProductService extends EcomBaseService {
  productsFromSKU(skus: readonly ProductKey[], ...market: SellerMarket) {
    return this.post<Content>(skuLivePrice(...market), skus);
  }

  /**
   * `sellType` is split off because `idLivePrice` takes only the first three values; it is then
   * appended to the query.
   */
  productsFromIds(ids: readonly ProductKey[], ...[storeId, ecomType, isRuvix, sellType = null]: SellerMarket) {
    return this.post<Content>(`${idLivePrice(storeId, ecomType, isRuvix)}&sellType=${sellType}`, ids);
  }

  searchProduct(productId: ProductKey, ...market: Market) {
    return this.get<Content>(bestPrices(productId, ...market));
  }
}
