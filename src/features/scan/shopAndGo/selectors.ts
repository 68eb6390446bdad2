/*
 * Gives access to the ticket state and derives from the ticket's status whether the cart has been
 * taken.
 */
import { ZOVShopGoTicketEnum } from '@/core/enums/ZOVShopGoTicketEnum';
import type { RootState } from '@/core/state';

export const selectTickets = (state: RootState) => state.tickets;

/**
 * Widened to string or undefined so that includes accepts a ticketStatus that is missing or
 * unknown.
 */
const confirmed: readonly (string | undefined)[] = Object.values(ZOVShopGoTicketEnum);

/** Whether an employee has taken the cart. */
export const selectIsTicketConfirmed = ({ tickets: { ticket } }: RootState) =>
  !!ticket && confirmed.includes(ticket.ticketStatus);
