import { useDispatch, useSelector } from 'react-redux';
import type { Action, Dispatch } from 'redux';
import { select as anySelect } from 'typed-redux-saga';

/**
 * The store's state. Each reducer's file adds its slice: `declare module '@/core/state' { interface RootState { user:
 * UserState } }`
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by the slices
export interface RootState {}

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch<Action>>();

/** Typed `select` for sagas: `const user = yield* select(selectUser)`. */
export const select = <T, A extends unknown[]>(selector: (state: RootState, ...args: A) => T, ...args: A) =>
  anySelect(selector, ...args);
