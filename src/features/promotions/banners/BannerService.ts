/*
 * Describes the two shapes in which banners arrive and offers one request for each source. Banner
 * is a flat record; CatalogBanner nests its picture and press target under image.buyOnline. The
 * methods return the response as it comes, with optional wrappers such as results or content, so
 * callers have to allow for a missing list.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { Query } from '@/core/http/request';

/** Banner in responses of the loyalty back-end and in the settings file. */
export interface Banner {
  readonly id: string;
  readonly image: string;
  readonly url?: string | null;
  readonly description?: string;
  readonly accessibilityText?: string;
  readonly type?: string | null;
  readonly order?: number;
  readonly start_date?: string;
  readonly end_date?: string;
  readonly isExternalRedirect?: boolean;
  readonly isInternalNavigation?: boolean;
  readonly isNurJourney?: boolean;
}

/** Banner in the shop's catalogue. */
export interface CatalogBanner {
  readonly name?: string;
  readonly accessibilityText?: string;
  readonly image?: {
    readonly buyOnline?: {
      /** Address of the picture. */
      readonly url?: string;
      /** Target of a press. */
      readonly link?: string;
      readonly target?: string;
      readonly type?: string;
      readonly value?: string;
      readonly isExternalRedirect?: boolean;
      readonly isNurJourney?: boolean;
      readonly isInternalNavigation?: boolean;
    } | null;
    readonly mobile?: unknown;
  } | null;
}

export type BannerKind = 'home' | 'events' | 'events-ecom' | 'spotlight' | 'modal-alert';

interface CatalogGroup {
  readonly groupId: string;
  readonly storeId: number | string;
}

export class BannerService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  /**
   * The raw URL keeps this request off the e-commerce base path. Null coordinates add no query,
   * while empty ones are still sent, as 'home?latitude=&longitude='.
   */
  getApiCoreBanners(kind: BannerKind, coordinates?: Query | null) {
    return this.get<readonly Banner[]>(`${API.BANNER}/${kind}`, coordinates, { useRawUrl: true });
  }

  /**
   * The list sits under results here, but under content in the two requests below.
   */
  getCatalogBanners({ groupId, storeId }: CatalogGroup) {
    return this.get<{ readonly results?: readonly CatalogBanner[] }>(`catalog-banner/${groupId}/?storeId=${storeId}`);
  }

  /**
   * Hands the store over as a query object instead of writing it into the path.
   */
  getBanners(storeId: number | string) {
    return this.get<{ readonly content?: readonly CatalogBanner[] }>('banner/home-app/carousel-home', { storeId });
  }

  getAdegaBanners(page: string, slot: string, storeId: number | string) {
    return this.get<{ readonly content?: readonly CatalogBanner[] }>(
      `v2/products/banner/adega/${page}/${slot}?storeId=${storeId}`,
    );
  }
}
