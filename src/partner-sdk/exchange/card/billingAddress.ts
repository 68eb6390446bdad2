import { type CardField, validField, limitLength, invalidField } from './cardField';

export type AddressField = 'zipCode' | 'address' | 'numberAddress' | 'complement' | 'district' | 'city' | 'state';
export type AddressFields = Readonly<Partial<Record<AddressField, CardField>>>;

/** Where the card's bills go. */
export type BillingAddress = AddressFields & { readonly country: 'BR' };

const WHOLE_ZIP_CODE = 9;
const LONGEST_SUMMARY = 42;

interface Rule {
  /** Checks each letter typed. */
  readonly typed: (value: string, before?: CardField) => CardField;
  /** Checks what is left behind. */
  readonly left?: (value: string) => CardField | undefined;
}

const rule = (longest: number, shortest = 0): Rule => ({
  typed: limitLength(longest, 'Ops! Por favor diminua o texto para continuar'),
  left: (value) => (value.length < shortest ? invalidField(value, `Mínimo ${shortest} caracteres`) : undefined),
});

export const rules: Readonly<Record<Exclude<AddressField, 'state'>, Rule>> = {
  zipCode: {
    typed: (value, before) =>
      value.length === WHOLE_ZIP_CODE ? validField(value) : { ...validField(value), ...before, value },
    left: (value) => (value.length === WHOLE_ZIP_CODE ? validField(value) : invalidField(value, 'Ops! CEP incorreto')),
  },
  address: rule(255, 3),
  numberAddress: rule(64, 1),
  complement: rule(64),
  district: rule(64, 3),
  city: rule(64, 3),
};

const needed = ['zipCode', 'address', 'numberAddress', 'district', 'city'] as const;

/** The first thing that keeps the address from being saved, if any. A field that is marked already says so itself. */
export function findFirstError(fields: AddressFields): AddressFields | undefined {
  const field = needed.find((name) => !fields[name]?.value || fields[name].status === 'error');
  if (field)
    return {
      [field]: fields[field]?.status === 'error' ? fields[field] : invalidField('', 'Preencimento obrigatório'),
    };
  return fields.state?.value ? undefined : { state: invalidField('', 'Selecione um Estado') };
}

/** On one line. */
export function summaryOf({ address, numberAddress, district, city, zipCode }: AddressFields) {
  const text = `${address?.value}, ${numberAddress?.value} - ${district?.value}, ${city?.value} - ${zipCode?.value}`;
  return text.length > LONGEST_SUMMARY ? `${text.slice(0, 40)}...` : text;
}
