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
  NOTE_TICKETS,
  SHOW_ERROR_DIALOG,
  type Ticket,
  type TicketAction,
  type TicketRequest,
} from './ticketActions';

export interface TicketState {
  readonly ticket: Ticket | '';
  /** What it was opened for in this visit. */
  readonly request: TicketRequest | null;
  /** The tickets from before it; nothing until they are known. */
  readonly knownIds: readonly string[] | null;
  readonly isLoaded: boolean;
  readonly hasCreationFailed: boolean;
  readonly isChecking: boolean;
  /** The customer is told that no employee has confirmed it yet. */
  readonly orderNotConfirmed: boolean;
  /** The orders of the day. */
  readonly tickets: readonly Ticket[];
  readonly isLoading: boolean;
  readonly hasListFailed: boolean;
}

declare module '@/core/state' {
  interface RootState {
    tickets: TicketState;
  }
}

const none = { ticket: '', request: null, knownIds: null, isLoaded: false, hasCreationFailed: false } as const;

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
    // Another visit, another cart.
    case GET_STORE_INFO_SUCCESS:
      return { ...state, ...none };
    // The ticket names the address as it was: the goods would go there.
    case SAVE_ADDRESS_SUCCESS:
      return String(action.payload.id) === String(state.request?.addressId) ? { ...state, ...none } : state;
    case CREATE_TICKET: {
      const knownIds = isSame(state.request, action.payload) ? state.knownIds : null;
      return { ...state, ...none, request: action.payload, knownIds };
    }
    case NOTE_TICKETS:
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
      return { ...state, isChecking: false };
    case SHOW_ERROR_DIALOG:
      return { ...state, orderNotConfirmed: true };
    case HIDE_ERROR_DIALOG:
      return { ...state, orderNotConfirmed: false };

    case FETCH_TICKETS:
      return { ...state, isLoading: true, hasListFailed: false };
    case FETCH_TICKETS_SUCCESS:
      return { ...state, tickets: [...action.payload], isLoading: false };
    case FETCH_TICKETS_FAILED:
      return { ...state, isLoading: false, hasListFailed: true };
    default:
      return state;
  }
}
