import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

/** Page of the digital leaflet. Its validity may come in either pair of date fields. */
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

  /** The timestamp in the query keeps caches from answering with an old file. */
  fetchBanners() {
    return this.noAuthenticationGet<readonly PromotionBanner[]>(`${API.APP_PROMOTIONS}?${Date.now()}`, null, {
      useRawUrl: true,
    });
  }
}
