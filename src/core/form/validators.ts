/*
 * Checks form values and turns a failed check into the text shown for it. A check reduces its
 * value to a boolean and hands it to `error`; `validPassword` and the two checks that return plain
 * booleans go their own way. The `require` functions test only for presence, whereas the format
 * checks differ in whether they accept an empty value. The age and issue date rules share `since`,
 * whose NaN for an unreadable date makes every comparison false, so the way a rule is phrased
 * decides whether such a date passes.
 */
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { ZOVMaskEnum } from '@/core/enums/ZOVMaskEnum';
import { getText } from '@/core/getText';
import { dayjs } from '@/utils/dayjs';
import { digitsOf } from '@/utils/digitsOf';

import { MaskService } from './MaskService';

// A validator returns undefined for a valid value, otherwise the error text to show below the field.

type Value = string | null | undefined;

/**
 * The text is looked up when a check fails, not when the module loads.
 */
const error = (isValid: boolean, key: string) => (isValid ? undefined : getText(key));

/**
 * Goes by truthiness: false and 0 fail like an empty text, while a text of spaces passes, unlike
 * in `notBlank`.
 */
const filled = (key: string) => (value?: unknown) => error(Boolean(value), key);
const notBlank = (key: string) => (value?: unknown) => error(typeof value === 'string' && value.trim() !== '', key);

export const requireField = filled('error:required');
export const requireCpf = filled('sign-up:error-cpf');
export const requireName = notBlank('sign-up:error-name');
export const requireLastName = notBlank('sign-up:error-last-name');
export const requireNickame = filled('sign-up:error-nickname');
export const requireDateOfBirth = filled('sign-up:error-date-of-birth');
export const requireCellphone = filled('sign-up:error-cellphone');
export const requireEmail = filled('sign-up:error-mail');
export const requireTerms = filled('sign-up:error-terms');
export const requirePassword = filled('sign-up:error-password');

export const validCpf = (value?: Value) =>
  error(MaskService.isValid(ZOVMaskEnum.CPF, value ?? ''), 'sign-up:error-cpf');
/**
 * An empty value passes. Nine characters is the length with the hyphen, as in "12345-678".
 */
export const validCep = (value?: Value) => error(!value || value.length === 9, 'sign-up:error-cep');
/**
 * Expects the masked text: "(11) 98765-4321" has 15 characters, and index 5 holds the 9 after the
 * area code.
 */
export const validCellphone = (value?: Value) =>
  error(value?.length === 15 && value[5] === '9', 'sign-up:error-cellphone');

/** Requires a mobile number; fake ones, such as eight equal digits, are refused. */
export function validateCellPhone(value?: Value) {
  const digits = digitsOf(value);
  // Skips the area code and the leading 9, which leaves eight digits of a complete number.
  const own = digits.slice(3).split('').map(Number);
  // Differences between neighbouring digits; those after a zero are ignored.
  const steps = own.slice(1).map((digit, index) => (own[index] ? digit - own[index] : undefined));
  // A number is fake when its remaining steps are all 0, all 1 or all -1: 12345678 has seven steps
  // of 1 and is refused, while 12345679 ends with a step of 2 and passes.
  const isFake = [0, 1, -1].some((made) => steps.every((step) => step === undefined || step === made));
  return error(/^[1-9]\d9\d{8}$/.test(digits) && !isFake, 'sign-up:error-cellphone');
}

const localPart = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const email = new RegExp(
  [
    String.raw`^(${localPart}(\.${localPart})*|".+")@`,
    String.raw`(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]{2,}\.)+[a-z]{2,})$`,
  ].join(''),
);
/**
 * The value is lower-cased first because the domain part of the pattern lists only small letters.
 */
export const validEmail = (value?: Value) => error(email.test((value ?? '').toLowerCase()), 'sign-up:error-mail');
export const validConfirmationEmail = (value: Value, other: Value) =>
  error(value === other, 'sign-up:error-email-confirmation-not-equal');

/**
 * Each lookahead searches the whole text for one kind of character. An underscore belongs to \w,
 * so "Abcdef1_" fails where "Abcdef1!" passes.
 */
export const isValidPassword = (value?: Value) => /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*\W).{8,18}$/s.test(value ?? '');
/** Returns false for a valid value, unlike the other validators. */
export const validPassword = (value?: Value) =>
  isValidPassword(value) ? false : getText('sign-up:error-password-invalid-requirements');
export const validConfirmationPassword = (value: Value, other: Value) =>
  error(value === other, 'sign-up:error-password-confirmation-not-equal');

/** Returns the whole years or days from a "DD/MM/YYYY" date until now; NaN for an invalid date. */
const since = (date: Value, unit: 'year' | 'day') => dayjs().diff(dayjs(date ?? '', ZOVDateFormatEnum.DATE_DMY), unit);

export const validateOver18YearsOld = (date?: Value) =>
  error(since(date, 'year') >= 18, 'sign-up:error-younger-than-eightteen');
export const validateOver16YearsOld = (date?: Value) =>
  error(since(date, 'year') >= 16, 'sign-up:error-younger-than-sixteen');
export const validateLessThan120YearsOld = (date?: Value) =>
  error(!date || since(date, 'year') < 120, 'sign-up:error-older-than-one-hundred-and-thenty-two');
/**
 * Parses strictly, unlike `since`, so an unfinished date such as "01/02/20" is refused.
 */
export const validateDate = (date?: Value) =>
  error(
    dayjs(date ?? '', ZOVDateFormatEnum.DATE_DMY, true).isValid(),
    'nur-pre-approved:personal:rg:date:error:date-incomplete',
  );
/**
 * More days since the issue than since the birth means an issue before the birth. Because the
 * comparison is negated, the NaN of an unreadable date passes here.
 */
export const validateRgIssueDateLessThanBirthDate = (issueDate: Value, birthDate: Value) =>
  error(
    !(since(issueDate, 'day') > since(birthDate, 'day')),
    'nur-pre-approved:personal:rg:date:error:less-than-birth-date',
  );
/**
 * Yesterday counts as 1 whole day and passes; today counts as 0 and gets the error.
 */
export const validateRgIssueDateOverToday = (issueDate?: Value) =>
  error(!issueDate || since(issueDate, 'day') >= 1, 'nur-pre-approved:personal:rg:date:error:over-today');

export const validInvitationCode = (value?: Value) => error(/^[a-z\d]{10}$/i.test(value ?? ''), 'sign-up:error-mgm');
export const validateAlphanumericFormat = (value: Value, key: string) => error(/^[a-z\d]+$/i.test(value ?? ''), key);

export function validateFullName(value?: Value) {
  const name = value ?? '';
  const hasTwoWords = / [A-Za-zÀ-ÖØ-öø-ÿ]/.test(name);
  // Matches one letter three or more times, a space and the same letter at least twice, in either
  // case, such as "Aaa aa".
  const isOneLetter = /^(\p{L})\1{2,} \1{2,}$/iu.test(name);
  const hasOnlyLetters = /^[a-z '`éúíóáèùìòàõãñêûîôâëüïöäç]*$/i.test(name);
  return error(hasTwoWords && !isOneLetter && hasOnlyLetters, 'sign-up:error-name');
}

/**
 * Compares the bare digits, so both amounts need the same number of decimals: "1.500,00" counts as
 * 150000.
 */
export const validateIncomeMinValue = (income: Value, minimum: Value) =>
  error(Number(digitsOf(income)) >= Number(digitsOf(minimum)), 'nur-pre-approved:occupation:income:invalid');

/** Returns a boolean instead of an error text. */
export const validateAddressNumber = (value?: string | number | null) => /^[1-9]\d{0,4}$/.test(String(value ?? ''));
