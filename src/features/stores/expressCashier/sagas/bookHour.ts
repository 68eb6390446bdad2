/*
 * Books an hour or moves the open appointment to it, and makes sure that a lost response doesn't
 * lead to a second booking. After a failed request it loads the appointment from the back-end and
 * compares it with the request before it decides between success and failure. The result is either
 * the appointment or a text key, which decides what is stored and shown.
 */
import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVApiErrorsEnum } from '@/core/enums/ZOVApiErrorsEnum';
import { getText } from '@/core/getText';
import { statusOf } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { ScheduleMapIn } from '@/core/models/fieldMaps';
import { Schedule, ScheduleRequest } from '@/core/models/Schedule';
import { select } from '@/core/state';
import { dayjs } from '@/utils/dayjs';

import { chooseStore, scheduleFailed, scheduleSuccess, type setHour, setHourSuccess } from '../actions';
import { AgendaService } from '../AgendaService';
import { hourOf } from '../hourOf';
import { selectExpressCashier, selectOpenStatus } from '../selectors';
import { findAppointment, isExpressCashierShown, updateAppointment } from './appointment';

const service = new AgendaService();

async function send(request: ScheduleRequest) {
  const answer = await (request.scheduleId ? service.updateSchedule(request) : service.schedule(request));
  const { storeNum, dtSchedule } = request;
  const booked = new Schedule(answer, ScheduleMapIn);
  // A move keeps the id it was sent with; a first booking must get one from the answer, or it
  // counts as failed.
  const scheduleId = request.scheduleId ?? requireValue(booked.scheduleId, 'schedule_id');
  return booked.bind({ scheduleId, storeNum, dtSchedule, status: 'ABERTO' });
}

/** Returns the appointment, or the text key of the reason why the time couldn't be booked. */
function* book(request: ScheduleRequest) {
  try {
    return yield* call(send, request);
  } catch (error) {
    // Without a session the appointment can't be looked up either.
    if (error instanceof SessionEnded) throw error;
    // The response may have been lost after the hour was booked; a retry would then book a second one.
    const found = yield* findAppointment();
    // Stores what the back-end has before the outcome is decided. If the lookup itself throws, the
    // saga ends here and no hour is offered as free.
    yield* updateAppointment(found);
    const { schedule } = found ?? {};
    // A first booking accepts any open appointment. A move must also have the requested time: if a
    // move from 15:00 to 15:30 fails and 15:00 is found, nothing was moved.
    const isRequestedTime = !request.scheduleId || dayjs(schedule?.dtSchedule).isSame(request.dtSchedule, 'minute');
    if (schedule?.status === 'ABERTO' && isRequestedTime) return schedule;
    return statusOf(error) === ZOVApiErrorsEnum.DATA_CONFLICT
      ? 'express-cashier:error:schedule-already-taken'
      : 'express-cashier:error:schedule';
  }
}

/** Books the hour for today, or moves the appointment to it; an existing appointment keeps its store. */
export function* bookHour({ payload: hour }: ReturnType<typeof setHour>) {
  // "14:30" on 11 March 2026 becomes "2026-03-11T14:30", a local time without a zone.
  const dtSchedule = `${dayjs().format('YYYY-MM-DD')}T${hour}`;
  yield* put(setHourSuccess(dtSchedule));
  const { schedule, selectedStore } = yield* select(selectExpressCashier);
  const { scheduleId, storeNum } = schedule;
  const isMove = !!(yield* select(selectOpenStatus));
  const request = isMove ? { scheduleId, storeNum, dtSchedule } : { storeNum: selectedStore?.number, dtSchedule };

  const booked = yield* book(new ScheduleRequest(request));
  if (typeof booked === 'string') {
    ToastrService.show(booked);
    yield* put(scheduleFailed(booked));
    // Read again, as the update after the failure may have changed the store. Choosing it once
    // more reloads its hours, so that a taken one disappears.
    const { selectedStore: store } = yield* select(selectExpressCashier);
    if (store) yield* put(chooseStore(store));
    return;
  }
  yield* put(scheduleSuccess(booked));
  // Customers still on these screens see the appointment itself.
  if (!isExpressCashierShown()) {
    ToastrService.show(getText('express-cashier:scheduled-time') + hourOf(booked.dtSchedule));
  }
}
