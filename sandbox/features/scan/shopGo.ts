import { randomBytes } from 'node:crypto';

import type { Address } from '../../data/customers.ts';
import { deliveriesTo } from '../../data/deliveries.ts';
import { type Feature, ok, signedIn } from '../../routes.ts';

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
    /** Carts that customers leave in the store to be brought home. */
    tickets: {
      /** The latest first. */
      readonly all: readonly Ticket[];
      /** An employee has taken the cart of the latest ticket, or of the one with this id. */
      readonly confirm: (id?: string, status?: TicketStatus) => boolean;
    };
  }
}

const FREIGHT = 9.9;
const TWO_HOURS_MS = 7_200_000;
const two = (value: number) => String(value).padStart(2, '0');
const dayOf = (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
/** Local time, as this back-end writes it. */
const written = (date: Date) =>
  `${dayOf(date)}T${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}.000`;

const told = ({ id, ticketStatus, createdAt, confirmedAt = createdAt, address }: Ticket) => ({
  id,
  ticketStatus,
  createdDate: written(createdAt),
  estimatedDelivery: written(new Date(+confirmedAt + TWO_HOURS_MS)),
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

/** The store brings home what the customer has put into the trolley. */
export const shopGo: Feature = (world) => {
  const all: Ticket[] = [];
  world.tickets = {
    all,
    confirm(id = all[0]?.id, status = 'CONFIRMED') {
      const ticket = all.find((one) => one.id === id);
      if (ticket) Object.assign(ticket, { ticketStatus: status, confirmedAt: new Date() });
      return !!ticket;
    },
  };
  const notFound = { status: 404, body: { message: 'ticket.notFound' } };

  return {
    'POST /__tickets': ({ body }) => {
      const { id, status = 'CONFIRMED' } = body ?? {};
      if (!statuses.includes(status)) return { status: 400, body: { message: `one of ${statuses.join(', ')}` } };
      return world.tickets.confirm(id, status) ? ok(all.map(told)) : notFound;
    },

    'GET /api/ecommerce/:brand/shopgo/ticket/list': signedIn(({ customer }) => {
      const today = dayOf(new Date());
      return ok(all.filter(({ cpf, createdAt }) => cpf === customer.cpf && dayOf(createdAt) === today).map(told));
    }),
    'GET /api/ecommerce/:brand/shopgo/ticket/:id': signedIn(({ params, customer }) => {
      const ticket = all.find(({ id, cpf }) => id === params.id && cpf === customer.cpf);
      return ticket ? ok(told(ticket)) : notFound;
    }),
    'POST /api/ecommerce/:brand/shopgo/ticket/create': signedIn(({ body, customer }) => {
      const address = customer.account.addresses.find(({ id, active }) => id === body?.addressId && active);
      const storeId = Number(body?.storeId);
      if (!address || !deliveriesTo(address.cep, 'shopgo').some(({ store }) => store.id === storeId)) {
        return { status: 422, body: { message: 'ticket.notServed' } };
      }
      const id = randomBytes(12).toString('hex');
      const ticket: Ticket = { id, cpf: customer.cpf, storeId, address, createdAt: new Date(), ticketStatus: 'OPEN' };
      all.unshift(ticket);
      return ok(told(ticket));
    }),
  };
};
