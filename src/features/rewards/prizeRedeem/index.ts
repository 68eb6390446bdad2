/*
 * Registers the redeem reducer under `prizeRedeem`, its key in RootState, together with the saga.
 */
import { type Hub, runAll } from '@/core/hub';

import { PrizeRedeemReducer } from './PrizeRedeemReducer';
import { prizeRedeemSaga } from './prizeRedeemSaga';

export const prizeRedeem: Hub = {
  reducers: { prizeRedeem: PrizeRedeemReducer },
  runSagas: runAll(() => [prizeRedeemSaga]),
};
