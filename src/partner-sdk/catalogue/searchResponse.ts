import { isStandalone } from '../config/environments';
import type { PrizeStamp } from '../providers/prizeRecord';
import { apiClient } from '../services/clients';
import { pruneNulls } from '../utils/pruneNulls';

export interface CatalogueRefinement {
  readonly label: string;
  /** Query string to append to "search". Includes the filters already selected. */
  readonly link: string;
  readonly partnerImgUrl?: string;
}

export interface Dimension {
  readonly dimensionName: string;
  readonly displayName: string;
  readonly multiSelect?: boolean;
  readonly refinements: readonly CatalogueRefinement[];
}

/** A prize in a search response. */
export interface ListedPrize extends PrizeStamp {
  readonly repositoryId: string;
  readonly displayName: string;
  readonly brand?: string;
  readonly category?: string;
  readonly availabilityStatus?: boolean;
  readonly minActivePrice?: number | string | null;
  readonly maxActivePrice?: number | string | null;
  readonly primaryMediumImageURL?: string;
  readonly childSkus?: readonly {
    readonly repositoryId?: string;
    readonly displayName?: string;
    readonly listPrice?: number | string | null;
    readonly salePrice?: number | string | null;
  }[];
}

export interface SearchResponse {
  readonly Products?: readonly ListedPrize[];
  readonly Navigations?: readonly Dimension[];
  readonly Breadcrumbs?: {
    readonly refinementCrumbs?: readonly { readonly label: string; readonly removeActionLink: string }[];
  };
  readonly lastRecNum?: number;
  readonly totalNumRecs?: number;
  readonly firstRecNum?: number;
  readonly recsPerPage?: number;
}

export async function fetchCatalogue(query: string): Promise<SearchResponse> {
  const { data } = await apiClient.get<SearchResponse | undefined>(query);
  if (!data) throw new Error('the catalogue returned no data');
  const { Navigations = [], ...response } = pruneNulls(data);
  // Filters without choices have an empty list or none.
  return { ...response, Navigations: Navigations.filter(({ refinements }) => refinements?.length) };
}

export const dimensionOf = (response: SearchResponse, name: string) =>
  response.Navigations?.find(({ dimensionName }) => dimensionName === name);

/** Normalises a search term the way the catalogue's index does. */
export const normalizeSearchTerm = (term: string) =>
  term
    .trim()
    .replace(/[!|?,.]/g, '')
    .replaceAll('&', 'e')
    .replaceAll('$', 's')
    .normalize('NFD')
    .replace(/[\u0300-\u036F]/g, '')
    .replaceAll('_', '-')
    .replaceAll('--', '-')
    .replace(/[()]/g, '')
    .toLowerCase();

/** Returns the query for a search term; all prizes for an empty one. */
export const queryForTerm = (term: string) =>
  term ? `search?searchExpression=${encodeURIComponent(normalizeSearchTerm(term))}` : 'search';

interface Page {
  readonly offset: number;
  readonly limit: number;
  readonly orderBy?: string | undefined;
  readonly term?: string | undefined;
  /** Code of the host, such as "RU". */
  readonly partner: string;
}

/** Returns the query for one page of results. */
export function pageQuery(url: string, { offset, limit, orderBy, term, partner }: Page) {
  const joint = url === 'search' ? '?' : url.endsWith('?') ? '' : '&';
  const query = `${url}${joint}offset=${offset}&limit=${limit}`;
  const isNamed = /[?&](Ntt|searchExpression)=/.test(url);
  const name = query.includes('N') ? 'Ntt' : 'searchExpression';
  const termParam = term && !isNamed ? `&${name}=${encodeURIComponent(normalizeSearchTerm(term))}` : '';
  // The standalone app lists the prizes of all partners.
  const catalogue = isStandalone ? '' : `&catalog=${partner}Catalog`;
  const order = orderBy ? `&orderBy=${encodeURIComponent(orderBy)}` : '';
  return `${query}${termParam}${catalogue}${order}`;
}
