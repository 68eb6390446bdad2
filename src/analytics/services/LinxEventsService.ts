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

/** A browser sets its own origin and refuses any other. */
const origin = deviceInfo.os === 'web' ? {} : { origin: settings.URL_ORIGIN };
const headers = { ...origin, ...BaseService.getOriginHeader() };

/** Tells the search service which products customers look at. */
export class LinxEventsService extends BaseService {
  constructor() {
    super(API.LINX_EVENTS);
  }

  viewProductEvent(view: ProductView) {
    const body = { apiKey: settings.LINX_API_KEY, source: 'mobile-app', ...view };
    return this.noAuthenticationPost('events/views/product', body, { headers });
  }
}
