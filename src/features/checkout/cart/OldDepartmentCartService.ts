/*
 * Sends the requests for a department store's cart, with the department as part of the path where
 * baskets are listed, created or given a delivery. The other methods need no department, just ids.
 * A caller can list the open baskets, set the delivery on one and then fetch the cart with
 * `getById`, because `setCurrentDelivery` answers with an id and not with the cart.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import { type BasketTarget, type Id, type ItemToAdd, pickFields, type QuantityChange } from './baskets';

type Answer = object | null | undefined;
interface Listed {
  readonly id: Id;
}

/** Requests for a department store's cart. Each returns the whole cart unless stated otherwise. */
export class OldDepartmentCartService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  /**
   * `department` is split off because it belongs in the path, not in the body.
   */
  create({ department, ...fields }: BasketTarget & { readonly department: string }) {
    const names = ['storeId', 'storeDeliveryTypeId', 'zipCode', 'customerId', 'addressId', 'extensionId'] as const;
    return this.post<Answer>(`v2/baskets/${department}/create`, pickFields(fields, names));
  }

  /** Returns the customer's open baskets in this store. */
  getAvailableOnCustomer(customerId: Id, department: string) {
    return this.get<readonly Listed[] | null>(`v2/baskets/list/${department}/${customerId}`);
  }

  getById(basketGroupId: Id) {
    return this.get<Answer>(`v2/baskets/${basketGroupId}`);
  }

  /** Returns the id under which the cart can be fetched. */
  setCurrentDelivery(basketId: Id, fields: BasketTarget, department: string) {
    // Unlike `create`, this leaves out `customerId`.
    const names = ['storeId', 'storeDeliveryTypeId', 'zipCode', 'addressId', 'extensionId'] as const;
    return this.post<Listed | null>(`v2/baskets/${department}/${basketId}`, pickFields(fields, names));
  }

  addProduct(basketGroupId: Id, item: ItemToAdd) {
    return this.post<Answer>(`v2/baskets/${basketGroupId}/products`, item);
  }

  updateProduct(basketGroupId: Id, productId: Id, change: QuantityChange) {
    return this.patch<Answer>(`v2/baskets/${basketGroupId}/products/${productId}`, change);
  }

  applyDiscountCoupon(basketId: Id, couponCode: string) {
    // The code is encoded so that a slash or a space in it stays within one path segment.
    return this.post<Answer>(`v2/baskets/${basketId}/coupon/${encodeURIComponent(couponCode)}`);
  }

  removeDiscountCoupon(basketId: Id, couponCode: string) {
    return this.delete<Answer>(`v2/baskets/${basketId}/coupon/${encodeURIComponent(couponCode)}`);
  }

  redoThisPurchase(basketGroupId: Id, orderId: Id) {
    // Sent without a body: unlike in `CartService`, no seller can be given.
    return this.post<Answer>(`v2/baskets/${basketGroupId}/merge/order/${orderId}`);
  }

  deleteBasketProducts(basketGroupId: Id) {
    return this.delete<Answer>(`v2/baskets/${basketGroupId}/products`);
  }
}
