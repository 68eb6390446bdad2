/*
 * Records a purchase and later reports it to the ratings service. The first worker gathers order,
 * payment and customer data from the state and stores it through the reducer; the second reads it
 * back, adds shop, order number and platform, and sends it as a query string. FETCH_SESSION_INFO
 * must therefore be dispatched while the cart is still full, and SEND_CONCLUDED_INFO after it,
 * once the order has a number.
 */
import { Platform } from 'react-native';
import { call, put, takeLatest } from 'typed-redux-saga';

import settings from '#settings';
import { ZOVEbitGenderTypesEnum } from '@/core/enums/ZOVEbitGenderTypesEnum';
import { ZOVEbitPlatformEnum } from '@/core/enums/ZOVEbitPlatformEnum';
import { requireValue } from '@/core/http/requireValue';
import { guarded } from '@/core/saga';
import { type RootState, select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { birthDay } from '@/utils/birthDay';

import {
  FETCH_SESSION_INFO,
  fetchEbitSessionInfoFailed,
  fetchEbitSessionInfoSuccess,
  resetEbitInfoSession,
  SEND_CONCLUDED_INFO,
  type sendEbitConcludedInfo,
  sendEbitConcludedInfoFailed,
  sendEbitConcludedInfoSuccess,
} from './actions';
import { describeOrder } from './describeOrder';
import { describePayment } from './describePayment';
import { EBitService } from './EBitService';

const service = new EBitService();
const genders: Readonly<Record<string, string | undefined>> = ZOVEbitGenderTypesEnum;
const UNKNOWN_GENDER = 'N';
const platforms: Readonly<Record<string, string | undefined>> = ZOVEbitPlatformEnum;

function describeCustomer(state: RootState) {
  const { gender, birthDate, age } = requireValue(selectUser(state), 'customer');
  // Dashes replace the slashes of the date. Without a birthday the age is left empty too, rather
  // than sent as a number with no basis.
  const birthday = birthDay(birthDate).replaceAll('/', '-');
  return {
    gender: genders[gender] ?? UNKNOWN_GENDER,
    birthday,
    age: birthday ? String(age) : '',
  };
}

/** Runs synchronously: the order is being placed and will empty the cart. */
function* saveEbitSession() {
  const state = yield* select((all: RootState) => all);
  const ebitSession = { ...describeOrder(state), ...describePayment(state), ...describeCustomer(state) };
  yield* put(fetchEbitSessionInfoSuccess({ ebitSession }));
}

/**
 * The recorded data is cleared only after the request has succeeded. If the request throws, the
 * last two steps don't run and the data stays in the state until the next recording.
 */
function* reportPurchase({ payload: { orderId } }: ReturnType<typeof sendEbitConcludedInfo>) {
  const noted = yield* select(({ ebit }: RootState) => ebit.ebitInfo);
  const report = {
    storeId: String(settings.E_BIT_STORE_ID),
    transactionId: String(orderId),
    platform: platforms[Platform.OS] ?? ZOVEbitPlatformEnum.OTHERS,
    ...noted,
  };
  // Names and values are encoded one by one, before they are joined. A seller called "Casa &
  // Cozinha" becomes `Casa%20%26%20Cozinha`; its bare `&` would start a new parameter.
  const query = Object.entries(report).map((pair) => pair.map(encodeURIComponent).join('='));
  // The pair passes `service` as `this`, which the method needs for its request.
  yield* call([service, service.submitEbitInformation], query.join('&'));
  yield* put(sendEbitConcludedInfoSuccess());
  yield* put(resetEbitInfoSession());
}

export function* ebitSaga() {
  yield* takeLatest(FETCH_SESSION_INFO, guarded(saveEbitSession, fetchEbitSessionInfoFailed));
  // A newer report cancels a worker that is still waiting for its response.
  yield* takeLatest(SEND_CONCLUDED_INFO, guarded(reportPurchase, sendEbitConcludedInfoFailed));
}
