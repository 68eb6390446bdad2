import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { BRAND } from '@/environments/brand';

interface SellerQuote {
  readonly zipCode: string;
  readonly sellerId: string | number;
  readonly products: readonly { readonly id: string | number; readonly quantity: number }[];
}

/** Requests for the freight of marketplace sellers. */
export class MarketplaceDeliveryService extends BaseService {
  constructor() {
    super(API.APP_ORIGIN);
  }

  /** Rejects with "quote.no.delivery.options" if the seller doesn't deliver there. */
  getDeliveryOptions3P({ zipCode, ...quote }: SellerQuote) {
    return this.post<{ readonly content?: unknown }>(
      `marketplace/delivery/v1/${BRAND}/shipping/quote/${zipCode}`,
      quote,
    );
  }
}
