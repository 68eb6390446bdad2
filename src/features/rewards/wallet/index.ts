/*
 * Bundles the wallet's reducer and saga into one hub.
 */
import { type Hub, runAll } from '@/core/hub';

import { WalletReducer } from './WalletReducer';
import { walletSaga } from './walletSaga';

export const wallet: Hub = {
  reducers: { wallet: WalletReducer },
  runSagas: runAll(() => [walletSaga]),
};
