/*
 * Describes the inputs of the registration form as data. Each entry ties a key of the form's
 * values to its label, its check, its analytics name and the settings of its text field, so the
 * order and the behaviour of the inputs can be changed here.
 */
import type { TextFieldProps } from '../design-system/TextField';
import { type Check, FormValidation } from './FormValidation';

/**
 * Also the keys of Values and of the field errors in registration.ts, so a new name needs a value
 * wherever Values is built.
 */
export type FieldName = 'name' | 'lastName' | 'dateOfBirthday' | 'phone' | 'email' | 'cep';

/**
 * Picks the settings from the text field's own props, which keeps both types in step.
 */
interface Field extends Pick<
  TextFieldProps,
  'type' | 'placeholder' | 'keyboardType' | 'autoCapitalize' | 'autoComplete'
> {
  readonly name: FieldName;
  readonly label: string;
  /**
   * Holds a bare function reference, so a check must not rely on `this` being FormValidation.
   */
  readonly check: Check;
  /** Name in analytics events. */
  readonly event: string;
}

/** Fields in display order. */
export const registrationFields: readonly Field[] = [
  {
    name: 'name',
    label: 'Nome',
    check: FormValidation.isValidName,
    event: 'nome',
    autoComplete: 'given-name',
  },
  {
    name: 'lastName',
    label: 'Sobrenome',
    check: FormValidation.isValidName,
    event: 'sobrenome',
    autoComplete: 'family-name',
  },
  {
    name: 'dateOfBirthday',
    label: 'Data de nascimento',
    check: FormValidation.isValidBirthday,
    event: 'data_nascimento',
    type: 'datetime',
    placeholder: 'DD/MM/AAAA',
    // The browsers' value, which phones also accept.
    autoComplete: 'bday' as 'birthdate-full',
  },
  {
    name: 'phone',
    label: 'Celular',
    check: FormValidation.isValidPhone,
    event: 'celular',
    type: 'cel-phone',
    autoComplete: 'tel-national',
  },
  {
    name: 'email',
    label: 'E-mail',
    check: FormValidation.isValidEmail,
    event: 'email',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
    autoComplete: 'email',
  },
  {
    name: 'cep',
    label: 'CEP',
    check: FormValidation.isValidCep,
    event: 'cep',
    type: 'zip-code',
    autoComplete: 'postal-code',
  },
];
