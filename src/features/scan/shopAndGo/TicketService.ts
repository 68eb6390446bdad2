/*
 * Talks to the back-end about shop-and-go tickets: lists them, creates one for a store and
 * address, and fetches one by id.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { Ticket, TicketRequest } from './ticketActions';

export class TicketService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  /** Returns today's tickets. */
  getAllTickets() {
    // The type admits undefined, so callers need a fallback.
    return this.get<readonly Ticket[] | undefined>('shopgo/ticket/list');
  }

  createTicket(request: TicketRequest) {
    return this.post<Ticket>('shopgo/ticket/create', request);
  }

  getTicket(id: string) {
    return this.get<Ticket>(`shopgo/ticket/${id}`);
  }
}
