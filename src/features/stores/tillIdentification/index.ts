/*
 * Bundles the reducers and sagas of the till identification into one hub. The reducer keys have to
 * match the slice names declared in RootState, since selectors read the slices by those names.
 */
import { type Hub, runAll } from '@/core/hub';

import { MobilePaymentInformationReducer } from './MobilePaymentInformationReducer';
import { mobilePaymentInformationSaga } from './mobilePaymentInformationSaga';
import { MobilePaymentReducer } from './MobilePaymentReducer';
import { mobilePaymentSaga } from './mobilePaymentSaga';
import { noticeSaga } from './noticeSaga';

export const mobilePayment: Hub = {
  reducers: { mobilePayment: MobilePaymentReducer, mobilePaymentInformation: MobilePaymentInformationReducer },
  runSagas: runAll(() => [mobilePaymentSaga, mobilePaymentInformationSaga, noticeSaga]),
};
