/*
 * Registers the guided purchase slice with its reducer and saga. The same key links the reducer to
 * the four fields that are kept in storage.
 */
import { type Hub, runAll } from '@/core/hub';

import { GuidedPurchaseCommonReducer } from './GuidedPurchaseCommonReducer';
import { guidedPurchaseCommonSaga } from './guidedPurchaseCommonSaga';

export const guidedPurchase: Hub = {
  reducers: { guidedPurchase: GuidedPurchaseCommonReducer },
  persisted: ['guidedPurchase'],
  persistedFields: {
    guidedPurchase: ['categories', 'lastRequestDate', 'availableActivationCount', 'massiveActivationLastRequestDate'],
  },
  runSagas: runAll(() => [guidedPurchaseCommonSaga]),
};
