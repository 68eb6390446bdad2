/*
 * Sends the requests that create, read and change the grocery store's cart, one method per
 * endpoint. The headers are chosen once, on construction, and belong to that instance. No cart is
 * kept here: the methods resolve to the server's answer, which may be null or undefined, and the
 * caller passes the ids anew each time.
 */
import { API } from '@/core/http/API';
import { EcomBaseService } from '@/core/http/EcomBaseService';
import { NALToggleService } from '@/core/toggles/NALToggleService';

import {
  type BasketTarget,
  type Id,
  type ItemToAdd,
  pickFields,
  type QuantityChange,
  type SlotToSave,
} from './baskets';

/**
 * Runs in the constructor, so switching the toggle doesn't change the headers of an existing
 * instance.
 */
const headers = () =>
  NALToggleService.isActive()
    ? { ...EcomBaseService.getOriginHeader(), ...EcomBaseService.getNalHeader() }
    : EcomBaseService.getMarketPlaceHeader();

type Answer = object | null | undefined;

/** Requests for the grocery store's cart. Each returns the whole cart. */
export class CartService extends EcomBaseService {
  constructor() {
    super(API.ECOMMERCE, { headers: headers() });
  }

  /** Returns the customer's open cart, if there is one. */
  validateCurrentBasket() {
    return this.post<Answer>('v2/baskets/ecom/create', {});
  }

  /**
   * Sends only the fields listed here; a `customerId` stays behind, unlike in `NALCartService`.
   */
  create(fields: BasketTarget, ecomType: string) {
    const names = ['storeId', 'storeDeliveryTypeId', 'zipCode', 'addressId', 'extensionId', 'sellerId'] as const;
    return this.post<Answer>(`v2/baskets/${ecomType}/create`, pickFields(fields, names));
  }

  /**
   * Passes `fields` on unfiltered, so the caller decides what the body holds.
   */
  setCurrentDelivery(id: Id, fields: BasketTarget, ecomType: string) {
    return this.post<Answer>(`v2/baskets/${ecomType}/${id}`, fields);
  }

  getBasket(basketGroupId: Id) {
    return this.get<Answer>(`v2/baskets/${basketGroupId}`);
  }

  addProduct(basketGroupId: Id, item: ItemToAdd) {
    return this.post<Answer>(`v2/baskets/${basketGroupId}/products`, item);
  }

  /** A quantity of 0 removes the product. */
  updateProduct(basketGroupId: Id, productId: Id, change: QuantityChange) {
    return this.patch<Answer>(`v2/baskets/${basketGroupId}/products/${productId}`, change);
  }

  applyDiscountCoupon(basketId: Id, couponCode: string) {
    // Encoding keeps the code within its path segment: `A/B 10` becomes `A%2FB%2010`, where a bare
    // slash would lead to another path.
    return this.post<Answer>(`v2/baskets/${basketId}/coupon/${encodeURIComponent(couponCode)}`);
  }

  removeDiscountCoupon(basketId: Id, couponCode: string) {
    return this.delete<Answer>(`v2/baskets/${basketId}/coupon/${encodeURIComponent(couponCode)}`);
  }

  validateBasket(basketGroupId: Id) {
    return this.get<Answer>(`v2/baskets/${basketGroupId}/validate/checkout`);
  }

  redoThisPurchase(basketGroupId: Id, orderId: Id, sellerId?: Id | null) {
    // A null seller becomes undefined, which JSON leaves out of the body, while null would be
    // sent.
    return this.post<Answer>(`v2/baskets/${basketGroupId}/merge/order/${orderId}`, { sellerId: sellerId ?? undefined });
  }

  deleteBasketProducts(basketId: Id) {
    return this.delete<Answer>(`v2/baskets/${basketId}/products`);
  }

  saveScheduleDelivery(basketGroupId: Id, schedule: SlotToSave) {
    return this.post<Answer>(`v2/baskets/${basketGroupId}/saveScheduleDelivery`, schedule);
  }

  /** Resolves to nothing when there is no freight to quote. */
  getFreightQuotation(basketGroupId: Id) {
    return this.get<Answer>(`v2/baskets/${basketGroupId}/quotations`);
  }
}
