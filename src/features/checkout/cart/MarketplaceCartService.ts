import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { EcomBaseService } from '@/core/http/EcomBaseService';

import type { Id, ItemToAdd, QuantityChange } from './baskets';

type Answer = object | null | undefined;

/** The cart as the marketplace knows it. Each operation answers the whole cart. */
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

  /** Empties what one seller sends; without a seller what the store itself does. */
  deleteBasketProducts(basketGroupId: Id, sellerId?: Id | null) {
    return this.delete<Answer>(`v2/baskets/${basketGroupId}/products?sellerId=${encodeURIComponent(sellerId ?? '')}`);
  }
}
