/*
 * Posts a sponsored-products query, made of a catalogue part and an ad-server part, to the
 * `APP_ORIGIN` API.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

interface SponsoredQuery {
  readonly catalog: {
    readonly brand: string;
    readonly department: string;
    readonly isRuvix: boolean | undefined;
    readonly storeId: string | number | undefined;
    readonly sellType: null;
  };
  readonly adServer: {
    readonly adSpaceId: string;
    readonly sourcePageNumber: number;
    /** Search term. */
    readonly keyOrigin: string;
    readonly offers: readonly unknown[];
  };
}

export class SponsoredProductsService extends BaseService {
  constructor() {
    super(API.APP_ORIGIN);
  }

  /** `code` is 200 if there are any products. */
  getSponsoredProducts(body: SponsoredQuery) {
    // `content` is typed as unknown, so the caller has to check `code` and read the products out
    // of it itself.
    return this.post<{ readonly code?: number; readonly content?: unknown }>('sponsored-products', body);
  }
}
