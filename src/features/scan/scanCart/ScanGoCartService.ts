/*
 * Sends the requests of scan and go, all of them POST, through the shared base service. The
 * constructor sets the `accept` header that names the version of the interface. `create` comes
 * first in a visit, because the other cart requests need the id of its basket group in their path.
 */
import type { ZOVScanGoMenuDeliveryType } from '@/core/enums/ZOVScanGoMenuDeliveryType';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';

import type { SentBasketGroup } from './actions';

type Id = string | number;

interface CoffeeOrderRequest {
  readonly storeId: number;
  readonly deliveryType: ZOVScanGoMenuDeliveryType;
  readonly source: string;
  readonly listProducts: readonly ScanAndGoProduct[];
}

/**
 * Passed along with the coffee order alone, which goes to a route outside `v2/baskets`.
 */
const withoutVersion = {};

/** Requests that only the carts of scan and go have. */
export class ScanGoCartService extends BaseService {
  constructor() {
    super(API.ECOMMERCE, { headers: { accept: 'application/vnd.scango.v1+json' } });
  }

  /** Returns the customer's cart in the store, with the store's data that an order needs. */
  create(storeId: Id) {
    return this.post<SentBasketGroup>('v2/baskets/create', { storeId });
  }

  addProductByEanPreview(basketGroupId: Id, item: { readonly eanCode: string; readonly quantity: number }) {
    // `id` is optional, so callers must be ready for a response that names no product.
    return this.post<{ readonly id?: number }>(`v2/baskets/${basketGroupId}/products/ean/preview`, item);
  }

  updateBagQuantity(basketGroupId: Id, change: { readonly quantity: number }) {
    return this.post<unknown>(`v2/baskets/${basketGroupId}/products/plasticBag`, change);
  }

  createCoffeeOrder(order: CoffeeOrderRequest) {
    return this.post<{ readonly orderId?: Id }>('virtualmenu/order/create', order, withoutVersion);
  }
}
