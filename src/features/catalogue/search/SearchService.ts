import settings from '#settings';
import { type SearchInteraction, ZOVSearchEnum } from '@/core/enums/ZOVSearchEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { Query } from '@/core/http/request';
import { uniqueDeviceId } from '@/platform/device/deviceInfo';

/** Product in a response of the search service. Its price comes from the e-commerce back-end. */
export interface FoundProduct {
  /** The SKU. */
  readonly id: string;
  /** URL for reporting a click; its query contains the tracking id. */
  readonly clickUrl?: string;
}

interface Bound {
  readonly value?: number | null;
}

export interface FacetValue {
  readonly id?: string | null;
  /** Replaces a missing `id`. */
  readonly unityId?: string | null;
  readonly label?: string | null;
  readonly unN?: string | null;
  readonly min?: Bound | null;
  readonly max?: Bound | null;
  /** Number of matching products. */
  readonly size: number;
  readonly selected?: boolean;
  readonly filters?: readonly FacetValue[] | null;
}

/** Filter for a search result. */
export interface Facet {
  readonly id: string;
  readonly attribute: string;
  readonly type?: string | null;
  readonly values: readonly FacetValue[];
}

export interface SearchResponse {
  readonly products?: readonly FoundProduct[];
  /** Results of a search by `w`, instead of `products`. */
  readonly results?: readonly { readonly sku: string }[] | null;
  readonly filters?: readonly Facet[] | null;
  /** Contains `next` while there are more pages. */
  readonly pagination?: { readonly next?: unknown } | null;
  readonly queries?: { readonly queryType?: string; readonly processed?: string } | null;
  readonly search_suggestions?: { readonly suggestions?: readonly string[] } | null;
  /** Number of products found. */
  readonly size?: number;
  readonly error?: unknown;
}

interface AutocompleteResponse {
  readonly queries?: readonly { readonly query: string }[];
  readonly products?: readonly FoundProduct[];
}

/** Parameters whose values aren't encoded, since they may repeat the parameter, as in "12&salesChannel=catalogmkp". */
const repeated = new Set(['salesChannel', 'filter', 'filters']);

const encodeOnce = (query: Query) =>
  Object.fromEntries(
    Object.entries(query).map(([key, value]) => [
      key,
      repeated.has(key) ? value : encodeURIComponent(String(value ?? '')),
    ]),
  );

/** Search service of a vendor, whose requests must not contain the customer's token. Status 404 means no results. */
export class SearchService extends BaseService {
  constructor() {
    super(API.SEARCH, { noEncode: true });
  }

  searchProducts(query: Query) {
    return this.fetch<SearchResponse>('search', { ...query, allowRedirect: false });
  }

  hotSites(query: Query) {
    return this.fetch<SearchResponse>('hotsites', query);
  }

  searchAllProducts({ terms: _terms, ...query }: Query) {
    return this.fetch<SearchResponse>('navigates', { ...query, fields: ZOVSearchEnum.SEARCH_ALL_PRODUCTS });
  }

  autocomplete(query: Query) {
    return this.fetch<AutocompleteResponse>('autocompletes', query);
  }

  searchProductsAdegaByCategory(query: Query) {
    return this.fetch<SearchResponse>('navigates', query);
  }

  async trackingSearchEvents({
    trackingId,
    interactionType = ZOVSearchEnum.PRODUCT_VIEW,
  }: {
    readonly trackingId: string;
    readonly interactionType?: SearchInteraction;
  }) {
    return this.noAuthenticationGet<unknown>('clicks', {
      apikey: settings.LINX_API_KEY,
      trackingId,
      deviceId: await uniqueDeviceId(),
      source: ZOVSearchEnum.SOURCE,
      interactionType,
    });
  }

  /** Searches the store's own catalogue and that of the marketplace sellers. */
  private fetch<T>(path: string, { salesChannel, ...query }: Query) {
    const channels = `${salesChannel ?? settings.STORE_ID}&salesChannel=${settings.MKP_SALES_CHANNEL}`;
    const keys = { apikey: settings.LINX_API_KEY, origin: settings.URL_ORIGIN };
    return this.noAuthenticationGet<T>(path, encodeOnce({ ...query, ...keys, salesChannel: channels }));
  }
}
