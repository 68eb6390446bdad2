/*
 * Takes a customer through the store's credit card: offer, proposal, decision and provisional
 * card. `acquire` validates a request and puts a proposal at the front of the list, `decide`
 * settles the latest one, and an approval opens the first purchase with a provisional card. The
 * journey of each customer controls what the app shows and whether a proposal is accepted. This
 * state is created with the feature and shared through `world.cardOffers`, so changes made there
 * show in the routes.
 */
import { names } from '../../data/brands.ts';
import { dueDaysOf, domains, offeredCards } from '../../data/cardOffers.ts';
import type { Customer } from '../../data/customers.ts';
import { page } from '../../html.ts';
import { type Answer, content, type Feature, ok, signedIn, type World } from '../../routes.ts';
import { isCpf, textOf } from '../../rules.ts';

const decisions = ['approved', 'denied'] as const;
type Decision = (typeof decisions)[number];

/**
 * A proposal starts as `filled` and changes status in `decide`. It keeps the whole request,
 * because approval reads the card variant from it.
 */
interface Proposal {
  readonly customer: Customer;
  /** Body of the app's request. */
  readonly body: any;
  status: 'filled' | Decision;
}

interface ProvisionalCard {
  readonly cardCode: string;
  readonly cardName: string;
  readonly expirationDate: string;
  /** In reais. */
  readonly limit: number;
  /** Number of purchases left. */
  transactionLimit: number;
}

declare module '../../routes.ts' {
  interface World {
    cardOffers: {
      /** By customer id. Customers without an entry have no offer. */
      readonly journeys: Map<string, 'pre_approved' | 'first_purchase'>;
      /** Whether the campaign of each journey is active. */
      readonly campaigns: Record<'pre_approved' | 'first_purchase', boolean>;
      /** Latest first. */
      readonly proposals: Proposal[];
      /** Returns the card that pays until the real one arrives: for a day, and a limited number of purchases. */
      readonly provisionalCardOf: (customer: Customer) => ProvisionalCard | undefined;
      /** Approves or denies the latest proposal. False when there is none. */
      readonly decide: (decision: Decision) => boolean;
    };
  }
}

/** Helena may pay with the card before it arrives. */
const HELENA = '47381620553';
const HOUR_MS = 60 * 60 * 1000;
/**
 * Builds the 400 answer that the routes use for requests they can't accept, with the reason as its
 * error code.
 */
const refused = (error: string): Answer => ({ status: 400, body: { code: 400, error } });

/** Required fields of a proposal with their formats. */
const rules: Readonly<Record<string, Readonly<Record<string, RegExp>>>> = {
  personalData: {
    completeName: /\S \S/,
    phoneDDD: /^\d\d$/,
    phoneNumber: /^9\d{8}$/,
    email: /@/,
    dateOfBirth: /^\d{4}-\d\d-\d\dT/,
    nationality: /./,
    mothersName: /\S \S/,
    maritalStatus: /./,
    mainIncomeValue: /^\d+(\.\d+)?$/,
  },
  professionalData: { natureOfOccupation: /./, profession: /./ },
  cardData: { dueDay: /^\d+$/, creditBrand: /./, variant: /./ },
};

/**
 * Returns the code of the first problem, or undefined when the body is valid. The CPF and postal
 * code come first, then the groups in the order of `rules`.
 */
function findInvalidField(body: any) {
  if (!isCpf(body?.personalData?.cpf)) return 'personalData.cpf.invalid';
  // Reads `body.personalData` directly, which relies on the CPF check above having rejected a body
  // without it.
  if (!/^\d{8}$/.test(textOf(body.personalData.personalAddress?.cep))) return 'personalData.personalAddress.invalid';
  for (const [group, fields] of Object.entries(rules)) {
    // A missing group or field is tested like a wrong value instead of throwing. A `dueDay` of `x`
    // ends as `cardData.dueDay.invalid`.
    const wrong = Object.entries(fields).find(([field, rule]) => !rule.test(textOf(body[group]?.[field])));
    if (wrong) return `${group}.${wrong[0]}.invalid`;
  }
  return undefined;
}

/**
 * Each call starts a new period of 24 hours and a new count of 3 purchases.
 */
const provisionalCard = (cardName: string): ProvisionalCard => ({
  cardCode: 'CartaoZureItau',
  cardName,
  expirationDate: new Date(Date.now() + 24 * HOUR_MS).toISOString(),
  limit: 1500,
  transactionLimit: 3,
});

/** The store's own credit card: offers, proposals and their decisions. */
export const cardOffers: Feature = (world) => {
  const { accounts, brand } = world;
  const cards = offeredCards[brand];
  // Both accounts must exist before this feature is created, since their ids are read without a
  // check.
  const [ana, helena] = ['52998224725', HELENA].map((cpf) => accounts.byCpf(cpf)!.id) as [string, string];
  const journeys: World['cardOffers']['journeys'] = new Map([
    [ana, 'pre_approved'],
    [helena, 'first_purchase'],
  ]);
  // Helena's card is created with the feature, so it expires a day after that unless an approval
  // replaces it.
  const provisionalCards = new Map([[helena, provisionalCard('Gold')]]);
  const proposals: Proposal[] = [];
  const campaigns = { pre_approved: true, first_purchase: true };
  // Acts on the newest proposal of any customer, even if it was decided before. A denial changes
  // just the status, so the journey that `acquire` removed stays removed.
  const decide = (decision: Decision) => {
    const [latest] = proposals;
    if (!latest) return false;
    latest.status = decision;
    if (decision === 'approved') {
      const { customer, body } = latest;
      // Approval gives back a journey, now `first_purchase`, and replaces any earlier provisional
      // card of the customer.
      journeys.set(customer.id, 'first_purchase');
      provisionalCards.set(customer.id, provisionalCard(textOf(body.cardData.variant)));
    }
    return true;
  };
  const provisionalCardOf = ({ id }: Customer) => {
    const card = provisionalCards.get(id);
    // A card that is used up or expired counts as no card. The stored object itself is returned,
    // so lowering its `transactionLimit` counts for later calls.
    return card && card.transactionLimit > 0 && Date.parse(card.expirationDate) > Date.now() ? card : undefined;
  };
  world.cardOffers = { journeys, campaigns, proposals, provisionalCardOf, decide };

  /** Variants by card network. */
  const variants = Object.fromEntries(
    cards.map(({ creditBrand }) => [
      creditBrand,
      cards.filter((card) => card.creditBrand === creditBrand).map(({ variant }) => variant),
    ]),
  );
  // Turns the journey into a file name: `pre_approved` in the cart gives `pre-approved-cart.svg`.
  // Replacing one underscore is enough for the two journeys.
  const picture = (journey: string, place: 'home' | 'cart') =>
    `{origin}/api/image/cartao/${journey.replace('_', '-')}-${place}.svg`;

  // Any network other than `visa` gets the Mastercard title.
  const benefits = (network: string) =>
    page(
      brand,
      `Benefícios ${network === 'visa' ? 'Visa' : 'Mastercard'}`,
      '<p>Seguro de compras, garantia estendida e atendimento no mundo todo.</p>',
      200,
      true,
    );

  const path = '/api/ecommerce/:brand/nur-card';
  return {
    [`GET ${path}/journey`]: signedIn(({ customer }) => {
      const journey = journeys.get(customer.id);
      return content({
        isPreApproved: journey === 'pre_approved',
        isFirstPurchase: journey === 'first_purchase',
        // Customers who have the card see its benefits there.
        offeredVariants: journey || world.bankSessions.has(customer.id) ? variants : {},
      });
    }),
    'GET /api/my-prizes/:brand/nur-admin/journey/:journey': signedIn(({ params }) => {
      // The cast doesn't check anything at run time, so the test below has to come before
      // `campaigns` is read.
      const journey = params.journey as keyof typeof campaigns;
      if (!(journey in campaigns)) return { status: 404, body: { message: 'no such journey' } };
      return content({
        isActive: campaigns[journey],
        homepageUrl: picture(journey, 'home'),
        cartUrl: picture(journey, 'cart'),
        checkoutUrl: picture(journey, 'cart'),
      });
    }),
    [`GET ${path}/offeredCards`]: signedIn(() =>
      content({
        cards: cards.map((card) => ({
          ...card,
          productName: `${names[brand].store} Vezi ${card.creditBrand} ${card.variant}`,
          monthlyAnnuity: card.annuity < 1 ? 0 : card.annuity / 12,
        })),
      }),
    ),
    [`GET ${path}/dueDays`]: signedIn(({ query }) => {
      // Both variant and network must match, because networks can share a variant name.
      const offered = cards.find(
        ({ variant, creditBrand }) => variant === query.get('variant') && creditBrand === query.get('creditBrand'),
      );
      return offered ? content({ dueDays: dueDaysOf(offered.variant) }) : refused('card.notOffered');
    }),
    [`GET ${path}/domain/:name`]: signedIn(({ params }) => {
      const texts = domains[params.name!];
      return texts ? content(texts) : { status: 404, body: { message: 'no such domain' } };
    }),
    [`POST ${path}/acquire`]: signedIn(({ customer, body }) => {
      // The form is checked before the offer, so a customer without an offer who sends an invalid
      // field hears about the field first.
      const reason = findInvalidField(body);
      if (reason) return refused(reason);
      // `first_purchase` is refused as well, because that customer already has a card to use.
      if (journeys.get(customer.id) !== 'pre_approved') return refused('proposal.notOffered');
      proposals.unshift({ customer, body, status: 'filled' });
      // Uses up the offer: a second valid request is refused with `proposal.notOffered`.
      journeys.delete(customer.id);
      return ok();
    }),
    [`GET ${path}/offerStatus`]: signedIn(({ customer }) => {
      // New proposals go to the front, so the first match is the customer's latest. Without one
      // the status is null, though a provisional card may still be available.
      const latest = proposals.find((proposal) => proposal.customer.id === customer.id);
      return content({
        proposalStatus: latest?.status ?? null,
        hasAvailableVoucher: !!provisionalCardOf(customer),
      });
    }),
    'GET /web/beneficios/:network': ({ params }) => benefits(params.network!),
    'GET /web/beneficios/:network/*': ({ params }) => benefits(params.network!),
    'POST /__card': ({ body }) =>
      decisions.includes(body?.status) && decide(body.status)
        ? ok(proposals.map(({ status }) => status))
        : { status: 400, body: { message: 'there is no proposal, or no such status' } },
  };
};
