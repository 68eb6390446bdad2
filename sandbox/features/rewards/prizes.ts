/*
 * Answers the app's questions about earning points through one GraphQL route. `readQuery` splits
 * the query into fields, each field's name picks a resolver from `world.prizeFields`, and the
 * result passes through `select` before it is stored under the field's alias. Resolvers read
 * `world.prizes` and `world.orby` when they are called, so a change made through `POST /__prizes`
 * shows in the next answer. The wallet adds its resolvers to the same record, so this feature has
 * to run first.
 */
import type { Customer } from '../../data/customers.ts';
import { readQuery, select } from '../../graphql.ts';
import { type Call, type Feature, ok, signedIn } from '../../routes.ts';

type Answered = Call & { readonly customer: Customer };
/** Resolves a field of the prizes' GraphQL back-end. An error that it throws is shown to the customer. */
type PrizeField = (call: Answered, args: Readonly<Record<string, unknown>>) => unknown;

interface Rate {
  readonly moneyAmount: number;
  readonly orby: number;
  readonly startsAt: string;
  readonly endsAt?: string;
  readonly isLinkedToGoal: boolean;
}

declare module '../../routes.ts' {
  interface World {
    /** Resolvers by name of the query's outermost field. */
    prizeFields: Record<string, PrizeField>;
    prizes: {
      /** Amount spent this month in reais, by customer id. */
      readonly progress: Map<string, number>;
      /** Higher earning rate for a few days; null without a campaign. */
      promotionalRule: Rate | null;
      missions: Record<string, unknown>[];
    };
  }
}

const twoDigits = (value: number) => String(value).padStart(2, '0');
/** Returns a day of this month, or of a later one, in local time. */
function day(number: number, monthsAhead = 0) {
  const now = new Date();
  // `Date` carries months and days over, which callers rely on: `day(0, 2)` is day 0 of the month
  // after next, that is the last day of next month, and it also works across the turn of the year.
  const date = new Date(now.getFullYear(), now.getMonth() + monthsAhead, number);
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

/**
 * `own` is spread last, so a mission can replace the defaults, as `goal: 40` does, as well as add
 * a name and points.
 */
const mission = (id: string, picture: string, own: Record<string, unknown>) => ({
  id,
  startsAt: `${day(1)}T00:00:00.000Z`,
  endsAt: `${day(0, 2)}T23:59:59.000Z`,
  image: `{origin}/api/image/premios/${picture}.svg`,
  completedAt: null,
  goal: 1,
  maxConclusions: 1,
  timesAchieved: 0,
  ...own,
});

/**
 * A function, so that the dates are worked out when the feature starts and not when the module
 * loads. They stay fixed from then on.
 */
const missions = () => [
  mission('m-101', 'mission-cafe', {
    name: 'Compre 2 pacotes de café e 1 litro de leite',
    description:
      'Leve 2 pacotes de café torrado de 500 g e 1 litro de leite na mesma compra e informe seu CPF no caixa. Vale para todas as marcas, nas lojas e no aplicativo. Os pontos chegam em até 3 dias.',
    orbyCredits: 300,
    maxConclusions: 3,
    timesAchieved: 1,
  }),
  mission('m-102', 'mission-limpeza', {
    name: 'Gaste R$ 40 em produtos de limpeza da nossa marca',
    description:
      'Some R$ 40,00 em produtos de limpeza da nossa marca até o fim do mês. Informe seu CPF em cada compra.',
    orbyCredits: 500,
    goal: 40,
  }),
  mission('m-103', 'mission-feira', {
    name: 'Leve 3 kg de frutas da estação',
    description: 'Escolha as frutas da estação na feira da loja e leve 3 kg ou mais na mesma compra.',
    orbyCredits: 200,
    maxConclusions: 0,
  }),
];

const GOAL = 150;

/** Points for purchases: the month's mission, missions with selected products, and the earning rate. */
export const prizes: Feature = (world) => {
  const { remoteConfig, settings } = world;
  // Keyed by customer id. The resolvers and `POST /__prizes` share this map; a customer without an
  // entry has spent 0.
  const progress = new Map([['1001', 100]]);
  world.prizes = { progress, promotionalRule: null, missions: missions() };
  remoteConfig.isNewLayoutMyPrizes = true;
  remoteConfig.isOrbyPinCodeEnabled = true;
  settings.myPrizes = { orby: { siteUrl: '{origin}/web/orby' } };
  settings.myPrizesInfo = {
    orbyPointsLimit: 500,
    nonParticipatingCategories: 'Bebidas alcoólicas, cigarros, fórmulas infantis, recargas e vale-presentes.',
  };

  const boughtBy = ({ customer }: Answered) => progress.get(customer.id) ?? 0;
  const isMember = ({ customer }: Answered) => world.orby.balances.has(customer.cpf);
  // Assigned as a whole, which would drop resolvers that were registered earlier.
  world.prizeFields = {
    createBaseline: () => ({ year_month: day(1).slice(0, 7) }),
    // Membership is having an entry in the balances, even one of 0. Others get null instead of an
    // error, so the rest of their query still succeeds.
    orbySecurityCode: (call) => (isMember(call) ? { pinCode: `48${call.customer.id}` } : null),
    progress: boughtBy,
    goals: (call) => [
      {
        id: 'g-1',
        value: GOAL,
        coins_achieved: null,
        is_achieved: boughtBy(call) >= GOAL,
        is_available: true,
        activated_at: `${day(1)}T08:00:00.000Z`,
        order: 1,
        points: 1500,
      },
    ],
    orbyStatus: (call) => ({ isActive: isMember(call) }),
    orbyCreditsRule: () => {
      const { promotionalRule } = world.prizes;
      const defaultRule = { moneyAmount: 10, orby: 5, startsAt: `${day(1)}T00:00:00`, isLinkedToGoal: true };
      // A campaign replaces the rate at the top level, so 10 reais earn 10 points instead of 5.
      // Both rules are returned beside it, which lets the app compare them. The campaign's dates
      // are not checked here: the rule applies as long as it is set.
      const { moneyAmount, orby } = promotionalRule ?? defaultRule;
      return { moneyAmount, orby, defaultRule, promotionalRule };
    },
    allMissions: () => world.prizes.missions,
  };

  return {
    'POST /api/my-prizes/graphql': signedIn((call) => {
      const { query, variables } = call.body as {
        readonly query: string;
        readonly variables?: Record<string, unknown>;
      };
      try {
        // Fields are resolved in the order of the query and nothing is awaited, so resolvers must
        // return their value directly. If one throws, the answers of the others are dropped, but
        // changes that earlier resolvers made remain.
        const answers = readQuery(query, variables).map((field) => {
          const answer = world.prizeFields[field.name];
          if (!answer) throw new Error(`there is no field "${field.name}"`);
          return [field.alias, select(answer(call, field.args), field)] as const;
        });
        return ok({ data: Object.fromEntries(answers) });
      } catch (error) {
        const { message } = error as Error;
        // Failures go out through `ok` with null data, since the error travels in the GraphQL body
        // and not in the status.
        return ok({ data: null, errors: [{ message, customMessage: message }] });
      }
    }),

    'POST /__prizes': ({ body }) => {
      // The three switches are independent: a value that is absent or of another type leaves its
      // setting as it was. `bought` replaces the amount spent, so 150 reaches the goal.
      const { isNewLayout, hasCampaign, bought } = body as Readonly<Record<string, unknown>>;
      if (typeof isNewLayout === 'boolean') remoteConfig.isNewLayoutMyPrizes = isNewLayout;
      if (typeof bought === 'number') progress.set('1001', bought);
      if (typeof hasCampaign === 'boolean') {
        const [startsAt, endsAt] = [`${day(5)}T00:00:00`, `${day(12)}T23:59:59`];
        world.prizes.promotionalRule = hasCampaign
          ? { moneyAmount: 10, orby: 10, startsAt, endsAt, isLinkedToGoal: false }
          : null;
      }
      return ok();
    },
  };
};
