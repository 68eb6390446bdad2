/*
 * Bundles the leaflet's reducer and saga into one hub, under the state key `promotions`.
 */
import { type Hub, runAll } from '@/core/hub';

import { PromotionsReducer } from './PromotionsReducer';
import { promotionsSaga } from './promotionsSaga';

export const promotions: Hub = {
  reducers: { promotions: PromotionsReducer },
  runSagas: runAll(() => [promotionsSaga]),
};
