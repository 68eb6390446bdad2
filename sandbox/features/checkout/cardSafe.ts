/*
 * Keeps the customers' saved cards in memory and answers which kind of card a number belongs to.
 * The list lives in the world by customer id, and checkout reads it and saves new cards through
 * `keepCard`. The number and expiry checks are exported, so the same rules hold for saving and
 * paying.
 */
import type { Customer } from '../../data/customers.ts';
import { formOfCard, type PaymentForm, paymentForms } from '../../data/paymentForms.ts';
import { type Answer, content, type Feature, ok, signedIn } from '../../routes.ts';
import { digitsOf, textOf } from '../../rules.ts';

interface SafeCard {
  tokenId: string;
  holderName: string;
  /** The number itself is not stored. */
  maskedCardNumber: string;
  /** "08/2027" */
  validTo: string;
  /**
   * Matches the `code` of a payment form; checkout uses it to find the kind of a saved card.
   */
  cardCode: string;
  cardBrand: string;
  nurCard: boolean;
  dateCreated: string;
}

declare module '../../routes.ts' {
  interface World {
    /** Saved cards by customer id. */
    safeCards: Map<string, SafeCard[]>;
    /** Saves a card for later purchases. Returns the reason if it can't be saved. */
    keepCard: (customer: Customer, card: { number: string; holderName: string; validTo: string }) => string | undefined;
  }
}

const refusal = (status: number, error: string): Answer => ({ status, body: { code: status, error } });

/** Whether the number has ten to nineteen digits and a valid check digit. */
export function isCardNumber(digits: string) {
  // Luhn check: from the right, every second digit is doubled, and 9 is taken off results above 9,
  // so 7 counts as 14 - 9 = 5. "0000000018" gives 8 + 2 = 10 and passes. Text that isn't digits
  // makes the sum NaN, and the pattern refuses it.
  const sum = Array.from(digits, Number)
    .toReversed()
    .map((digit, i) => (i % 2 ? digit * 2 : digit))
    .reduce((total, value) => total + (value > 9 ? value - 9 : value), 0);
  return /^\d{10,19}$/.test(digits) && sum % 10 === 0;
}

/** A card is valid until the end of its month. */
export function isExpired(validTo: string) {
  // `Date` counts months from 0, so "08/2027" gives the first of September, the moment the card
  // stops being valid. Malformed text compares as false and counts as expired.
  const [month, year] = validTo.split('/').map(Number);
  return !(month! >= 1 && month! <= 12 && new Date(year!, month!) > new Date());
}

const inYears = (years: number) => `08/${new Date().getFullYear() + years}`;

/** The customers' saved cards, and the kinds of cards. */
export const cardSafe: Feature = (world) => {
  let created = 0;
  // Only the last four digits are kept: a form of 16 digits gives twelve asterisks before them.
  const newCard = (holderName: string, form: PaymentForm, lastDigits: string, validTo: string): SafeCard => ({
    tokenId: `card-${++created}`,
    holderName,
    maskedCardNumber: `${'*'.repeat(form.cardNumberSize - 4)}${lastDigits}`,
    validTo,
    cardCode: form.code,
    cardBrand: form.name,
    nurCard: form.nurCard,
    dateCreated: new Date().toISOString(),
  });
  const byCode = (code: string) => paymentForms.find((form) => form.code === code)!;
  const ana = world.accounts.byCpf('52998224725')!;
  const holder = `${ana.firstName} ${ana.lastName}`;
  // The sample customer starts with two valid cards and one that expired in an earlier year,
  // whatever the current year is.
  world.safeCards = new Map([
    [
      ana.id,
      [
        newCard(holder, byCode('CartaoVisa'), '4821', inYears(3)),
        newCard(holder, byCode('CartaoMastercard'), '1177', inYears(2)),
        newCard(holder, byCode('ELO'), '0932', inYears(-1)),
      ],
    ],
  ]);
  const cardsOf = (id: string) => world.safeCards.get(id) ?? [];
  world.keepCard = ({ id }, { number, holderName, validTo }) => {
    const form = formOfCard(number);
    // Comes before the other checks, so a kind of card that can't be saved gets its own reason
    // even if other fields are wrong.
    if (form && !form.saveOnSafe) return 'card.not.allowed.to.save';
    // The pattern asks for a two-digit month, which `isExpired` alone wouldn't: "8/2027" is
    // refused.
    if (!form || !isCardNumber(number) || !/^\d\d\/\d{4}$/.test(validTo) || isExpired(validTo) || !holderName) {
      return 'cardSafe.save.error';
    }
    world.safeCards.set(id, [...cardsOf(id), newCard(holderName, form, number.slice(-4), validTo)]);
    return undefined;
  };

  return {
    'GET /api/ecommerce/:brand/v2/checkout/cardSafe': signedIn(({ customer }) =>
      content({ tokens: cardsOf(customer.id).map((card) => ({ ...card, expired: isExpired(card.validTo) })) }),
    ),
    'POST /api/ecommerce/:brand/v2/checkout/cardSafe': signedIn(({ customer, body }) => {
      const reason = world.keepCard(customer, {
        number: textOf(body?.cardNumber),
        holderName: textOf(body?.holderName).trim(),
        validTo: textOf(body?.expirationDate),
      });
      return reason ? refusal(400, reason) : ok();
    }),
    'DELETE /api/ecommerce/:brand/v2/checkout/cardSafe/:token': signedIn(({ customer, params }) => {
      const cards = cardsOf(customer.id);
      const others = cards.filter(({ tokenId }) => tokenId !== params.token);
      // Equal lengths mean that no card of this customer has the token.
      if (others.length === cards.length) return refusal(400, 'cardSafe.delete.error');
      world.safeCards.set(customer.id, others);
      return ok();
    }),
    'GET /api/ecommerce/:brand/v2/checkout/card/:digits': signedIn(({ params }) => {
      const digits = digitsOf(params.digits);
      // Fewer than six digits aren't looked up and give the 404.
      const form = digits.length < 6 ? undefined : formOfCard(digits);
      return form ? content(form.code) : refusal(404, 'card.notFound');
    }),
    'GET /api/ecommerce/:brand/v2/checkout/nurVoucher': signedIn(({ customer }) =>
      content(world.cardOffers.provisionalCardOf(customer) ?? null),
    ),
  };
};
