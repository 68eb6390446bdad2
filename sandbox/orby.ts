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
 * The partner programme: another company's, which takes this group's tokens. A feature that needs more of it adds a field:
 * `declare module '../../orby.ts' { interface Orby { pages: Map<string, Page> } }`
 */
export interface Orby {
  /** By CPF. Whoever is missing is no member. */
  readonly members: Map<string, OrbyMember>;
  /** The members' points, by CPF. Whoever is missing has no account yet. */
  readonly balances: Map<string, number>;
  /** What members earned and spent, by CPF, the latest first. */
  readonly activities: Map<string, Activity[]>;
  /** When their points expire, by CPF, the next first. */
  readonly expiries: Map<string, Expiry[]>;
  readonly config: ReturnType<typeof orbyConfig>;
  /** What is switched on, by key. */
  readonly features: Record<string, boolean>;
  readonly exchanges: OrbyExchanges;
  readonly prizes: readonly Prize[];
  /** Pages of content, by their ids. */
  readonly pages: Record<string, Page>;
  readonly fraudCheck: FraudCheck;
  /** What members have converted points into. */
  readonly coins: Coins;
  /** Whose bag a cart token opens. */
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
      // Whoever has points that expire soon is told so as the programme opens.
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

/** Where the programme answers members. */
export const MEMBER_API = '/api/orby/app/v3/orby';

/** For what an app may ask with its customer's token, and about that customer alone. */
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
