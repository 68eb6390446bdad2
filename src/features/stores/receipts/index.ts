/*
 * Joins the receipts' reducer, kept under `taxCoupon` in the state, with their saga.
 */
import { type Hub, runAll } from '@/core/hub';

import { TaxCouponReducer } from './TaxCouponReducer';
import { taxCouponSaga } from './taxCouponSaga';

export const taxCoupon: Hub = { reducers: { taxCoupon: TaxCouponReducer }, runSagas: runAll(() => [taxCouponSaga]) };
