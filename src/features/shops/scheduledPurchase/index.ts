/*
 * Joins the reducers and sagas of scheduled purchases into one Hub for the app. The reducer keys
 * are the names under which the state is read, so they must match the RootState declarations.
 */
import { type Hub, runAll } from '@/core/hub';

import { createFormReducer } from './createFormReducer';
import { createFormSaga } from './createFormSaga';
import { customerReducer } from './customerReducer';
import { customerSaga } from './customerSaga';
import { searchProductReducer } from './searchProductReducer';
import { searchProductSaga } from './searchProductSaga';

export const scheduledPurchase: Hub = {
  reducers: {
    createForm: createFormReducer,
    scheduledPurchaseSearch: searchProductReducer,
    scheduledPurchaseCustomer: customerReducer,
  },
  runSagas: runAll(() => [createFormSaga, searchProductSaga, customerSaga]),
};
