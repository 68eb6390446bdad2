/*
 * Handles what can happen to an appointment after it was booked: cancelling, going earlier,
 * finishing and rating. Each saga takes the id from the state and sends its request. When that
 * fails, most of them ask the back-end for the appointment, because the change may have been made
 * although the response was lost. Only a change that demonstrably didn't happen is thrown on to
 * the failure handlers. Finishing leads to the survey, or back to the start if there is no
 * question.
 */
import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVApiErrorsEnum } from '@/core/enums/ZOVApiErrorsEnum';
import { statusOf } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { RateMapOut, ScheduleMapIn } from '@/core/models/fieldMaps';
import { RateCashier } from '@/core/models/RateCashier';
import { Schedule } from '@/core/models/Schedule';
import { resetToCashierServiceCompleted } from '@/core/navigation/expressCashierStack';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { popToTop } from '@/core/navigation/navigate';
import { select } from '@/core/state';

import {
  cancelScheduleSuccess,
  checkInSuccess,
  expressCashierFinishService,
  expressCashierRejectServiceRate,
  expressCashierWasAttendedSuccess,
  type rate,
  rateSuccess,
} from '../actions';
import { AgendaService } from '../AgendaService';
import { selectExpressCashier } from '../selectors';
import { findAppointment, updateAppointment } from './appointment';

const service = new AgendaService();

/**
 * The back-end answers with a conflict when the appointment can no longer be changed this way.
 */
const isClosed = (error: unknown) => statusOf(error) === ZOVApiErrorsEnum.DATA_CONFLICT;

/**
 * Reloads the appointment after a failed request, which may have changed it all the same. Returns undefined if it no
 * longer exists.
 */
function* findAfterFailure(error: unknown, id: Schedule['scheduleId']) {
  if (error instanceof SessionEnded) throw error;
  const found = yield* findAppointment();
  return found?.schedule.scheduleId === id ? found : undefined;
}

export function* cancelAppointment() {
  const { scheduleId } = (yield* select(selectExpressCashier)).schedule;
  try {
    yield* call(() => service.cancel(scheduleId));
  } catch (error) {
    // Too late to cancel: the visit is treated as over and goes on to the survey.
    if (isClosed(error)) {
      yield* put(expressCashierFinishService());
      return;
    }
    // Still there means that the cancellation failed. If it is gone, the request did work and the
    // code below completes it.
    if (yield* findAfterFailure(error, scheduleId)) throw error;
  }
  yield* put(cancelScheduleSuccess());
  yield* call(replaceToHome);
}

async function requestEarlierSlot({ scheduleId }: Schedule) {
  const answer = await service.checkIn(scheduleId);
  // This answer names the id differently and has no usable status, so both are filled in before
  // the fields are mapped.
  const moved = new Schedule({ ...answer, schedule_id: answer.id, status: 'ABERTO' }, ScheduleMapIn);
  requireValue(moved.scheduleId, 'id');
  requireValue(moved.dtSchedule, 'dt_schedule');
  // The request can succeed without an earlier time being found; the appointment is then stored
  // just the same, but the message differs.
  return { moved, isMoved: !!(answer.is_rescheduled || answer.is_antecipated) };
}

/** Requests the next free time before that of the appointment. */
export function* requestEarlierAppointment() {
  const { schedule } = yield* select(selectExpressCashier);
  try {
    const { moved, isMoved } = yield* call(requestEarlierSlot, schedule);
    ToastrService.show(isMoved ? 'express-cashier:alert-antecipate:success' : 'express-cashier:alert-antecipate:error');
    yield* put(checkInSuccess(moved));
  } catch (error) {
    const found = yield* findAfterFailure(error, schedule.scheduleId);
    yield* updateAppointment(found);
    if (!found) return;
    // An unchanged time shows that the request had no effect. If 14:30 has become 14:07, only the
    // response was lost and the change counts as a success.
    if (found.schedule.dtSchedule === schedule.dtSchedule) throw error;
    ToastrService.show('express-cashier:alert-antecipate:success');
    yield* put(checkInSuccess(found.schedule));
  }
}

export function* finishAppointment() {
  const { scheduleId } = (yield* select(selectExpressCashier)).schedule;
  try {
    yield* call(() => service.finish(scheduleId));
  } catch (error) {
    // An appointment that is already closed is what the customer wanted, so this continues as if
    // the request had succeeded.
    if (!isClosed(error)) throw error;
  }
  yield* put(expressCashierFinishService());
}

/** Opens the survey; without a question the visit is over. */
export function* afterService() {
  // Read before the next action changes the state.
  const { expressCashierMessageRate: question } = yield* select(selectExpressCashier);
  yield* put(expressCashierWasAttendedSuccess());
  if (question) {
    yield* call(resetToCashierServiceCompleted);
    return;
  }
  yield* call(popToTop);
  yield* put(expressCashierRejectServiceRate());
}

/** Also thanks customers who decline to rate. */
export function* rateService({ payload: evaluate = 0 }: ReturnType<typeof rate>) {
  // A customer who declines sends no rating, which becomes 0.
  const { scheduleId } = (yield* select(selectExpressCashier)).schedule;
  try {
    yield* call(() => service.rate(new RateCashier({ evaluate, scheduleId }, RateMapOut)));
  } catch (error) {
    // A rated appointment is no longer in progress, so if it isn't found the rating has arrived.
    if (yield* findAfterFailure(error, scheduleId)) throw error;
  }
  yield* call(replaceToHome);
  yield* put(rateSuccess());
  ToastrService.show('service-rate:thanks-message');
}
