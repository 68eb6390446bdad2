/*
 * Handles carts that a customer leaves in the store for delivery. Creating a ticket checks the
 * address and store and puts it in front of a shared list, from which the app reads its tickets by
 * day or by id. A ticket starts as `OPEN` and moves on through `world.tickets.confirm`, which
 * `POST /__tickets` also calls in place of an employee. Tickets live in memory and go out through
 * `ticketRecord`.
 */
import { randomBytes } from 'node:crypto';

import type { Address } from '../../data/customers.ts';
import { deliveriesTo } from '../../data/deliveries.ts';
import { type Feature, ok, signedIn } from '../../routes.ts';

/**
 * Both the type and the check in `POST /__tickets` derive from this list, so a new status is added
 * here.
 */
const statuses = ['OPEN', 'CONFIRMED', 'INPROGRESS'] as const;
type TicketStatus = (typeof statuses)[number];

interface Ticket {
  readonly id: string;
  readonly cpf: string;
  readonly storeId: number;
  readonly address: Address;
  readonly createdAt: Date;
  ticketStatus: TicketStatus;
  confirmedAt?: Date;
}

declare module '../../routes.ts' {
  interface World {
    /** Tickets for carts that customers leave in the store for delivery. */
    tickets: {
      /** Newest first. */
      readonly all: readonly Ticket[];
      /** Confirms the latest ticket, or the one with this id, as an employee would. */
      readonly confirm: (id?: string, status?: TicketStatus) => boolean;
    };
  }
}

const FREIGHT = 9.9;
const TWO_HOURS_MS = 7_200_000;
const toTwoDigits = (value: number) => String(value).padStart(2, '0');
const dayOf = (date: Date) =>
  `${date.getFullYear()}-${toTwoDigits(date.getMonth() + 1)}-${toTwoDigits(date.getDate())}`;
/** Formats local time as this back-end sends it. */
const formatTime = (date: Date) =>
  `${dayOf(date)}T${toTwoDigits(date.getHours())}:${toTwoDigits(date.getMinutes())}:${toTwoDigits(date.getSeconds())}.000`;

/**
 * Delivery is estimated two hours after confirmation. Until then `confirmedAt` falls back to
 * `createdAt`: a ticket created at 10:00 says 12:00, and once confirmed at 10:30 it says 12:30.
 */
const ticketRecord = ({ id, ticketStatus, createdAt, confirmedAt = createdAt, address }: Ticket) => ({
  id,
  ticketStatus,
  createdDate: formatTime(createdAt),
  estimatedDelivery: formatTime(new Date(+confirmedAt + TWO_HOURS_MS)),
  address: {
    street: address.street,
    locationNumber: address.locationNumber,
    complement: address.complement || null,
    neighborhood: address.neighborhood,
    city: address.city,
    state: address.state,
  },
  freight: { price: FREIGHT },
});

/** Shop and go: the store delivers the cart that the customer has filled. */
export const shopGo: Feature = (world) => {
  // `world.tickets.all` is this same array, so tickets must be added in place; assigning a new
  // array would leave the shared one behind.
  const all: Ticket[] = [];
  world.tickets = {
    all,
    // The default is worked out at each call and means the newest ticket. With no tickets the id
    // is undefined, nothing is found and the result is false.
    confirm(id = all[0]?.id, status = 'CONFIRMED') {
      const ticket = all.find((one) => one.id === id);
      // The time is set again on each call, whatever the status, so moving a ticket on also moves
      // its estimated delivery.
      if (ticket) Object.assign(ticket, { ticketStatus: status, confirmedAt: new Date() });
      return !!ticket;
    },
  };
  const notFound = { status: 404, body: { message: 'ticket.notFound' } };

  return {
    'POST /__tickets': ({ body }) => {
      const { id, status = 'CONFIRMED' } = body ?? {};
      // The body is not typed at run time, so the status is checked before it is stored.
      if (!statuses.includes(status)) return { status: 400, body: { message: `one of ${statuses.join(', ')}` } };
      return world.tickets.confirm(id, status) ? ok(all.map(ticketRecord)) : notFound;
    },

    'GET /api/ecommerce/:brand/shopgo/ticket/list': signedIn(({ customer }) => {
      // Compares days in local time. Yesterday's tickets leave the list but can still be opened by
      // id.
      const today = dayOf(new Date());
      return ok(
        all.filter(({ cpf, createdAt }) => cpf === customer.cpf && dayOf(createdAt) === today).map(ticketRecord),
      );
    }),
    'GET /api/ecommerce/:brand/shopgo/ticket/:id': signedIn(({ params, customer }) => {
      // Another customer's ticket gets the same 404 as an unknown id.
      const ticket = all.find(({ id, cpf }) => id === params.id && cpf === customer.cpf);
      return ticket ? ok(ticketRecord(ticket)) : notFound;
    }),
    'POST /api/ecommerce/:brand/shopgo/ticket/create': signedIn(({ body, customer }) => {
      const address = customer.account.addresses.find(({ id, active }) => id === body?.addressId && active);
      const storeId = Number(body?.storeId);
      // The address must be active and belong to the customer, and the chosen store must deliver
      // to its postal code by shop and go. A store id that is not a number becomes NaN, which
      // equals no store.
      if (!address || !deliveriesTo(address.cep, 'shopgo').some(({ store }) => store.id === storeId)) {
        return { status: 422, body: { message: 'ticket.notServed' } };
      }
      const id = randomBytes(12).toString('hex');
      const ticket: Ticket = { id, cpf: customer.cpf, storeId, address, createdAt: new Date(), ticketStatus: 'OPEN' };
      // Adding at the front keeps the newest first, which the default of `confirm` depends on.
      all.unshift(ticket);
      return ok(ticketRecord(ticket));
    }),
  };
};
