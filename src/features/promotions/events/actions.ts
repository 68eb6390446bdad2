/*
 * Defines the messages between the screens, the saga and the reducer for events. Fetching and
 * persisting start a request in the saga, whose result returns as a further action; setting and
 * cleaning only change the state. The const assertions keep each type literal, so a switch on it
 * narrows the payload.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { HomeButtonEvent } from '@/core/models/HomeButtonEvent';

export const ACTION_CLEAN_EVENT = 'EVENTS.CLEAN_EVENT';
export const ACTION_SET_CURRENT_EVENT = 'EVENTS.SET_CURRENT_EVENT';
export const ACTION_FETCH_EVENTS_BUTTONS = 'EVENTS.FETCH_EVENTS_BUTTONS';
export const ACTION_FETCH_EVENTS_BUTTONS_SUCCESS = 'EVENTS.FETCH_EVENTS_BUTTONS_SUCCESS';
export const ACTION_PERSIST_EVENT = 'EVENTS.PERSIST_EVENT';
export const ACTION_PERSIST_EVENT_SUCCESS = 'EVENTS.PERSIST_EVENT_SUCCESS';
export const ACTION_PERSIST_EVENT_FAILED = 'EVENTS.PERSIST_EVENT_FAILED';

/** The event that the customer joins. Directly after fetching, the list of all events. */
export type CurrentEvent = HomeButtonEvent | readonly HomeButtonEvent[] | null;

/**
 * Also put by the saga when a join fails without being refused, which ends the loading state.
 */
export const cleanEvent = () => ({ type: ACTION_CLEAN_EVENT }) as const;
export const setCurrentEvent = (event: CurrentEvent) => ({ type: ACTION_SET_CURRENT_EVENT, payload: event }) as const;
export const fetchEventsButtons = () => ({ type: ACTION_FETCH_EVENTS_BUTTONS }) as const;
export const fetchEventsButtonsSuccess = (buttons: readonly HomeButtonEvent[]) =>
  ({ type: ACTION_FETCH_EVENTS_BUTTONS_SUCCESS, payload: buttons }) as const;
/** Joins an event. */
export const persistEvent = (data: unknown) => ({ type: ACTION_PERSIST_EVENT, payload: data }) as const;
export const persistEventSuccess = (answer: unknown) =>
  ({ type: ACTION_PERSIST_EVENT_SUCCESS, payload: answer }) as const;
export const persistEventFailed = (body: unknown) => ({ type: ACTION_PERSIST_EVENT_FAILED, payload: body }) as const;

/**
 * Derived from this module's own exports, so a new creator needn't be listed here.
 */
export type EventsAction = ActionsOf<typeof import('./actions')>;
