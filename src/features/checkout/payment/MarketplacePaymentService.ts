/*
 * Sends the inherited payment requests with the marketplace headers unless a subclass passes its
 * own settings, and fetches the Pix code from a v2 checkout path while keeping the parent's
 * response type.
 */
import { EcomBaseService } from '@/core/http/EcomBaseService';
import type { RequestSettings } from '@/core/http/request';

import type { InstallmentOption } from './amounts/installments';
import { LegacyPaymentService } from './LegacyPaymentService';

export class MarketplacePaymentService<
  Installments = readonly InstallmentOption[],
> extends LegacyPaymentService<Installments> {
  constructor(settings: RequestSettings = { headers: EcomBaseService.getMarketPlaceHeader() }) {
    super(settings);
  }

  override fetchPixQrCode(basketGroupId: string | number) {
    return this.get<Awaited<ReturnType<LegacyPaymentService['fetchPixQrCode']>>>(`v2/checkout/qrcode/${basketGroupId}`);
  }
}
