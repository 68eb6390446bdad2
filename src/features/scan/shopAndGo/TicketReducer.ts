/*
 * Tracks shop-and-go tickets in three independent parts: the current ticket with its request, the
 * check whether it is confirmed, and today's list. Creating a ticket records the request first,
 * then the ids that already exist, then the result. A new visit or a change to the ticket's
 * address clears the first part and leaves the other two alone.
 */
import { SAVE_ADDRESS_SUCCESS, type saveAddressSuccess } from '@/features/checkout/address/saved/actions';

import { GET_STORE_INFO_SUCCESS, type ShopStoreAction } from './storeActions';
import {
  CREATE_TICKET,
  CREATE_TICKET_FAILED,
  CREATE_TICKET_SUCCESS,
  FETCH_TICKETS,
  FETCH_TICKETS_FAILED,
  FETCH_TICKETS_SUCCESS,
  GET_TICKET,
  GET_TICKET_FAILED,
  GET_TICKET_SUCCESS,
  HIDE_ERROR_DIALOG,
  SET_KNOWN_TICKETS,
  SHOW_ERROR_DIALOG,
  type Ticket,
  type TicketAction,
  type TicketRequest,
} from './ticketActions';

/**
 * An empty `ticket` means that there is none yet; `isLoaded` turns true together with the ticket.
 */
export interface TicketState {
  readonly ticket: Ticket | '';
  /** Store and address of the current ticket. */
  readonly request: TicketRequest | null;
  /** Ids of the tickets that existed before the current one; null until they are loaded. */
  readonly knownIds: readonly string[] | null;
  readonly isLoaded: boolean;
  readonly hasCreationFailed: boolean;
  readonly isChecking: boolean;
  /** Shows the alert that no employee has confirmed the ticket yet. */
  readonly orderNotConfirmed: boolean;
  /** Today's tickets. */
  readonly tickets: readonly Ticket[];
  readonly isLoading: boolean;
  readonly hasListFailed: boolean;
}

declare module '@/core/state' {
  interface RootState {
    tickets: TicketState;
  }
}

/**
 * Spread over the state to forget the current ticket. The alert, the running check and the list
 * aren't part of it.
 */
const none = { ticket: '', request: null, knownIds: null, isLoaded: false, hasCreationFailed: false } as const;

/**
 * A null request equals no real one, so the first creation doesn't count as a repeat.
 */
const isSame = (one: TicketRequest | null, other: TicketRequest) =>
  one?.storeId === other.storeId && one?.addressId === other.addressId;

const initial: TicketState = {
  ...none,
  isChecking: false,
  orderNotConfirmed: false,
  tickets: [],
  isLoading: false,
  hasListFailed: false,
};

export function TicketReducer(
  state = initial,
  action: TicketAction | ShopStoreAction | ReturnType<typeof saveAddressSuccess>,
): TicketState {
  switch (action.type) {
    // A new visit has a new cart, and needs a new ticket.
    case GET_STORE_INFO_SUCCESS:
      return { ...state, ...none };
    // Removes the ticket, since it contains the address as it was before.
    case SAVE_ADDRESS_SUCCESS:
      // Without a request the right side is the text 'undefined', which matches no ordinary id.
      return String(action.payload.id) === String(state.request?.addressId) ? { ...state, ...none } : state;
    case CREATE_TICKET: {
      // Repeating a request keeps the ids from before the first attempt, so a ticket which that
      // attempt did create isn't mistaken for an old one. For example, store 3 with address 8 sent
      // twice keeps its ids, while a switch to address 9 sets null and they must be loaded again.
      const knownIds = isSame(state.request, action.payload) ? state.knownIds : null;
      // `none` has to come before `request` and `knownIds`, or it would wipe them.
      return { ...state, ...none, request: action.payload, knownIds };
    }
    case SET_KNOWN_TICKETS:
      return { ...state, knownIds: action.payload };
    case CREATE_TICKET_SUCCESS:
      return { ...state, ticket: action.payload.ticket, isLoaded: true };
    case CREATE_TICKET_FAILED:
      return { ...state, hasCreationFailed: true };

    case GET_TICKET:
      return { ...state, isChecking: true };
    case GET_TICKET_SUCCESS:
      return { ...state, ticket: action.payload.ticket, isLoaded: true, isChecking: false };
    case GET_TICKET_FAILED:
      // The ticket from the last good answer stays.
      return { ...state, isChecking: false };
    case SHOW_ERROR_DIALOG:
      return { ...state, orderNotConfirmed: true };
    case HIDE_ERROR_DIALOG:
      return { ...state, orderNotConfirmed: false };

    case FETCH_TICKETS:
      // The old list stays visible during a reload, and after a failed one.
      return { ...state, isLoading: true, hasListFailed: false };
    case FETCH_TICKETS_SUCCESS:
      return { ...state, tickets: [...action.payload], isLoading: false };
    case FETCH_TICKETS_FAILED:
      return { ...state, isLoading: false, hasListFailed: true };
    default:
      return state;
  }
}
