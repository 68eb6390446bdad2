/*
 * Sends two basket requests that take their header from a shared constant, passed with each call,
 * instead of from the constructor.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { EcomBaseService } from '@/core/http/EcomBaseService';

import { type BasketTarget, type Id, pickFields } from './baskets';

/**
 * Built once when the module loads, so all instances send the same header object.
 */
const nal = { headers: EcomBaseService.getNalHeader() };

/** Creates and delivers baskets with the newer version of the back-end, whatever `NALToggleService` says. */
export class NALCartService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  create(fields: BasketTarget, ecomType: string) {
    // Includes `customerId`, which `CartService.create` doesn't send.
    const names = [
      'storeId',
      'storeDeliveryTypeId',
      'zipCode',
      'customerId',
      'addressId',
      'extensionId',
      'sellerId',
    ] as const;
    return this.post<object | null>(`v2/baskets/${ecomType}/create`, pickFields(fields, names), nal);
  }

  setCurrentDelivery(basketId: Id, fields: BasketTarget, ecomType: string) {
    return this.post<object | null>(`v2/baskets/${ecomType}/${basketId}`, fields, nal);
  }
}
