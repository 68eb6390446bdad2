/*
 * Registers the saved cards' reducer and saga with the app's store.
 */
import { type Hub, runAll } from '@/core/hub';

import { MyCardsReducer } from './MyCardsReducer';
import { mycardsSaga } from './mycardsSaga';

export const scanMyCards: Hub = {
  reducers: { scanMyCards: MyCardsReducer },
  runSagas: runAll(() => [mycardsSaga]),
};
