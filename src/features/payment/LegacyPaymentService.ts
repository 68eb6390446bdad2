import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** The payment of the department stores. */
export class LegacyPaymentService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  /** The cart, and whether it can be paid. */
  getCheckout(basketGroupId: string | number) {
    return this.get<object | null>(`v2/baskets/${basketGroupId}/validate/checkout`);
  }
}
