import { type Hub, runAll } from '@/core/hub';

import { SENT_REDEEM } from './sentRedeem';
import { WalletReducer } from './WalletReducer';
import { walletSaga } from './walletSaga';

export const wallet: Hub = {
  reducers: { wallet: WalletReducer },
  runSagas: runAll(() => [walletSaga]),
  customerKeys: [SENT_REDEEM],
};
