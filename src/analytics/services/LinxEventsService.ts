/*
 * Posts product views to the search service without the user's authentication, adding the API key
 * and the app as source to the caller's data.
 */
import settings from '#settings';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { deviceInfo } from '@/platform/device/deviceInfo';

export interface ProductView {
  readonly sku: string;
  readonly pid: string | number;
  readonly user: { readonly id: string | null | undefined };
  readonly deviceId: string;
}

/** Browsers set the origin themselves and reject any other. */
const origin = deviceInfo.os === 'web' ? {} : { origin: settings.URL_ORIGIN };
/**
 * Built once when the module loads and shared by all requests. Entries from `getOriginHeader` win
 * over an equal key.
 */
const headers = { ...origin, ...BaseService.getOriginHeader() };

/** Reports viewed products to the search service. */
export class LinxEventsService extends BaseService {
  constructor() {
    super(API.LINX_EVENTS);
  }

  viewProductEvent(view: ProductView) {
    const body = { apiKey: settings.LINX_API_KEY, source: 'mobile-app', ...view };
    return this.noAuthenticationPost('events/views/product', body, { headers });
  }
}
