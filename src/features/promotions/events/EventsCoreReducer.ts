/*
 * Keeps the event buttons, the event being joined and the outcome of joining. A join raises the
 * loading flag, and both success and refusal lower it and move the current event to
 * prizeRetrieveModal. Other failures arrive as a clean action.
 */
import type { HomeButtonEvent } from '@/core/models/HomeButtonEvent';

import {
  ACTION_CLEAN_EVENT,
  ACTION_FETCH_EVENTS_BUTTONS_SUCCESS,
  ACTION_PERSIST_EVENT,
  ACTION_PERSIST_EVENT_FAILED,
  ACTION_PERSIST_EVENT_SUCCESS,
  ACTION_SET_CURRENT_EVENT,
  type CurrentEvent,
  type EventsAction,
} from './actions';

export interface EventsCoreState {
  readonly eventsButtons: readonly HomeButtonEvent[];
  readonly currentEvent: CurrentEvent;
  /** The event that the customer has just joined. */
  readonly prizeRetrieveModal: CurrentEvent;
  readonly isPersistingCurrentEvent: boolean;
  /** Response body with the reason for a refusal. */
  readonly errorPersisting: unknown;
  readonly arPromotions: unknown;
  readonly isLoadingARInfo: boolean;
}

declare module '@/core/state' {
  interface RootState {
    eventsCore: EventsCoreState;
  }
}

const initial: EventsCoreState = {
  eventsButtons: [],
  currentEvent: null,
  prizeRetrieveModal: null,
  isPersistingCurrentEvent: false,
  errorPersisting: null,
  arPromotions: null,
  isLoadingARInfo: false,
};

export function EventsCoreReducer(state = initial, action: EventsAction): EventsCoreState {
  // Built before the switch for the two outcomes of a join. It must read currentEvent from the old
  // state, as the same step clears it.
  const persisted = { ...state, prizeRetrieveModal: state.currentEvent, currentEvent: null };
  switch (action.type) {
    case ACTION_SET_CURRENT_EVENT:
      return { ...state, currentEvent: action.payload };
    case ACTION_CLEAN_EVENT:
      // Keeps the buttons, so they needn't be fetched again, and also lowers the loading flag
      // after a join that failed.
      return { ...initial, eventsButtons: state.eventsButtons };
    case ACTION_FETCH_EVENTS_BUTTONS_SUCCESS:
      // The whole list becomes the current event until a single one is set, so readers of
      // currentEvent must expect an array.
      return { ...state, eventsButtons: action.payload, currentEvent: action.payload };
    case ACTION_PERSIST_EVENT:
      return { ...state, isPersistingCurrentEvent: true };
    case ACTION_PERSIST_EVENT_SUCCESS:
      return { ...persisted, isPersistingCurrentEvent: false };
    case ACTION_PERSIST_EVENT_FAILED:
      return { ...persisted, isPersistingCurrentEvent: false, errorPersisting: action.payload };
    default:
      return state;
  }
}
