/*
 * Connects the redux actions of the card proposal to the requests and handlers behind them. Every
 * option list goes the same way: a service call, a check that values arrived, conversion to select
 * items, then a success action. Lists share one service instance, while address lookup, prefilling
 * and hidden banners are handled by generators from neighbouring modules. Nothing is loaded until
 * nurSaga runs and a matching action is dispatched.
 */
import type { Action } from 'redux';
import { call, put, takeLatest } from 'typed-redux-saga';

import { requireValue } from '@/core/http/requireValue';
import { SelectItemModel } from '@/core/models/SelectItemModel';
import { guarded } from '@/core/saga';

import { NurService } from '../offer/NurService';
import {
  FETCH_ADDRESS,
  FETCH_DOMAIN_MARITAL,
  FETCH_DOMAIN_NATIONALITIES,
  FETCH_DOMAIN_NATURE_OCCUPATION,
  FETCH_DOMAIN_OCCUPATION,
  FETCH_DOMAIN_STATES,
  FETCH_DUE_DAYS,
  FETCH_HIDE_BANNERS,
  fetchDomainMaritalFailure,
  fetchDomainMaritalSuccess,
  fetchDomainNationalityFailure,
  fetchDomainNationalitySuccess,
  fetchDomainOccupationFailed,
  fetchDomainOccupationNatureFailed,
  fetchDomainOccupationNatureSuccess,
  fetchDomainOccupationSuccess,
  fetchDomainStatesFailure,
  fetchDomainStatesSuccess,
  type fetchDueDays,
  fetchDueDaysFailure,
  fetchDueDaysSuccess,
  FILLED_FORM,
  SET_HIDE_BANNERS,
} from './actions';
import { handleFetchAddress } from './addressLookup';
import { handleFetchHideBanners, handleSetHideBanners } from './hiddenBanners';
import { handleFilledForm } from './prefillForms';

const service = new NurService();

/**
 * The key is only the position in the list: [5, 10] becomes key "0" with value "5" and key "1"
 * with value "10". A saved choice therefore has to be matched by its value, as the same key may
 * mean another option in a different list.
 */
function toItems(values: readonly (string | number)[]) {
  // Each list belongs to a required field.
  if (values.length === 0) throw new Error('there is nothing to choose from');
  return values.map((value, key) => new SelectItemModel({ key: String(key), value: String(value) }));
}

/**
 * Builds the handler for one list. A missing or empty list throws before the success action is
 * put, so a reducer never receives an empty success from here.
 */
const fetchDomain = (
  fetch: () => Promise<readonly string[] | null | undefined>,
  succeeded: (items: readonly SelectItemModel[]) => Action,
  failed: () => Action,
) =>
  guarded(function* handleFetchDomain() {
    yield* put(succeeded(toItems(requireValue(yield* call(fetch), 'content'))));
  }, failed);

function* handleFetchDueDays({ payload: { variant, creditBrand } }: ReturnType<typeof fetchDueDays>) {
  // The pair keeps "this" bound to the service while the saga calls the method.
  const answer = yield* call([service, service.getDueDays], variant, creditBrand);
  yield* put(fetchDueDaysSuccess(toItems(requireValue(answer?.dueDays, 'dueDays'))));
}

export function* nurSaga() {
  // With takeLatest a repeated action cancels the saga still running for that action type. Each
  // type has its own watcher, so different lists load side by side.
  yield* takeLatest(
    FETCH_DOMAIN_NATIONALITIES,
    fetchDomain(() => service.getNationalities(), fetchDomainNationalitySuccess, fetchDomainNationalityFailure),
  );
  yield* takeLatest(
    FETCH_DOMAIN_STATES,
    fetchDomain(() => service.getStates(), fetchDomainStatesSuccess, fetchDomainStatesFailure),
  );
  yield* takeLatest(
    FETCH_DOMAIN_MARITAL,
    fetchDomain(() => service.getMaritalStatus(), fetchDomainMaritalSuccess, fetchDomainMaritalFailure),
  );
  yield* takeLatest(
    FETCH_DOMAIN_NATURE_OCCUPATION,
    fetchDomain(
      () => service.getOccupationNature(),
      fetchDomainOccupationNatureSuccess,
      fetchDomainOccupationNatureFailed,
    ),
  );
  yield* takeLatest(
    FETCH_DOMAIN_OCCUPATION,
    fetchDomain(() => service.getOccupation(), fetchDomainOccupationSuccess, fetchDomainOccupationFailed),
  );
  // When the customer switches cards quickly, only the due days of the last requested card reach
  // the store.
  yield* takeLatest(FETCH_DUE_DAYS, guarded(handleFetchDueDays, fetchDueDaysFailure));
  yield* takeLatest(FETCH_ADDRESS, guarded(handleFetchAddress));
  yield* takeLatest(FILLED_FORM, guarded(handleFilledForm));
  yield* takeLatest(FETCH_HIDE_BANNERS, guarded(handleFetchHideBanners));
  yield* takeLatest(SET_HIDE_BANNERS, guarded(handleSetHideBanners));
}
