/*
 * Talks to the server about tickets: opens one, checks whether it was confirmed and lists them
 * all. Opening first compares the server's list with the ids noted before the first attempt, so
 * that a retry picks up a ticket whose answer was lost. For each kind of request, a newer action
 * cancels the saga still running for the older one.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { requireValue } from '@/core/http/requireValue';
import { watchScreen } from '@/core/navigation/navigate';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';

import { selectIsTicketConfirmed, selectTickets } from './selectors';
import {
  CREATE_TICKET,
  type createTicket,
  createTicketFailed,
  createTicketSuccess,
  FETCH_TICKETS,
  fetchTicketsFailed,
  fetchTicketsSuccess,
  GET_TICKET,
  type getTicket,
  getTicketFailed,
  getTicketSuccess,
  setKnownTickets,
  showErrorDialog,
} from './ticketActions';
import { TicketService } from './TicketService';

const service = new TicketService();

/**
 * Returns the ticket whose response was lost, since an employee would not confirm a second one for the same cart.
 * Before the first attempt, stores the existing tickets.
 */
function* findLostTicket() {
  const { knownIds } = yield* select(selectTickets);
  const tickets = (yield* call(() => service.getAllTickets())) ?? [];
  // With the known ids A and B and a list of A, B and C, this returns C. An empty array of known
  // ids is truthy too, so the lost ticket is also found for a customer who had none before.
  if (knownIds) return tickets.find(({ id }) => !knownIds.includes(id));
  // Noted before the create request goes out; afterwards the new ticket could no longer be told
  // from the old ones.
  yield* put(setKnownTickets(tickets.map(({ id }) => id)));
  return undefined;
}

function* openTicket({ payload }: ReturnType<typeof createTicket>) {
  const ticket = (yield* findLostTicket()) ?? (yield* call(() => service.createTicket(payload)));
  requireValue(ticket.id, 'id');
  yield* put(createTicketSuccess({ ticket }));
}

function* checkTicket({ payload: id }: ReturnType<typeof getTicket>) {
  // Taken before the request, so that the dialog doesn't appear over another screen if the
  // customer has left in the meantime.
  const isStillShown = watchScreen();
  const ticket = yield* call(() => service.getTicket(id));
  requireValue(ticket.id, 'id');
  yield* put(getTicketSuccess({ ticket }));
  // A confirmed ticket opens the next screen by itself.
  if (isStillShown() && !(yield* select(selectIsTicketConfirmed))) yield* put(showErrorDialog());
}

/**
 * Shows the toast as a side effect and returns the action for the failure.
 */
function showCheckFailed(error: unknown) {
  ToastrService.show('error:connection');
  return getTicketFailed(error);
}

function* loadTickets() {
  const tickets = yield* call(() => service.getAllTickets());
  yield* put(tickets ? fetchTicketsSuccess(tickets) : fetchTicketsFailed());
}

export function* ticketSaga() {
  yield* takeLatest(CREATE_TICKET, guarded(openTicket, createTicketFailed));
  yield* takeLatest(GET_TICKET, guarded(checkTicket, showCheckFailed));
  yield* takeLatest(FETCH_TICKETS, guarded(loadTickets, fetchTicketsFailed));
}
