/*
 * Registers the cancellation reducer under its state key and hands its saga to the app's hub.
 */
import { type Hub, runAll } from '@/core/hub';

import { PrizeCancelationReducer } from './PrizeCancelationReducer';
import { prizeCancelationSaga } from './prizeCancelationSaga';

export const prizeCancelation: Hub = {
  reducers: { prizeCancelation: PrizeCancelationReducer },
  runSagas: runAll(() => [prizeCancelationSaga]),
};
