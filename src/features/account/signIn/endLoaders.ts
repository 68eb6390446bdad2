import { put } from 'typed-redux-saga';

import { select } from '@/core/state';

import { saveUserSerasaSuccess } from '../signUp/actions';
import { setInLoading, setIsSocialLoginLoading } from './actions';

/** Ends the loading states of a sign-in, and of the registration that may have preceded it. */
export function* endLoaders() {
  yield* put(setInLoading(false));
  yield* put(setIsSocialLoginLoading(false));
  if (yield* select(({ signUp }) => signUp.saveUserSerasaLoading)) yield* put(saveUserSerasaSuccess());
}
