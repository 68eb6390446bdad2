/*
 * Wraps the order endpoints of the shop's back-end and describes their answers. While the toggle
 * is active, order details and the order list use other paths and an extra header; the remaining
 * requests do not depend on it. The answer types leave many fields optional, so callers have to
 * check for missing data.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { EcomBaseService } from '@/core/http/EcomBaseService';
import type { OrderModel } from '@/core/models/OrderModel';
import { NALToggleService } from '@/core/toggles/NALToggleService';

type Id = string | number;
type Maybe<T> = T | null | undefined;

interface Content<T> {
  readonly content?: Maybe<T>;
}

/**
 * An order as the back-end sends it, before it becomes an `OrderModel`.
 */
export type RawOrder = Partial<OrderModel> & {
  /** Only in the response with an order's details. */
  readonly deliveryOrderStatus?: Maybe<string>;
  /**
   * `statusCodeOf` and the check after a reschedule read only the first delivery.
   */
  readonly deliveryList?: Maybe<
    readonly {
      readonly status?: Maybe<{ readonly code?: Maybe<string> }>;
      readonly name?: Maybe<string>;
      readonly dayChoosed?: Maybe<string>;
      readonly ini?: Maybe<string>;
      readonly end?: Maybe<string>;
    }[]
  >;
  readonly creationType?: Maybe<string>;
};

/** Status from the response with an order's details. */
export const statusCodeOf = ({ deliveryOrderStatus, deliveryList }: RawOrder) =>
  deliveryOrderStatus || deliveryList?.[0]?.status?.code;

/** Pagination data from the back-end; the first page is 0. */
export interface OrdersPage {
  readonly number?: number;
  readonly size?: number;
  readonly totalPages?: number;
  readonly totalElements?: number;
  readonly numberOfElements?: number;
}

/**
 * `basketId` takes the `id` of the placed order. `dayChosen` is the day as the slot screen gives
 * it, "DD/MM/YYYY".
 */
export interface NewSlot {
  readonly basketId: Maybe<Id>;
  readonly barrelRegionId: string | undefined;
  readonly freightValueId: string;
  readonly dayChosen: string;
}

/**
 * Read once, when this module loads, like the header below. A toggle that changes later has no
 * effect on a running app.
 */
const isNalActive = NALToggleService.isActive();
const nal = { headers: EcomBaseService.getNalHeader() };

export class MyOrdersService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getOrder(orderId: Id) {
    return isNalActive
      ? this.get<Content<RawOrder>>(`order/details/${orderId}`, null, nal)
      : this.get<Content<RawOrder>>(`v2/order/details/${orderId}`);
  }

  getMyOrders(ecomType: string, page: number) {
    // Two levels of `content`: the outer one holds the page with its numbers, the inner one the
    // rows.
    type Answer = Content<OrdersPage & Content<readonly RawOrder[]>>;
    return isNalActive
      ? this.get<Answer>(`order/lastOrders/${ecomType}/${page}`, null, nal)
      : this.get<Answer>(`v3/order/lastOrders/${ecomType}/${page}`);
  }

  searchOrder(term: string) {
    // Encoding keeps the term in one path segment: "12/3" is sent as "12%2F3".
    return this.get<Content<readonly RawOrder[]>>(`v3/order/search/${encodeURIComponent(term)}`);
  }

  reschedulePurchase(body: NewSlot) {
    return this.post<unknown>('v2/checkout/rescheduleOrder', body);
  }

  cancelPurchase(body: { readonly basketId: Maybe<Id> }) {
    return this.post<unknown>('v2/checkout/cancelOrder', body);
  }

  getLastOrder(ecomType: string) {
    // The answer itself can be empty, not just its `content`.
    return this.get<Maybe<Content<{ readonly id?: Id }>>>(`v2/order/lastOrder/${ecomType}`);
  }

  requestCancellation(orderId: Id, body: { readonly reason: Maybe<string> }) {
    // Success at HTTP level does not mean acceptance: the caller has to look at `code` in the
    // body.
    return this.post<Maybe<{ readonly code?: number }>>(`order/${orderId}/requestCancellation`, body);
  }
}
