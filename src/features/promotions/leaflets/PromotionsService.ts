import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** A page of the digital leaflet. Its time stands under either pair of names. */
export interface PromotionBanner {
  readonly image: string;
  readonly url?: string | null;
  readonly accessibilityText?: string;
  readonly order?: number;
  readonly start_date?: string | null;
  readonly end_date?: string | null;
  readonly startDate?: string | null;
  readonly endDate?: string | null;
}

export class PromotionsService extends BaseService {
  constructor() {
    super(API.APP_PROMOTIONS);
  }

  /** A static file: the time in its address keeps caches from answering. */
  fetchBanners() {
    return this.noAuthenticationGet<readonly PromotionBanner[]>(`${API.APP_PROMOTIONS}?${Date.now()}`, null, {
      useRawUrl: true,
    });
  }
}
