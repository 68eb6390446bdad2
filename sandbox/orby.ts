import { activitiesFor, type Activity, expiries, type Expiry } from './data/orby/activities.ts';
import { type Coins, newCoins } from './data/orby/coins.ts';
import { orbyConfig, orbyFeatures } from './data/orby/config.ts';
import { giftCardsFor } from './data/orby/giftCards.ts';
import { knownMembers, newMember, type OrbyMember } from './data/orby/members.ts';
import { contentPages, type Page } from './data/orby/pages.ts';
import { type Partner, type Prize, prizesFor } from './data/orby/prizes.ts';
import { FraudCheck } from './fraudCheck.ts';
import { OrbyBags } from './orbyBags.ts';
import { OrbyExchanges } from './orbyExchanges.ts';
import { type Call, type Handler, type signedIn, unauthorized, type World } from './routes.ts';

/**
 * State of the partner programme, which another company runs and which accepts this group's tokens. Features can add
 * fields: `declare module '../../orby.ts' { interface Orby { pages: Map<string, Page> } }`
 */
export interface Orby {
  /** Members by CPF. Customers who are missing haven't joined. */
  readonly members: Map<string, OrbyMember>;
  /** Points by CPF. Missing for members without a points account. */
  readonly balances: Map<string, number>;
  /** Activities by CPF, latest first. */
  readonly activities: Map<string, Activity[]>;
  /** Expiring points by CPF, earliest date first. */
  readonly expiries: Map<string, Expiry[]>;
  readonly config: ReturnType<typeof orbyConfig>;
  /** Feature switches by key. */
  readonly features: Record<string, boolean>;
  readonly exchanges: OrbyExchanges;
  readonly prizes: readonly Prize[];
  /** Content pages by ID. */
  readonly pages: Record<string, Page>;
  readonly fraudCheck: FraudCheck;
  /** Coins that members buy with points. */
  readonly coins: Coins;
  /** Members by the cart token that was issued to them. */
  readonly cartTokens: Map<string, OrbyMember>;
  readonly bags: OrbyBags;
}

declare module './routes.ts' {
  interface World {
    orby: Orby;
  }
}

const [ANA, HELENA] = ['52998224725', '47381620553'];

export function createOrby({ brand, accounts, send }: World): Orby {
  const host = brand.toUpperCase() as Partner;
  const prizes = [...prizesFor(host), ...giftCardsFor(host)];
  const exchanges = new OrbyExchanges(prizes);
  exchanges.addPast(ANA);
  const known = accounts.customers.filter(({ cpf }) => cpf in knownMembers);
  return {
    members: new Map(
      known.map((customer) => [customer.cpf, newMember(customer, knownMembers[customer.cpf]!.StatusCode)]),
    ),
    balances: new Map(
      known.flatMap(({ cpf }) => {
        const { points } = knownMembers[cpf]!;
        return points === undefined ? [] : [[cpf, points]];
      }),
    ),
    activities: new Map([
      [ANA, activitiesFor(host, 30)],
      [HELENA, activitiesFor(host, 5)],
    ]),
    expiries: new Map([
      [ANA, expiries([1200, 61], [3480, 152], [7665, 244])],
      // Points that expire within 30 days open a notice at the start.
      [HELENA, expiries([1250, 12], [300, 103])],
    ]),
    config: orbyConfig(),
    features: orbyFeatures(),
    exchanges,
    prizes,
    pages: contentPages(host, prizes),
    fraudCheck: new FraudCheck(send),
    coins: newCoins(),
    cartTokens: new Map(),
    bags: new OrbyBags(),
    storeVisits: [],
  };
}

/** Changes a member's balance and adds the change to the statement, which shows amounts without a sign. */
export function bookPoints({ balances, activities }: Orby, cpf: string, points: number, type: string, about: string) {
  const value = Math.abs(points);
  const activity: Activity = {
    IconUrl: '{origin}/api/image/produtos/orby/troca.svg',
    StatusCode: 'ORA_TXN_STAT_PROCESSED',
    DisplayTransactionType: type,
    DisplayTransactionValue: value,
    TxnPartnerSubType_c: null,
    SubTypeMeaning: null,
    Description: about,
    PartyName: null,
    TransactionDate: new Date().toISOString(),
    TypeCode: points > 0 ? 'ORA_TXN_ACC' : 'ORA_TXN_RED',
    RedemptionItems: points > 0 ? null : { Value: value },
    AccrualItems: points > 0 ? { AccrualedValue: value } : null,
  };
  balances.set(cpf, (balances.get(cpf) ?? 0) + points);
  activities.set(cpf, [activity, ...(activities.get(cpf) ?? [])]);
}

/** Base path of the endpoints for members. */
export const MEMBER_API = '/api/orby/app/v3/orby';

/**
 * Wraps a handler so that it requires an app's subscription key and its customer's token, and answers only about that
 * customer.
 */
export const fromHost =
  (answer: Parameters<typeof signedIn>[0]): Handler =>
  (call: Call) => {
    const { customer, headers, params } = call;
    if (!/^[\da-f]{32}$/.test(String(headers['ocp-apim-subscription-key']))) {
      return { status: 401, body: { statusCode: 401, message: 'Access denied due to invalid subscription key.' } };
    }
    if (!customer) return unauthorized('Invalid access token');
    const isOwn = customer.cpf === (params.cpf ?? customer.cpf);
    if (!isOwn || !/^(RU|KE|OB)$/.test(String(headers.originapp))) return { status: 403, body: {} };
    return answer({ ...call, customer });
  };

export const notFound = { status: 404, body: { title: 'Not Found' } };
