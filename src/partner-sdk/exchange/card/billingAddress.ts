/*
 * Holds the checks for a Brazilian billing address and formats it as one line. Each entry of
 * `rules` is lenient while the member types and may be stricter on blur. `findFirstError` runs
 * over the whole address and relies on the status that those checks left in the fields, treating a
 * field that was never edited as empty.
 */
import { type CardField, validField, limitLength, invalidField } from './cardField';

export type AddressField = 'zipCode' | 'address' | 'numberAddress' | 'complement' | 'district' | 'city' | 'state';
export type AddressFields = Readonly<Partial<Record<AddressField, CardField>>>;

/** Billing address of the card. */
export type BillingAddress = AddressFields & { readonly country: 'BR' };

/**
 * Counts the hyphen of the mask: "01310-100" has nine characters.
 */
const WHOLE_ZIP_CODE = 9;
const LONGEST_SUMMARY = 42;

interface Rule {
  /** Validates on each change. */
  readonly onChange: (value: string, before?: CardField) => CardField;
  /** Validates on blur. */
  readonly onBlur?: (value: string) => CardField | undefined;
}

const rule = (longest: number, shortest = 0): Rule => ({
  onChange: limitLength(longest, 'Ops! Por favor diminua o texto para continuar'),
  // Undefined means no new error, not a valid text: one that is too long was already marked by
  // `onChange`. With `shortest` 0 the comparison is false for every text, so `complement` may stay
  // empty.
  onBlur: (value) => (value.length < shortest ? invalidField(value, `Mínimo ${shortest} caracteres`) : undefined),
});

export const rules: Readonly<Record<Exclude<AddressField, 'state'>, Rule>> = {
  zipCode: {
    // While the code is incomplete, `before` overrides the fresh status, so an error from an
    // earlier blur stays until the ninth character. `value` comes last because `before` still
    // holds the old text.
    onChange: (value, before) =>
      value.length === WHOLE_ZIP_CODE ? validField(value) : { ...validField(value), ...before, value },
    onBlur: (value) =>
      value.length === WHOLE_ZIP_CODE ? validField(value) : invalidField(value, 'Ops! CEP incorreto'),
  },
  address: rule(255, 3),
  numberAddress: rule(64, 1),
  complement: rule(64),
  district: rule(64, 3),
  city: rule(64, 3),
};

/**
 * The order decides which error is reported first. `complement` is optional, and `state` is
 * checked after these.
 */
const needed = ['zipCode', 'address', 'numberAddress', 'district', 'city'] as const;

/** Returns the first invalid field with its message; undefined if the address can be saved. */
export function findFirstError(fields: AddressFields): AddressFields | undefined {
  const field = needed.find((name) => !fields[name]?.value || fields[name].status === 'error');
  if (field)
    return {
      [field]: fields[field]?.status === 'error' ? fields[field] : invalidField('', 'Preencimento obrigatório'),
    };
  return fields.state?.value ? undefined : { state: invalidField('', 'Selecione um Estado') };
}

/** The address on one line, truncated. */
export function summaryOf({ address, numberAddress, district, city, zipCode }: AddressFields) {
  const text = `${address?.value}, ${numberAddress?.value} - ${district?.value}, ${city?.value} - ${zipCode?.value}`;
  // With 42 characters the text stays whole; with 43 it becomes its first 40 and three dots.
  return text.length > LONGEST_SUMMARY ? `${text.slice(0, 40)}...` : text;
}
