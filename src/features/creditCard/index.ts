import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { type Hub, runAll } from '@/core/hub';

import { NurOfferReducer } from './offer/NurOfferReducer';
import { nurOfferSaga } from './offer/nurOfferSaga';
import { NurReducer } from './proposal/NurReducer';
import { nurSaga } from './proposal/nurSaga';

export const creditCard: Hub = {
  reducers: { nurOffer: NurOfferReducer, nur: NurReducer },
  customerKeys: [ZOVStorageEnum.NUR_OFFER, ZOVStorageEnum.DATA_NUR_FORM, ZOVStorageEnum.NUR_PROPOSAL_SENT],
  runSagas: runAll(() => [nurOfferSaga, nurSaga]),
};
