/*
 * Runs the requests of the preferences slice. Loading turns the back-end's answer into a
 * `CheckoutPreferences` for the reducer, and also notes on the phone that the settings were seen.
 * Saving collects the changed answers from the state, sends them and reports the outcome by an
 * action and a toast.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { CheckoutPreferences } from '@/core/models/CheckoutPreferences';
import { FIDELITY_STACK, popToRoot } from '@/core/navigation/fidelityStack';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';
import { BRAND } from '@/environments/brand';
import { selectUser } from '@/features/account/customer/selectors';

import {
  GET_PREFERENCES,
  type getUserPreferences,
  getUserPreferencesFailed,
  getUserPreferencesSuccess,
  SAVE_PREFERENCES,
  saveUserPreferencesFailed,
  saveUserPreferencesSuccess,
} from './actions';
import { CheckoutPreferencesService } from './CheckoutPreferencesService';
import { isChanged } from './questions';
import { selectPreferences } from './selectors';

const SAVED = 1;

const service = new CheckoutPreferencesService();

/**
 * Has no error handling of its own: a failed request ends in `getUserPreferencesFailed`, which
 * `guarded` receives below.
 */
function* handleGetPreferences({ payload: cpf }: ReturnType<typeof getUserPreferences>) {
  const answer = yield* call(() => service.getPreferences(cpf));
  yield* put(getUserPreferencesSuccess(new CheckoutPreferences(answer)));
}

/** Remembers that the customer has seen the settings. */
function* markPreferencesSeen() {
  yield* call(() => StorageService.setString(ZOVStorageEnum.PREFERENCES, 'preferences'));
}

function* handleSavePreferences() {
  const { data, questions } = yield* select(selectPreferences);
  const user = yield* select(selectUser);
  // Questions with their saved answer are left out. If just the mobile question went from 2 to 1,
  // `changes` holds that one, and `recargaCelular: 1` is the one answer written over the defaults
  // below.
  const changes = questions.filter((question) => isChanged(question, data));
  const answer = yield* call(() =>
    service.updatePreferences(
      Object.assign(
        CheckoutPreferences.nonUpdatingPreferences(),
        Object.fromEntries(changes.map(({ fieldName, selectedOption }) => [fieldName, selectedOption])),
        { documento: user?.cpf ?? '', emailCliente: user?.email ?? '', siglaBandeira: BRAND },
      ),
    ),
  );
  // A missing answer or code becomes NaN, which also counts as not saved. The code may come as a
  // text, so "1" passes.
  if (Number(answer?.codigoResposta) !== SAVED) {
    yield* put(saveUserPreferencesFailed());
    ToastrService.show('fidelity:preferences:feedback:error');
    return;
  }
  yield* put(saveUserPreferencesSuccess());
  // Doesn't navigate if the customer has opened another screen meanwhile.
  if (getCurrentRoute()?.name === FIDELITY_STACK.SCREEN.PREFERENCES) yield* call(popToRoot);
  ToastrService.show('fidelity:preferences:feedback:success');
}

/**
 * For saves that throw, such as a lost connection. The returned action ends the saving state, and
 * the answers stay for a retry.
 */
function handleSaveFailed() {
  ToastrService.show('error:connection');
  return saveUserPreferencesFailed();
}

export function* preferencesSaga() {
  // A newer load cancels the one still running, so a late answer for an earlier CPF can't replace
  // the current one.
  yield* takeLatest(GET_PREFERENCES, guarded(handleGetPreferences, getUserPreferencesFailed));
  yield* takeLatest(GET_PREFERENCES, guarded(markPreferencesSeen));
  // `takeLeading` ignores further presses until the running save has ended; `takeLatest` would
  // send a second update.
  yield* takeLeading(SAVE_PREFERENCES, guarded(handleSavePreferences, handleSaveFailed));
}
