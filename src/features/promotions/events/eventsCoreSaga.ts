/*
 * Fetches the event buttons and joins events, sending the customer's coordinates along. Results go
 * to the reducer as actions; a refused join keeps its reason in the state, while other failures
 * clean the state and show a toast.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import type { HttpError } from '@/core/http/HttpClient';
import { SessionEnded } from '@/core/http/SessionEnded';
import { getUserCoordinates } from '@/core/location/loadUserLocationSaga';
import { HomeButtonEventMapIn } from '@/core/models/fieldMaps';
import { HomeButtonEvent } from '@/core/models/HomeButtonEvent';
import { guarded } from '@/core/saga';

import {
  ACTION_FETCH_EVENTS_BUTTONS,
  ACTION_PERSIST_EVENT,
  cleanEvent,
  fetchEventsButtonsSuccess,
  type persistEvent,
  persistEventFailed,
  persistEventSuccess,
} from './actions';
import { EventService } from './EventService';

const REFUSED = 400;

const service = new EventService();

function* loadButtons() {
  const coordinates = yield* getUserCoordinates();
  const events = yield* call(() => service.getEventsButtons(coordinates));
  yield* put(fetchEventsButtonsSuccess(events.map((event) => new HomeButtonEvent(event, HomeButtonEventMapIn))));
}

function* joinEvent({ payload }: ReturnType<typeof persistEvent>) {
  // Stays outside the try, so an error here goes to guarded and not to the catch below.
  const coordinates = yield* getUserCoordinates();
  try {
    yield* put(persistEventSuccess(yield* call(() => service.persistEventData(payload, coordinates))));
  } catch (error) {
    // An ended session is left to guarded, without a toast from here.
    if (error instanceof SessionEnded) throw error;
    const { response } = error as HttpError<{ readonly message?: string } | undefined>;
    if (response?.status === REFUSED) {
      yield* put(persistEventFailed(response.data));
      return;
    }
    yield* put(cleanEvent());
    // The fallback covers a missing response, a missing body and an empty message.
    ToastrService.show(response?.data?.message || 'error:unexpected');
  }
}

/**
 * With takeLatest, a repeated action cancels the earlier run, so only the newest answer reaches
 * the state.
 */
export function* eventsCoreSaga() {
  yield* takeLatest(ACTION_FETCH_EVENTS_BUTTONS, guarded(loadButtons, cleanEvent));
  yield* takeLatest(ACTION_PERSIST_EVENT, guarded(joinEvent, cleanEvent));
}
