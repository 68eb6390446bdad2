import settings from '#settings';
import { type SearchInteraction, ZOVSearchEnum } from '@/core/enums/ZOVSearchEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { Query } from '@/core/http/request';
import { uniqueDeviceId } from '@/platform/device/deviceInfo';

/** A product as the search service knows it. Its price comes from the store. */
export interface FoundProduct {
  /** The SKU. */
  readonly id: string;
  /** Where a click is reported; its query holds the tracking id. */
  readonly clickUrl?: string;
}

interface Bound {
  readonly value?: number | null;
}

export interface FacetValue {
  readonly id?: string | null;
  /** Stands in for an absent id. */
  readonly unityId?: string | null;
  readonly label?: string | null;
  readonly unN?: string | null;
  readonly min?: Bound | null;
  readonly max?: Bound | null;
  /** How many products have it. */
  readonly size: number;
  readonly selected?: boolean;
  readonly filters?: readonly FacetValue[] | null;
}

/** What a result can be narrowed by. */
export interface Facet {
  readonly id: string;
  readonly attribute: string;
  readonly type?: string | null;
  readonly values: readonly FacetValue[];
}

export interface SearchAnswer {
  readonly products?: readonly FoundProduct[];
  /** What a search by `w` finds, in place of `products`. */
  readonly results?: readonly { readonly sku: string }[] | null;
  readonly filters?: readonly Facet[] | null;
  /** `next` is there while there are more pages. */
  readonly pagination?: { readonly next?: unknown } | null;
  readonly queries?: { readonly queryType?: string; readonly processed?: string } | null;
  readonly search_suggestions?: { readonly suggestions?: readonly string[] } | null;
  /** The number of products found. */
  readonly size?: number;
  readonly error?: unknown;
}

interface AutocompleteAnswer {
  readonly queries?: readonly { readonly query: string }[];
  readonly products?: readonly FoundProduct[];
}

/** Their values hold further parameters, as in "12&salesChannel=catalogmkp". */
const repeated = new Set(['salesChannel', 'filter', 'filters']);

const encodeOnce = (query: Query) =>
  Object.fromEntries(
    Object.entries(query).map(([key, value]) => [
      key,
      repeated.has(key) ? value : encodeURIComponent(String(value ?? '')),
    ]),
  );

/** The search of a vendor, who must not learn the customer's token. A 404 means that nothing was found. */
export class SearchService extends BaseService {
  constructor() {
    super(API.SEARCH, { noEncode: true });
  }

  searchProducts(query: Query) {
    return this.ask<SearchAnswer>('search', { ...query, allowRedirect: false });
  }

  hotSites(query: Query) {
    return this.ask<SearchAnswer>('hotsites', query);
  }

  searchAllProducts({ terms: _terms, ...query }: Query) {
    return this.ask<SearchAnswer>('navigates', { ...query, fields: ZOVSearchEnum.SEARCH_ALL_PRODUCTS });
  }

  autocomplete(query: Query) {
    return this.ask<AutocompleteAnswer>('autocompletes', query);
  }

  searchProductsAdegaByCategory(query: Query) {
    return this.ask<SearchAnswer>('navigates', query);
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

  /** Searches in the store's own catalogue and in that of the other sellers. */
  private ask<T>(path: string, { salesChannel, ...query }: Query) {
    const channels = `${salesChannel ?? settings.STORE_ID}&salesChannel=${settings.MKP_SALES_CHANNEL}`;
    const keys = { apikey: settings.LINX_API_KEY, origin: settings.URL_ORIGIN };
    return this.noAuthenticationGet<T>(path, encodeOnce({ ...query, ...keys, salesChannel: channels }));
  }
}
