import type { SagaGenerator } from 'typed-redux-saga';

import settings from '#settings';
import type { Query } from '@/core/http/request';
import { readProducts } from '@/core/models/readProducts';
import { select } from '@/core/state';
import type { CategoryPageContent } from '@/features/catalogue/categories/CategoriesService';
import { queryStringToJSON } from '@/utils/queryStringToJSON';

import { selectPriceQuery } from './selectors';

export interface ListResponse {
  readonly content?: CategoryPageContent | null;
}

export interface PageRequest {
  /** Its query filters the list. */
  readonly url: string | null | undefined;
  /** Last loaded page, counted from 0; empty to load the first page. */
  readonly lastPage: number | null | undefined;
  readonly quantity: number | null | undefined;
  /** A value of `listOrders`. */
  readonly sort: string | null | undefined;
}

const PAGE_SIZE = 15;

/** Loads the next page of a shop-wide list from the e-commerce back-end. */
export function* loadListPage(
  { url, lastPage, quantity, sort }: PageRequest,
  fetchList: (query: Query) => SagaGenerator<ListResponse | null>,
) {
  const { storeId = settings.STORE_ID, isRuvix } = yield* select(selectPriceQuery);
  const page = (lastPage ?? -1) + 1;
  const answer = yield* fetchList({
    ...(url?.includes('?') && queryStringToJSON(url)),
    storeId,
    isRuvix,
    p: page,
    qt: quantity || PAGE_SIZE,
    ...(sort && { s: sort }),
  });
  const content = answer?.content;
  if (!content) throw new Error('the list has no content');
  return {
    products: readProducts(content.products),
    filters: content.sideBarMenu?.navList ?? [],
    isLast: page >= (content.totalPages ?? 0) - 1,
  };
}
