/*
 * Posts lists of SKUs or ids to the e-commerce API and returns their live prices, with one set of
 * headers for all requests.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { EcomBaseService } from '@/core/http/EcomBaseService';
import { NALToggleService } from '@/core/toggles/NALToggleService';

import { type Content, idLivePrice, type ProductKey, type SellerMarket, skuLivePrice } from './livePrices';

/**
 * Chosen once when the module loads; a toggle that changes later doesn't alter these headers.
 */
const headers = NALToggleService.isActive() ? EcomBaseService.getNalHeader() : EcomBaseService.getMarketPlaceHeader();

/** Live prices, including those of other sellers. */
export class MarketplaceProductService extends BaseService {
  constructor() {
    super(API.ECOMMERCE, { headers });
  }

  productsFromSKU(skus: readonly ProductKey[], ...market: SellerMarket) {
    return this.post<Content>(skuLivePrice(...market), skus);
  }

  /**
   * An omitted `sellType` is sent as the text `null`, giving `&sellType=null`.
   */
  productsFromIds(ids: readonly ProductKey[], ...[storeId, ecomType, isRuvix, sellType = null]: SellerMarket) {
    return this.post<Content>(`${idLivePrice(storeId, ecomType, isRuvix)}&sellType=${sellType}`, ids);
  }
}
