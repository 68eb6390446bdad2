/*
 * Reads and changes the marketplace's cart, with the marketplace header set on construction
 * whatever the toggle used by `CartService` says.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { EcomBaseService } from '@/core/http/EcomBaseService';

import type { Id, ItemToAdd, QuantityChange } from './baskets';

type Answer = object | null | undefined;

/** Requests for the marketplace's cart. Each returns the whole cart. */
export class MarketplaceCartService extends BaseService {
  constructor() {
    super(API.ECOMMERCE, { headers: EcomBaseService.getMarketPlaceHeader() });
  }

  getBasket(basketGroupId: Id) {
    return this.get<Answer>(`v2/baskets/${basketGroupId}`);
  }

  addProduct(basketGroupId: Id, item: ItemToAdd) {
    return this.post<Answer>(`v2/baskets/${basketGroupId}/products`, item);
  }

  updateProduct(basketGroupId: Id, productId: Id, change: QuantityChange) {
    return this.patch<Answer>(`v2/baskets/${basketGroupId}/products/${productId}`, change);
  }

  /** Empties a seller's basket; without `sellerId` the store's own. */
  deleteBasketProducts(basketGroupId: Id, sellerId?: Id | null) {
    // Without the fallback, `encodeURIComponent` would turn a missing seller into the text
    // `undefined` or `null`, and the server would get that as an id.
    return this.delete<Answer>(`v2/baskets/${basketGroupId}/products?sellerId=${encodeURIComponent(sellerId ?? '')}`);
  }
}
