import { call, put, race, take } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { isRefused, statusOf } from '@/core/http/refusal';
import { ScheduleMapIn } from '@/core/models/fieldMaps';
import { Schedule, type ScheduleStatus } from '@/core/models/Schedule';
import {
  EXPRESS_CASHIER_STACK,
  pushToCashierServiceCompleted,
  resetToCashierSelectStore,
} from '@/core/navigation/expressCashierStack';
import { getCurrentRoute } from '@/core/navigation/navigate';

import {
  ACTION_CANCEL_SCHEDULE_SUCCESS,
  ACTION_CHECK_IN_SUCCESS,
  ACTION_RATE_SUCCESS,
  ACTION_REJECT_SERVICE_RATE,
  ACTION_SCHEDULE_SUCCESS,
  ACTION_WAS_ATTENDED_SUCCESS,
  type Appointment,
  cleanSchedule,
  expressCashierFetchScheduleStatusSuccess,
  yourTurnArrivedSuccess,
} from '../actions';
import { AgendaService, type RawSchedule } from '../AgendaService';
import { preselectStore } from './loadStores';
import { storeOfAppointment } from './storeOfAppointment';

const { SCREEN } = EXPRESS_CASHIER_STACK;
const service = new AgendaService();

const names: readonly string[] = Object.values(SCREEN);
export const isExpressCashierShown = () => names.includes(getCurrentRoute()?.name ?? '');

const inProgress: readonly string[] = ['ABERTO', 'EM_ATENDIMENTO', 'AGUARDANDO_RESPOSTA'] satisfies ScheduleStatus[];

/** Refusals that don't tell whether there is an appointment: unauthorised, timeout, too many requests. */
const INCONCLUSIVE_STATUSES = [401, 408, 429];

async function fetchAppointment() {
  try {
    return await service.expressCashierFetchScheduleStatus();
  } catch (error) {
    if (isRefused(error) && !INCONCLUSIVE_STATUSES.includes(statusOf(error) ?? 0)) return undefined;
    throw error;
  }
}

const isInProgress = (answer?: RawSchedule): answer is RawSchedule =>
  !!answer?.schedule_id && inProgress.includes(answer.status ?? '');

/** Returns the customer's appointment, undefined if there is none; throws if that can't be determined. */
export function* findAppointment() {
  const answer = yield* call(fetchAppointment);
  if (!isInProgress(answer)) return undefined;
  const schedule = new Schedule(answer, ScheduleMapIn);
  const found: Appointment = {
    schedule,
    cashier: answer.cashier_num ?? null,
    expressCashierMessageRate: answer.survey_message ?? null,
    selectedStore: yield* storeOfAppointment(schedule.storeNum),
  };
  return found;
}

/** Stores the back-end's appointment. If it no longer exists, tells customers who are waiting for it. */
export function* updateAppointment(found: Appointment | undefined) {
  if (found) {
    yield* put(expressCashierFetchScheduleStatusSuccess(found));
    return;
  }
  yield* put(cleanSchedule());
  yield* preselectStore();
  const shown = getCurrentRoute()?.name;
  if (shown !== SCREEN.CASHIER_TIME_WAITING && shown !== SCREEN.CASHIER_YOUR_TURN) return;
  ToastrService.show('express-cashier:service-completed-header-title');
  yield* call(resetToCashierSelectStore);
}

const changes = [
  ACTION_SCHEDULE_SUCCESS,
  ACTION_CHECK_IN_SUCCESS,
  ACTION_CANCEL_SCHEDULE_SUCCESS,
  ACTION_WAS_ATTENDED_SUCCESS,
  ACTION_RATE_SUCCESS,
  ACTION_REJECT_SERVICE_RATE,
];

/** Reloads the appointment, unless it changes meanwhile: the response would be outdated. */
function* refreshAppointment() {
  const { isOvertaken, answer } = yield* race({
    isOvertaken: take(changes),
    answer: call(function* find() {
      return { found: yield* findAppointment() };
    }),
  });
  if (isOvertaken || !answer) return undefined;
  yield* updateAppointment(answer.found);
  return answer.found;
}

export function* loadAppointment() {
  const found = yield* refreshAppointment();
  // The other statuses open their screens by themselves.
  if (found?.schedule.status === 'AGUARDANDO_RESPOSTA' && isExpressCashierShown()) {
    yield* call(pushToCashierServiceCompleted);
  }
}

/** Requests a till. If none is free the appointment stays open, and the waiting screen tries again. */
export function* assignTill() {
  const found = yield* refreshAppointment();
  if (found?.schedule.status !== 'ABERTO') return;
  const { scheduleId, storeNum } = found.schedule;
  const { cashier_num: till } = yield* call(() => service.itsTime(scheduleId, storeNum));
  if (!till) return;
  yield* put(yourTurnArrivedSuccess(till));
  if (!isExpressCashierShown()) ToastrService.show('express-cashier:your-turn');
  yield* refreshAppointment();
}
