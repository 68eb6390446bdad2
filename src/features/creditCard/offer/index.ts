/*
 * Bundles the offer's reducer, its saga and the storage keys tied to the customer into one hub.
 */
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { type Hub, runAll } from '@/core/hub';

import { NurOfferReducer } from './NurOfferReducer';
import { nurOfferSaga } from './nurOfferSaga';

export const nurOffer: Hub = {
  reducers: { nurOffer: NurOfferReducer },
  customerKeys: [ZOVStorageEnum.NUR_OFFER, ZOVStorageEnum.DATA_NUR_FORM],
  runSagas: runAll(() => [nurOfferSaga]),
};
