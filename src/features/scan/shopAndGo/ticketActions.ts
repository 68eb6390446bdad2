/*
 * Defines the actions around a shop and go ticket: creating it, checking its confirmation, listing
 * earlier ones and showing the error dialog. Each request has its own success and failure action,
 * which the ticket saga dispatches. The constants and the creators share literal types, so that a
 * reducer can tell the payloads apart by type.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { PurchaseHistoryDetailsParams } from '@/core/navigation/fidelityStack';

/**
 * The type parameter keeps the exact text: typeOf('GET_TICKET') has the type
 * "SHOP_GO_TICKET.GET_TICKET" and not just string. Without it, a switch over the type couldn't
 * narrow the action.
 */
const typeOf = <Name extends string>(name: Name) => `SHOP_GO_TICKET.${name}` as const;

export const CREATE_TICKET = typeOf('CREATE_TICKET');
export const CREATE_TICKET_SUCCESS = typeOf('CREATE_TICKET_SUCCESS');
export const CREATE_TICKET_FAILED = typeOf('CREATE_TICKET_FAILED');
/**
 * The text differs from the constant's name, as it does for the two dialog actions below. Compare
 * with the constants and don't write the strings out.
 */
export const SET_KNOWN_TICKETS = typeOf('NOTE_TICKETS');
export const GET_TICKET = typeOf('GET_TICKET');
export const GET_TICKET_SUCCESS = typeOf('GET_TICKET_SUCCESS');
export const GET_TICKET_FAILED = typeOf('GET_TICKET_FAILED');
export const SHOW_ERROR_DIALOG = typeOf('SHOW_ERRO_DIALOG');
export const HIDE_ERROR_DIALOG = typeOf('HIDE_ERRO_DIALOG');
export const FETCH_TICKETS = typeOf('FETCH_TICKETS');
export const FETCH_TICKETS_SUCCESS = typeOf('FETCH_TICKETS_SUCCESS');
export const FETCH_TICKETS_FAILED = typeOf('FETCH_TICKETS_FAILED');

/** A cart that the customer leaves in the store for delivery. */
export interface Ticket extends Readonly<PurchaseHistoryDetailsParams['ticket']> {
  /**
   * Plain text instead of the enum, so a status that the app doesn't know can still be stored; it
   * simply doesn't count as confirmed.
   */
  readonly ticketStatus?: string;
  /** "YYYY-MM-DDTHH:mm:ss.SSS". */
  readonly estimatedDelivery?: string;
}

/** Store and delivery address of a new ticket. */
export interface TicketRequest {
  readonly storeId: string | number | undefined;
  readonly addressId: string | number | undefined;
}

export const createTicket = (request: TicketRequest) => ({ type: CREATE_TICKET, payload: request }) as const;
export const createTicketSuccess = (answer: { readonly ticket: Ticket }) =>
  ({ type: CREATE_TICKET_SUCCESS, payload: answer }) as const;
export const createTicketFailed = (error: unknown) => ({ type: CREATE_TICKET_FAILED, payload: error }) as const;
/** Stores the ids of the existing tickets, to recognise the new one. */
export const setKnownTickets = (ids: readonly string[]) => ({ type: SET_KNOWN_TICKETS, payload: ids }) as const;
/** Checks whether an employee has confirmed the ticket. */
export const getTicket = (id: string) => ({ type: GET_TICKET, payload: id }) as const;
export const getTicketSuccess = (answer: { readonly ticket: Ticket }) =>
  ({ type: GET_TICKET_SUCCESS, payload: answer }) as const;
export const getTicketFailed = (error: unknown) => ({ type: GET_TICKET_FAILED, payload: error }) as const;
export const showErrorDialog = () => ({ type: SHOW_ERROR_DIALOG }) as const;
export const hideErrorDialog = () => ({ type: HIDE_ERROR_DIALOG }) as const;
export const fetchTickets = () => ({ type: FETCH_TICKETS }) as const;
export const fetchTicketsSuccess = (tickets: readonly Ticket[]) =>
  ({ type: FETCH_TICKETS_SUCCESS, payload: tickets }) as const;
/**
 * Carries no error, unlike the other failures. It also stands for an answer without a list.
 */
export const fetchTicketsFailed = () => ({ type: FETCH_TICKETS_FAILED }) as const;

/**
 * Refers to this very module, but only as a type, so nothing is imported at runtime.
 */
export type TicketAction = ActionsOf<typeof import('./ticketActions')>;
