import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

export class TaxCouponService extends BaseService {
  constructor() {
    super(API.FIDELITY);
  }

  /** The numbers of the stores that issue digital receipts. */
  getReceiptableStores() {
    return this.get<readonly number[]>(`${API.STORE}/stores/by-tickets-avaliable`, null, { useRawUrl: true });
  }
}
