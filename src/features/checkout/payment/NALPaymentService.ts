import { EcomBaseService } from '@/core/http/EcomBaseService';

import type { BasketInstallments } from './amounts/installments';
import { MarketplacePaymentService } from './MarketplacePaymentService';

/** Payment requests of the grocery store. */
export class NALPaymentService extends MarketplacePaymentService<{ readonly baskets: readonly BasketInstallments[] }> {
  constructor() {
    super({ headers: EcomBaseService.getNalHeader() });
  }

  /** Returns the installments by basket. `pairPaymentAmount` is what the other payment covers. */
  override getInstallmentOptions(
    basketGroupId: string | number,
    paymentId: string | number,
    pairPaymentAmount?: number,
    isFoodCard = false,
  ) {
    return this.get<{ readonly content: { readonly baskets: readonly BasketInstallments[] } }>(
      `v2/checkout/installmentOptions/${basketGroupId}/${paymentId}`,
      { pairPaymentAmount, isFoodCard },
    );
  }
}
