/*
 * Requests scanned purchases, either a page of them or one with its products. The content fields
 * are optional, so callers have to check them.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { OrdersPage } from './actions';

type Id = string | number;

/** A page of purchases. */
interface OrdersAnswer {
  readonly content?: OrdersPage & { readonly content?: readonly object[] | null };
}
interface OrderAnswer {
  readonly content?: { readonly products?: readonly ({ readonly imagePath?: string } & object)[] | null };
}

/** Purchases that were scanned and paid in the stores. */
export class ScanGoMyOrdersService extends BaseService {
  constructor() {
    super(API.ECOMMERCE, { headers: { accept: 'application/vnd.scango.v1+json' } });
  }

  /**
   * Pages count from 0, so page 1 with the default size holds purchases 11 to 20.
   */
  getMyOrders(page: number, size = 10) {
    return this.get<OrdersAnswer>(`order?page=${page}&size=${size}`);
  }

  /**
   * The id is encoded because it becomes part of the path: "a/b" is sent as "a%2Fb".
   */
  getOrder(orderId: Id) {
    return this.get<OrderAnswer>(`order/details/${encodeURIComponent(orderId)}`);
  }
}
