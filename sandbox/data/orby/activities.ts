/*
 * Generates sample point statements and expiry records for a partner's programme. A fixed list of
 * templates is repeated until the wanted count is reached, with the points rising on each round
 * and the dates going further back. Expiry records come from pairs of points and days instead.
 * Dates are worked out from the clock at each call, so the data stays recent however long the
 * program runs.
 */
import type { Partner } from './prizes.ts';

/** Transaction that earned or spent points, as the statement receives it. */
export interface Activity {
  readonly IconUrl: string;
  readonly StatusCode: string;
  readonly DisplayTransactionType: string;
  /**
   * Positive for spent points too; `TypeCode` tells the direction.
   */
  readonly DisplayTransactionValue: number;
  readonly TxnPartnerSubType_c: string | null;
  readonly SubTypeMeaning: string | null;
  readonly Description: string;
  /** Partner of the transaction; null for the programme's own. */
  readonly PartyName: string | null;
  readonly TransactionDate: string;
  readonly TypeCode: string | null;
  /**
   * Either this or `AccrualItems` is filled, never both. A cancelled exchange still fills this
   * one, so check `StatusCode` before adding up.
   */
  readonly RedemptionItems: { readonly Value: number } | null;
  readonly AccrualItems: { readonly AccrualedValue: number } | null;
}

/** Points that expire on the same day. */
export interface Expiry {
  readonly AccrualedTotal: number;
  readonly ExpirationDt: string;
}

interface Kind {
  readonly title: string;
  readonly picture: string;
  readonly party: string | null;
  readonly about: string;
  readonly isEarned?: boolean;
  readonly isCancelled?: boolean;
  /** Title of a purchase at a partner's till. */
  readonly till?: string;
}

/**
 * 24 * 60 * 60 * 1000 milliseconds.
 */
const DAY_MS = 86_400_000;

function kindsFor(host: Partner): readonly (readonly [points: number, kind: Kind])[] {
  // Every host other than "KE" gets the second name.
  const name = host === 'KE' ? 'Kelmar' : 'Ruvena';
  const own = { picture: name.toLowerCase(), party: name };
  return [
    [1140, { ...own, title: 'Compra', about: `Compra na loja ${name} Paulista`, isEarned: true }],
    [9990, { title: 'Troca', picture: 'troca', party: name, about: 'Cafeteira expressa 15 bar' }],
    [320, { title: 'Compra', picture: 'saludra', party: 'Saludra', about: 'Compra no site', isEarned: true }],
    [2500, { title: 'Troca', picture: 'troca', party: name, about: 'Vale-compra de R$ 25', isCancelled: true }],
    [5000, { title: 'Transferência', picture: 'vezi', party: 'Vezi', about: 'Pontos Vezi', isEarned: true }],
    [860, { ...own, title: 'Pagamento no caixa', about: 'Cupom 004871', till: 'Desconto na compra' }],
    [150, { title: 'Bônus', picture: 'troca', party: null, about: 'Presente de aniversário', isEarned: true }],
  ];
}

/** Returns sample activities, latest first. */
export function activitiesFor(host: Partner, count: number): Activity[] {
  const kinds = kindsFor(host);
  return Array.from({ length: count }, (_, i) => {
    // The remainder stays below the length of a list that is not empty, so the `!` holds.
    const [points, kind] = kinds[i % kinds.length]!;
    // Adds 10 points per full round, so that repeats differ. For i = 9 the template is number 2
    // with 320 points, the round is 1 and the value 330, dated 2 + 45 = 47 days ago.
    const value = points + 10 * Math.floor(i / kinds.length);
    return {
      IconUrl: `{origin}/api/image/produtos/orby/${kind.picture}.svg`,
      StatusCode: kind.isCancelled ? 'ORA_TXN_STAT_CNCL' : 'ORA_TXN_STAT_PROCESSED',
      DisplayTransactionType: kind.title,
      DisplayTransactionValue: value,
      TxnPartnerSubType_c: kind.till ? 'TXN_PDV' : null,
      SubTypeMeaning: kind.till ?? null,
      Description: kind.about,
      PartyName: kind.party,
      TransactionDate: new Date(Date.now() - (2 + 5 * i) * DAY_MS).toISOString().slice(0, 10),
      TypeCode: kind.isEarned ? 'ORA_TXN_ACC' : 'ORA_TXN_RED',
      RedemptionItems: kind.isEarned ? null : { Value: value },
      AccrualItems: kind.isEarned ? { AccrualedValue: value } : null,
    };
  });
}

/**
 * Gives the day in UTC: at 22:00 in São Paulo, three hours behind, inDays(0) is already tomorrow's
 * date.
 */
const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString().slice(0, 10);

/** Creates expiry records from points and the days until they expire. */
export const expiries = (...all: readonly (readonly [points: number, days: number])[]): Expiry[] =>
  all.map(([AccrualedTotal, days]) => ({ AccrualedTotal, ExpirationDt: inDays(days) }));
