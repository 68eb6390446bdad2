/*
 * Keeps a cashback balance and a list of movements per customer, and lets customers exchange the
 * balance for vouchers. A redemption takes the money at once and leaves a pending movement, which
 * is later completed or cancelled. No timer does this: the routes that read the balance, the
 * movements or a redemption first settle what is due. State is held in memory and shared through
 * the world, so the delay and the outcome of vouchers can be changed while the program runs.
 */
import type { Customer } from '../../data/customers.ts';
import { type Feature, ok, signedIn } from '../../routes.ts';

interface Movement {
  readonly id: number;
  readonly description: string;
  readonly type: 'CREDIT' | 'DEBIT';
  /** Formatted as "YYYY/MM/DD". */
  readonly date: string;
  readonly reversal: boolean;
  /**
   * The one field that changes after creation: settling a voucher moves it from 'PENDING' to
   * 'FINISHED' or 'CANCELLED'.
   */
  status: 'FINISHED' | 'PENDING' | 'CANCELLED' | 'EXPIRED' | 'TO_EXPIRE';
  readonly value: number;
}

interface Redeem {
  readonly customer: Customer;
  /**
   * The same object as in the customer's list of movements, so a new status shows up in both
   * places.
   */
  readonly movement: Movement;
  readonly acceptedAt: number;
}

declare module '../../routes.ts' {
  interface World {
    /**
     * The two maps cannot be replaced, though their entries change. The other two fields may be
     * set at any time and apply from the next settlement.
     */
    cashback: {
      /** In reais, by customer id. */
      readonly balances: Map<string, number>;
      readonly movements: Map<string, Movement[]>;
      /** Time that a voucher takes. */
      settleMs: number;
      /** Makes vouchers fail, and returns the money. */
      refusesVouchers: boolean;
    };
  }
}

const twoDigits = (value: number) => String(value).padStart(2, '0');
/**
 * Dates are in local time, and setDate() carries over month and year ends. The zero padding makes
 * comparing the strings the same as comparing the dates, which the sorting of movements relies on.
 */
function daysFromToday(days: number) {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return `${date.getFullYear()}/${twoDigits(date.getMonth() + 1)}/${twoDigits(date.getDate())}`;
}

const places = ['Compra na loja Paulista', 'Compra no aplicativo', 'Compra na loja Jardins'];

/** Ana's movements of the last months. */
function movementsOfAna(): Movement[] {
  let id = 9000;
  // Ids rise by one with each call, from 9000. `own` is spread last, so it overrides the defaults
  // of a finished credit.
  const add = (days: number, value: number, description: string, own: Partial<Movement> = {}): Movement => ({
    id: id++,
    description,
    type: 'CREDIT',
    date: daysFromToday(days),
    reversal: false,
    status: 'FINISHED',
    value,
    ...own,
  });
  const voucher = { type: 'DEBIT' } as const;
  // The last entry generates 30 purchases, four days apart, with amounts from 5 to under 17 reais.
  // For `at` = 4 the date is 31 days ago, the value is 5 + (148 % 120) / 10 = 7.8, and the place
  // is the second one.
  return [
    add(1, 4.35, 'Compra de ontem', { status: 'PENDING' }),
    add(20, 6.1, 'Saldo do ano passado', { ...voucher, status: 'TO_EXPIRE' }),
    add(-1, 12.8, places[0]!),
    add(-4, 20, 'Vale compra', voucher),
    add(-7, 35, 'Vale compra não emitido', { reversal: true }),
    add(-7, 35, 'Vale compra', { ...voucher, status: 'CANCELLED' }),
    add(-12, 3.2, 'Saldo do ano passado', { ...voucher, status: 'EXPIRED' }),
    ...Array.from({ length: 30 }, (_, at) => add(-15 - 4 * at, 5 + ((at * 37) % 120) / 10, places[at % 3]!)),
  ];
}

const BASE = '/api/cashback/:brand';
/**
 * Rounds an amount in reais to whole cents but keeps it in reais. Without it, floating-point
 * errors would pile up: 0.1 + 0.2 becomes 0.3 again.
 */
const cents = (value: number) => Math.round(value * 100) / 100;

/** Cashback of purchases, which customers turn into shopping vouchers. */
export const cashback: Feature = (world) => {
  const { accounts, brand, settings, vouchers } = world;
  // This customer must exist in the accounts, or setup fails here.
  const ana = accounts.byCpf('52998224725')!.id;
  const state = {
    balances: new Map([[ana, 86.4]]),
    movements: new Map([[ana, movementsOfAna()]]),
    settleMs: 1500,
    refusesVouchers: false,
  };
  world.cashback = state;
  // Entries are never removed, because the ids of new redemptions are derived from the size of
  // this map.
  const redeems = new Map<string, Redeem>();

  const store = brand === 'ru' ? 'Ruvena' : 'Kelmar';
  settings.features.cashback = { isActive: true, isBeta: false };
  settings.cashback = {
    redeem: { timeout: 10_000 },
    info: {
      summary: `Parte do que você gasta no ${store} volta como saldo para a próxima compra.`,
      knowMore: [
        {
          title: 'Como funciona?',
          body: 'A cada compra com seu CPF, uma parte do valor volta para a sua carteira digital. Você acompanha tudo no extrato.',
        },
        {
          title: 'Quando recebo?',
          body: 'O saldo aparece como pendente no mesmo dia e fica disponível depois de 7 dias, quando passa o prazo de troca.',
        },
        {
          title: 'Como usar?',
          body: 'Troque o saldo por um vale compra a partir de R$ 1,00. No caixa, digite o seu CPF e o desconto entra sozinho.',
        },
        {
          title: 'Até quando vale?',
          body: 'O saldo vale por 12 meses. Avisamos no extrato o que está perto de expirar.',
        },
        {
          body: 'Não participam: bebidas alcoólicas, cigarros, fórmulas infantis, recargas e vale-presentes.',
        },
      ],
    },
  };

  const balanceOf = ({ id }: Customer) => state.balances.get(id) ?? 0;
  // Every change of a balance made here passes through this rounding. A negative amount takes
  // money away.
  const change = (customer: Customer, by: number) => state.balances.set(customer.id, cents(balanceOf(customer) + by));
  const movementsOf = ({ id }: Customer) => {
    const list = state.movements.get(id) ?? [];
    // Stores the list even if it was just created, so that a movement pushed onto it later is not
    // lost.
    state.movements.set(id, list);
    return list;
  };

  /** Completes the vouchers whose time has come, or returns their money. */
  function settleDue() {
    for (const { customer, movement, acceptedAt } of redeems.values()) {
      // The status check makes each voucher settle once, however often this runs. With the default
      // of 1500 ms, a voucher stays pending until that time has passed since it was accepted.
      if (movement.status !== 'PENDING' || Date.now() < acceptedAt + state.settleMs) continue;
      movement.status = state.refusesVouchers ? 'CANCELLED' : 'FINISHED';
      // A refused voucher gives back exactly what the redemption took. Otherwise the value moves
      // to the customer's voucher balance and is added as a prize.
      if (state.refusesVouchers) change(customer, movement.value);
      else {
        vouchers.set(customer.id, cents((vouchers.get(customer.id) ?? 0) + movement.value));
        world.addVoucherPrize(customer, movement.value);
      }
    }
  }

  return {
    [`GET ${BASE}/wallet/balance`]: signedIn(({ customer }) => {
      settleDue();
      return ok({ value: balanceOf(customer) });
    }),
    [`GET ${BASE}/wallet/balance/transactions-pagination`]: signedIn(({ customer, query }) => {
      settleDue();
      // Statuses come as a comma-separated list. Without one the list is [''], which matches no
      // movement.
      const wanted = (query.get('status') ?? '').split(',').map((status) => status.trim());
      // Pages count from one here: page 2 with the default size of 15 takes entries 15 to 29.
      const [page, size] = [Number(query.get('page')) || 1, Number(query.get('size')) || 15];
      const direction = query.get('order') === 'desc' ? -1 : 1;
      const found = movementsOf(customer)
        .filter(({ status }) => wanted.includes(status))
        .toSorted((a, b) => direction * (a.date.localeCompare(b.date) || a.id - b.id));
      return ok(found.slice((page - 1) * size, page * size));
    }),
    [`POST ${BASE}/redeem`]: signedIn(({ customer, body }) => {
      const { product, value } = body as { readonly product: unknown; readonly value: unknown };
      // The value has to be a positive number no greater than the balance. Checking before any
      // change means that a refusal leaves no trace.
      if (product !== 'giftcard' || typeof value !== 'number' || value <= 0 || value > balanceOf(customer)) {
        return { status: 422, body: { message: 'redeem.invalidValue' } };
      }
      // Starts at 20000, well above the ids of the prepared movements, which begin at 9000.
      const movement: Movement = {
        id: 20_000 + redeems.size,
        description: 'Vale compra',
        type: 'DEBIT',
        date: daysFromToday(0),
        reversal: false,
        status: 'PENDING',
        value,
      };
      movementsOf(customer).push(movement);
      // Taken when the request is accepted, not when the voucher is ready, so the same money
      // cannot be redeemed twice in the meantime.
      change(customer, -value);
      const redeemId = `r-${redeems.size + 1}`;
      redeems.set(redeemId, { customer, movement, acceptedAt: Date.now() });
      return ok({ redeemId });
    }),
    [`GET ${BASE}/redeem/:id`]: signedIn(({ customer, params }) => {
      settleDue();
      const redeem = redeems.get(params.id!);
      // The customer is compared by identity. A redemption of someone else gets the same 404 as an
      // unknown id.
      if (redeem?.customer !== customer) return { status: 404, body: { message: 'redeem.notFound' } };
      return ok({ status: redeem.movement.status, value: redeem.movement.value });
    }),
  };
};
