import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

export interface SentCoupon {
  readonly store?: { readonly id?: string | number };
}

export class TaxCouponService extends BaseService {
  constructor() {
    super(API.FIDELITY);
  }

  /** Returns one record per receipt, for `Coupon`. */
  getCouponList() {
    return this.get<readonly SentCoupon[]>('ticket');
  }

  /** Returns the numbers of the stores that issue digital receipts. */
  async getReceiptableStores() {
    const address = `${API.STORE}/stores/by-tickets-avaliable`;
    const numbers = await this.get<readonly (number | string)[]>(address, null, { useRawUrl: true });
    return numbers.map(Number);
  }
}
