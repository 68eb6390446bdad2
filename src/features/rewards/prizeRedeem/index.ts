import { type Hub, runAll } from '@/core/hub';

import { PENDING_REDEEMS } from './pendingRedeems';
import { PrizeRedeemReducer } from './PrizeRedeemReducer';
import { prizeRedeemSaga } from './prizeRedeemSaga';

export const prizeRedeem: Hub = {
  reducers: { prizeRedeem: PrizeRedeemReducer },
  runSagas: runAll(() => [prizeRedeemSaga]),
  customerKeys: [PENDING_REDEEMS],
};
