/*
 * Shows a customer's invitation code with its texts, the vouchers earned through invitations, and
 * whether a given code exists. Vouchers are kept by customer id in a map that is shared with the
 * world, so entries added there appear in the balance and the statement on the next request. The
 * balance is summed from the vouchers each time and not stored. Checking a code needs no sign-in,
 * while the other routes do.
 */
import type { Customer } from '../../data/customers.ts';
import { type Feature, ok, signedIn } from '../../routes.ts';

interface Voucher {
  readonly uniqueKey: string;
  /** Formatted as "YYYY-MM-DD". */
  readonly day: string;
  /**
   * Stored rather than worked out from the day, so a voucher does not expire by itself as time
   * passes.
   */
  readonly status: 'AVAILABLE' | 'USED' | 'EXPIRED';
  /** In reais. */
  readonly value: number;
  /** Name of the friend. */
  readonly name: string;
}

/**
 * Extends the shared World type, which lets other features add vouchers to this map.
 */
declare module '../../routes.ts' {
  interface World {
    /** Vouchers earned by inviting friends, by customer id, newest first. */
    invitationVouchers: Map<string, Voucher[]>;
  }
}

/** In reais, for each friend. */
const VALUE = 20;

const DAY_MS = 86_400_000;
/**
 * A UTC date. Vouchers with the same number of days get the same string, which the grouping by day
 * depends on.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString().slice(0, 10);

/** A voucher is valid for 30 days. */
const vouchersOfAna = (): Voucher[] => [
  { uniqueKey: 'v-9004', day: daysAgo(6), status: 'AVAILABLE', value: VALUE, name: 'Bruno' },
  { uniqueKey: 'v-9003', day: daysAgo(6), status: 'AVAILABLE', value: VALUE, name: 'Carla' },
  { uniqueKey: 'v-9002', day: daysAgo(13), status: 'USED', value: VALUE, name: 'Elisa' },
  { uniqueKey: 'v-9001', day: daysAgo(41), status: 'EXPIRED', value: VALUE, name: 'Davi' },
];

/** Invitations to friends, with a voucher for each friend's first purchase. */
export const memberGetMember: Feature = (world) => {
  const { accounts, brand } = world;
  // The customer has to exist in the accounts, or setup fails. Others start without an entry and
  // are treated as having no vouchers.
  const vouchers = new Map([[accounts.byCpf('52998224725')!.id, vouchersOfAna()]]);
  world.invitationVouchers = vouchers;
  const store = brand === 'ru' ? 'Ruvena' : 'Kelmar';
  const vouchersOf = ({ id }: Customer) => vouchers.get(id) ?? [];
  // Used and expired vouchers add 0. Of Ana's four vouchers two are available, so her balance is
  // 40, shown as "R$ 40,00".
  const balanceOf = (customer: Customer) =>
    vouchersOf(customer).reduce((sum, { status, value }) => sum + (status === 'AVAILABLE' ? value : 0), 0);
  const picture = (name: string) => `{origin}/api/image/premios/${name}.svg`;

  return {
    'GET /api/member-get-member/member/detail': signedIn(({ customer }) => {
      // The code belongs to the account and is the same one that the validation below looks for.
      const code = customer.account.inviteCode;
      return ok({
        code,
        balance: `R$ ${balanceOf(customer).toFixed(2).replace('.', ',')}`,
        about: `<p>1. Envie seu código para quem ainda não é cliente ${store}.</p><p>2. Seu amigo se cadastra no aplicativo com o código.</p><p>3. Quando ele fizer a primeira compra, vocês dois ganham um vale compras de R$ ${VALUE}, que vale por 30 dias.</p>`,
        description: `<p>Convide seus amigos. Na primeira compra de cada um com o seu código, <b>você ganha R$ ${VALUE} em vale compras</b> e seu amigo também.</p>`,
        shareMessage: `Use meu código ${code} no cadastro do aplicativo ${store} e ganhe R$ ${VALUE} na primeira compra: {origin}/cadastro/convide-e-ganhe/${code}`,
        value: VALUE,
        buttonImage: picture('invite-banner'),
        image: picture('invite-header'),
      });
    }),
    'GET /api/member-get-member/v2/statements': signedIn(({ customer }) => {
      const entries = vouchersOf(customer);
      // A set keeps the order of first insertion, so the days stay newest first as long as the
      // vouchers do. Ana's four vouchers fall on three days, and the first group holds two of
      // them.
      const days = new Set(entries.map(({ day }) => day));
      return ok(Array.from(days, (day) => ({ day, statement: entries.filter((entry) => entry.day === day) })));
    }),
    'POST /api/member-get-member/validate-code': ({ body }) => {
      // The code must match exactly, including upper and lower case. The answer does not tell
      // whose code it is.
      const isKnown = accounts.customers.some(({ account }) => account.inviteCode === body.code);
      return isKnown
        ? ok({ message: 'Convite aceito' })
        : { status: 422, body: { message: 'Código de convite inválido' } };
    },
  };
};
