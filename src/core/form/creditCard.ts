/*
 * Masks card fields during typing and reports how complete they are. Both functions take a list of
 * fields and return results for those alone. The card type, detected from the number's digits,
 * sets the grouping, the maximum length and the size of the security code.
 */
import { cvv, expirationDate, number as cardNumber } from 'card-validator';

import { ZOVCreditCardValidationStatusEnum as Status } from '@/core/enums/ZOVCreditCardValidationStatusEnum';
import { digitsOf } from '@/utils/digitsOf';

type Field = 'number' | 'expiry' | 'cvc' | 'name';
type Card = Partial<Readonly<Record<Field, string>>>;
interface Options {
  /** Whether the card is saved, so that only its security code is entered. */
  readonly isSafeCard?: boolean;
  readonly cvc?: { readonly maxLength?: number };
}

/** Replacement text for `creditCardLastDigitsExtractorRegex`, whose group `$1` holds the last digits. */
export const CREDIT_CARD_MASKED_NUMBERS = '**** **** **** $1';

/**
 * Stands in while the digits don't settle on one card type, for example when the number is empty.
 */
const unknownType = { gaps: [4, 8, 12], lengths: [19], code: { size: 3 } };

const typeOf = (card: Card) => cardNumber(digitsOf(card.number)).card ?? unknownType;
/**
 * For a saved card, the given length wins. If it is missing or zero, the size comes from the card
 * type.
 */
const codeSize = (card: Card, { isSafeCard, cvc }: Options) => (isSafeCard && cvc?.maxLength) || typeOf(card).code.size;

function maskNumber(card: Card) {
  const { gaps, lengths } = typeOf(card);
  const digits = digitsOf(card.number).slice(0, Math.max(...lengths));
  // Keeps the group starts that the digits have passed, so no space trails. `4111` has one group,
  // and `41111` gives starts 0 and 4, hence `4111 1`.
  const starts = [0, ...gaps].filter((start) => start < digits.length);
  return starts.map((start, index) => digits.slice(start, starts[index + 1])).join(' ');
}

function maskExpiry(expiry?: string) {
  const digits = digitsOf(expiry).slice(0, 4);
  // No month starts with 2 to 9, so `5` becomes `05`. A `1` waits, since 10 to 12 may follow.
  if (/^[2-9]$/.test(digits)) return `0${digits}`;
  // The slash comes with the third digit. After `12` it would return each time the user deleted
  // it.
  return digits.length > 2 ? `${digits.slice(0, 2)}/${digits.slice(2)}` : digits;
}

/** Returns the masked values of the given fields only. */
export function creditCardMask<F extends Field>(fields: readonly F[], card: Card, options: Options = {}) {
  // Functions, so that only the requested fields are computed.
  const masks: Record<Field, () => string> = {
    number: () => maskNumber(card),
    expiry: () => maskExpiry(card.expiry),
    cvc: () => digitsOf(card.cvc).slice(0, codeSize(card, options)),
    name: () => card.name ?? '',
  };
  return Object.fromEntries(fields.map((field) => [field, masks[field]()])) as Record<F, string>;
}

const toFieldStatus = ({ isValid, isPotentiallyValid }: { isValid: boolean; isPotentiallyValid: boolean }) =>
  isValid ? Status.VALID : isPotentiallyValid ? Status.INCOMPLETE : Status.INVALID;
const toStatus = (isComplete: boolean) => (isComplete ? Status.VALID : Status.INCOMPLETE);

/** Returns how complete the given fields are. `numberRules.maxLength` counts the number's spaces too. */
export function creditCardValidator<F extends Field>(
  fields: readonly F[],
  card: Card,
  numberRules?: { readonly maxLength?: number } | null | false,
  options: Options = {},
) {
  const checks: Record<Field, () => Status> = {
    // Compares the length alone, spaces included. Without rules the number stays incomplete,
    // whatever its digits.
    number: () => toStatus(Boolean(numberRules) && card.number?.length === (numberRules || {}).maxLength),
    expiry: () => toFieldStatus(expirationDate(card.expiry ?? '')),
    cvc: () => toFieldStatus(cvv(card.cvc ?? '', codeSize(card, options))),
    name: () => toStatus(Boolean(card.name)),
  };
  const status = Object.fromEntries(fields.map((field) => [field, checks[field]()])) as Record<F, Status>;
  // An empty list of fields counts as valid.
  return { status, valid: fields.every((field) => status[field] === Status.VALID) };
}
