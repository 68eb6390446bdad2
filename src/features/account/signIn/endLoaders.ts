import { put } from 'typed-redux-saga';

import { select } from '@/core/state';

import { saveUserSerasaSuccess } from '../signUp/actions';
import { setInLoading, setIsSocialLoginLoading } from './actions';

/** Ends what shows that a sign-in runs, also that of the registration that it may have followed. */
export function* endLoaders() {
  yield* put(setInLoading(false));
  yield* put(setIsSocialLoginLoading(false));
  if (yield* select(({ signUp }) => signUp.saveUserSerasaLoading)) yield* put(saveUserSerasaSuccess());
}
