import { type Hub, runAll } from '@/core/hub';

import { CartReducer } from './CartReducer';

export const scanCart: Hub = {
  reducers: { scanCart: CartReducer },
  runSagas: runAll(() => []),
};
