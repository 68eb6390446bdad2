import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { requireList } from '@/core/http/requireValue';

export interface SentCoupon {
  readonly store?: { readonly id?: string | number };
}

export class TaxCouponService extends BaseService {
  constructor() {
    super(API.FIDELITY);
  }

  /** Returns one record per receipt, for `Coupon`. */
  async getCouponList() {
    return requireList(await this.get<readonly SentCoupon[] | null>('ticket'), 'receipts');
  }

  /** Returns the numbers of the stores that issue digital receipts. */
  async getReceiptableStores() {
    const address = `${API.STORE}/stores/by-tickets-avaliable`;
    const numbers = await this.get<readonly (number | string)[] | null>(address, null, { useRawUrl: true });
    return requireList(numbers, 'stores').map(Number);
  }
}
