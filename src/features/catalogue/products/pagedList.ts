import type { Action } from 'redux';
import { call, put, type SagaGenerator, throttle } from 'typed-redux-saga';

import type { Query } from '@/core/http/request';
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import type { FilterSection } from '@/core/models/FilterSection';
import { guarded, cancelWhen } from '@/core/saga';
import { type RootState, select } from '@/core/state';

import { appendProducts } from './appendProducts';
import { type ListResponse, loadListPage, type PageRequest } from './loadListPage';

const THROTTLE_MS = 2000;

export interface LoadedPage {
  readonly products: readonly CategoryProduct[];
  readonly filters: readonly FilterSection[];
}

/** A shop's product list with pages. `types` and `fields` name its actions and the fields of its slice. */
interface PagedList<State, Load extends Action> {
  readonly types: Readonly<Record<'load' | 'loaded' | 'failed' | 'complete' | 'clean', string>>;
  readonly fields: Readonly<Record<'products' | 'lastPage' | 'isFetching' | 'isComplete', keyof State & string>>;
  readonly requestOf: (load: Load) => PageRequest;
  readonly pageOf: (loaded: Action) => LoadedPage;
  /**
   * Whether only one shop has this list, so that the products of the last visit can stay until the first page has
   * loaded.
   */
  readonly isOfOneStore?: boolean;
}

interface PagedListOptions<State, Load extends Action> extends PagedList<State, Load> {
  readonly selectList: (state: RootState) => State;
  /** Whether the current shop has this list. */
  readonly selectIsOffered?: (state: RootState) => boolean;
  readonly fetchList: (query: Query) => SagaGenerator<ListResponse | null>;
  readonly loaded: (page: LoadedPage) => Action;
  readonly failed: (error: unknown) => Action;
  readonly complete: () => Action;
}

/**
 * Creates the reducer. The slice holds the loaded products, their filters, and the last page, counted from 0 (-1 before
 * the first).
 */
export function pagedListReducer<State extends object, Load extends Action>(list: PagedList<State, Load>) {
  const { types, fields, requestOf, pageOf, isOfOneStore = false } = list;
  const nothing = { [fields.lastPage]: -1, [fields.isComplete]: false };
  const initial = { [fields.products]: [], filters: [], ...nothing, [fields.isFetching]: false } as State;

  return function reducePagedList(state = initial, action: Action): State {
    switch (action.type) {
      case types.load: {
        const isFirstPage = (requestOf(action as Load).lastPage ?? -1) < 0;
        return { ...state, ...(isFirstPage && (isOfOneStore ? nothing : initial)), [fields.isFetching]: true };
      }
      case types.loaded: {
        const { products, filters } = pageOf(action);
        const lastPage = state[fields.lastPage] as number;
        const before = lastPage < 0 ? [] : (state[fields.products] as readonly CategoryProduct[]);
        return {
          ...state,
          [fields.products]: appendProducts(before, products),
          filters,
          [fields.lastPage]: lastPage + 1,
          [fields.isFetching]: false,
        };
      }
      case types.failed:
        return { ...state, [fields.isFetching]: false };
      case types.complete:
        return { ...state, [fields.isComplete]: true };
      case types.clean:
        return initial;
      default:
        return state;
    }
  };
}

export function pagedListSaga<State extends object, Load extends Action>(list: PagedListOptions<State, Load>) {
  const {
    types,
    fields,
    requestOf,
    selectList,
    selectIsOffered = () => true,
    fetchList,
    loaded,
    failed,
    complete,
  } = list;
  function* loadPage(action: Load) {
    const { isLast, ...page } = yield* loadListPage(requestOf(action), fetchList);
    yield* put(loaded(page));
    if (isLast) yield* put(complete());
  }
  /** Loads the next page, or cancels it if the list is restarted meanwhile. */
  function* loadNextPage(action: Load) {
    // The list was cleaned while this action was throttled.
    if (!(yield* select(selectList))[fields.isFetching]) return;
    if (!(yield* select(selectIsOffered))) {
      yield* put(failed(null));
      return;
    }
    yield* call(cancelWhen(loadPage, [types.load, types.clean]), action);
  }
  return function* watchPagedList() {
    yield* throttle(THROTTLE_MS, types.load, guarded(loadNextPage as (action: Action) => Generator, failed));
  };
}
