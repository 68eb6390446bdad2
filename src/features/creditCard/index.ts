/*
 * Registers the state and the sagas of the credit card with the app: its offer, the proposal and
 * open banking. The key `nurOffer` has to match the one that its reducer adds to `RootState`.
 * `customerKeys` names stored entries that belong to a customer, such as the proposal's form.
 */
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { type Hub, runAll } from '@/core/hub';

import { NurOfferReducer } from './offer/NurOfferReducer';
import { nurOfferSaga } from './offer/nurOfferSaga';
import { myCardSaga, statementSaga } from './openBanking/cardSagas';
import { loginSaga } from './openBanking/loginSaga';
import { loginReducer, myCardReducer, statementReducer } from './openBanking/reducers';
import { NurReducer } from './proposal/NurReducer';
import { nurSaga } from './proposal/nurSaga';

export const creditCard: Hub = {
  reducers: {
    nurOffer: NurOfferReducer,
    nur: NurReducer,
    openBankingLogin: loginReducer,
    openBankingMyCard: myCardReducer,
    openBankingStatement: statementReducer,
  },
  customerKeys: [ZOVStorageEnum.NUR_OFFER, ZOVStorageEnum.DATA_NUR_FORM, ZOVStorageEnum.NUR_BANK_SIGN_IN],
  runSagas: runAll(() => [nurOfferSaga, nurSaga, loginSaga, myCardSaga, statementSaga]),
};
