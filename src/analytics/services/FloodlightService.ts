import settings from '#settings';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** Purchase in the pixel's format: lists are comma-separated, with encoded entries. */
export interface PixelPurchase {
  readonly value: number;
  readonly transactionId: string;
  readonly productsId: string;
  readonly productsQuantity: string;
  readonly productsPrice: string;
  readonly productsName: string;
  readonly basketValue: number;
  readonly basketQuantity: number;
}

export class FloodlightService extends BaseService {
  constructor() {
    super(API.FLOODLIGHT);
  }

  /** The ad server replaces the two placeholders itself. */
  purchasePixel(purchase: PixelPurchase, advertisingId: string) {
    const order = encodeURIComponent(purchase.transactionId);
    const fields = {
      src: settings.FLOODLIGHT_ID,
      type: 'consu0',
      cat: settings.FLOODLIGHT_CAT,
      qty: 1,
      value: purchase.value,
      transaction_id: order,
      u1: purchase.productsId,
      u2: purchase.productsQuantity,
      u3: purchase.productsPrice,
      u5: purchase.productsName,
      u6: purchase.basketValue,
      u7: purchase.basketQuantity,
      dc_lat: 0,
      dc_rdid: encodeURIComponent(advertisingId),
      tag_for_child_directed_treatment: 0,
      tfua: '',
      npa: '',
      gdpr: '${GDPR}',
      gdpr_consent: '${GDPR_CONSENT_755}',
      ord: order,
    };
    const text = Object.entries(fields).map(([key, value]) => `${key}=${value}`);
    // Uses `fetch` directly: the headers of HttpClient identify the device, and would need CORS in a browser.
    return fetch(this.mountUrl(`ddm/activity/${text.join(';')}`), { mode: 'no-cors' });
  }
}
