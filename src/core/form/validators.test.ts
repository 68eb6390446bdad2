/*
 * Checks the form validators against accepted and refused values. Validators of a single value run
 * from one table, which pairs each name with its error key. Those with another result or a second
 * argument have their own tests, and the last test limits the time spent on very long addresses.
 */
import { getText } from '@/core/getText';
import { dayjs } from '@/utils/dayjs';

import * as validators from './validators';

/**
 * Positive `days` move the date forward, which makes the person younger: `yearsAgo(18, 1)` is the
 * birth date of someone who turns 18 tomorrow.
 */
const yearsAgo = (years: number, days = 0) => dayjs().subtract(years, 'year').add(days, 'day').format('DD/MM/YYYY');

type OneValue = (value?: string) => string | undefined;
/**
 * The spread gives a plain object, in which a validator can be looked up by the table's string
 * key.
 */
const validatorOf: Readonly<Record<string, unknown>> = { ...validators };
/**
 * The keys must match the names of exported validators. Bad values sit close to good ones:
 * `529.982.247-24` differs from a valid CPF in its last check digit, while `111.111.111-11`
 * satisfies the check-digit sums and must still be refused. Some validators accept an empty
 * string, so a required field needs another rule beside them.
 */
const cases: Record<string, { key: string; good: string[]; bad: string[] }> = {
  requireField: { key: 'error:required', good: ['0', ' '], bad: [''] },
  requireName: { key: 'sign-up:error-name', good: ['Ana'], bad: ['', '  '] },
  validCpf: {
    key: 'sign-up:error-cpf',
    good: ['529.982.247-25', '12345678909'],
    bad: ['', '529.982.247-24', '529.982.247-52', '111.111.111-11', '5299822472'],
  },
  validCep: { key: 'sign-up:error-cep', good: ['', '01310-100'], bad: ['01310', '01310-1000'] },
  validCellphone: {
    key: 'sign-up:error-cellphone',
    good: ['(11) 98765-4321'],
    bad: ['', '(11) 88765-4321', '(11) 9876'],
  },
  validateCellPhone: {
    key: 'sign-up:error-cellphone',
    good: ['(11) 98127-4321', '(11) 91234-5679'],
    bad: [
      '',
      '(01) 98127-4321',
      '(11) 88127-4321',
      '(11) 91111-1111',
      '(11) 91234-5678',
      '(11) 98765-4321',
      '(11) 90000-0000',
    ],
  },
  validEmail: {
    key: 'sign-up:error-mail',
    good: ['Ana.Lima+x@Correio.com.br', '"a b"@ab.cd', 'a@[10.0.0.1]'],
    bad: ['', 'ana', 'a..b@ab.cd', 'ana@ab', 'ana@ab.c', 'a b@ab.cd', 'ana@ab.cd '],
  },
  validateOver18YearsOld: {
    key: 'sign-up:error-younger-than-eightteen',
    good: [yearsAgo(18)],
    bad: ['', yearsAgo(18, 1), '01/0'],
  },
  validateOver16YearsOld: {
    key: 'sign-up:error-younger-than-sixteen',
    good: [yearsAgo(16)],
    bad: ['', yearsAgo(16, 1)],
  },
  validateLessThan120YearsOld: {
    key: 'sign-up:error-older-than-one-hundred-and-thenty-two',
    good: ['', yearsAgo(120, 1)],
    bad: [yearsAgo(120)],
  },
  validateRgIssueDateOverToday: {
    key: 'nur-pre-approved:personal:rg:date:error:over-today',
    good: ['', yearsAgo(0, -1)],
    bad: [yearsAgo(0), yearsAgo(0, 2)],
  },
  validateDate: {
    key: 'nur-pre-approved:personal:rg:date:error:date-incomplete',
    good: ['29/02/2024'],
    bad: ['', '29/02/2023', '1/2/2023', '01/02'],
  },
  validInvitationCode: {
    key: 'sign-up:error-mgm',
    good: ['aB34567890'],
    bad: ['', 'aB3456789', 'aB3456789é', 'aB345678901'],
  },
  validateFullName: {
    key: 'sign-up:error-name',
    good: ["Ana D'Ávila", 'José de Sá'],
    bad: ['', 'Ana', 'Ana ', 'Ana L1ma', 'Aaa aaa', 'Ana-Maria Sá'],
  },
};

test.each(Object.entries(cases))('%s', (name, { key, good, bad }) => {
  const validate = validatorOf[name] as OneValue;
  const text = getText(key);
  // Makes sure that the key leads to a text of its own, so that the comparison below can't pass on
  // a bare key.
  expect(text).not.toBe(key);
  // Pairing each value with its result makes a failure show which value caused it.
  expect(good.map((value) => [value, validate(value)])).toEqual(good.map((value) => [value, undefined]));
  expect(bad.map((value) => [value, validate(value)])).toEqual(bad.map((value) => [value, text]));
});

test('a valid password returns false', () => {
  // The lengths reach both limits, 8 and 18 characters, and the space in `aB3 efgh` counts as the
  // special character.
  const good = ['Abcdef1!', 'aB3 efgh', 'Abcdefghijklmno12!'];
  // After the empty string come 7 and 19 characters. The others lack one kind of character each,
  // and the underscore in `Abcdef1_` doesn't count as special.
  const bad = ['', 'Abcde1!', 'Abcdefghijklmnop12!', 'abcdef1!', 'ABCDEF1!', 'Abcdefg!', 'Abcdefg1', 'Abcdef1_'];
  expect(good.map(validators.validPassword)).toEqual(good.map(() => false));
  expect(bad.map(validators.validPassword)).toEqual(bad.map(() => 'Senha não segue as regras abaixo'));
  // `isValidPassword` has the opposite sense: true means that the password is accepted.
  expect([good[0], bad[1]].map(validators.isValidPassword)).toEqual([true, false]);
});

test('validators that compare two values', () => {
  const { validateRgIssueDateLessThanBirthDate: issuedAfterBirth, validateIncomeMinValue: enough } = validators;
  // The same day is accepted. The second pair needs a real date comparison, because as text
  // `31/01/2000` would sort after `01/02/2000`.
  expect([issuedAfterBirth('01/02/2000', '01/02/2000'), issuedAfterBirth('31/01/2000', '01/02/2000')]).toEqual([
    undefined,
    'Data de emissão inferior à data de nascimento',
  ]);
  // An equal income is enough. The amounts must be compared as numbers, since as text `R$ 999,99`
  // would sort after `R$ 1.200,00`.
  expect([enough('R$ 1.200,00', 'R$ 1.200,00'), enough('R$ 999,99', 'R$ 1.200,00')]).toEqual([
    undefined,
    'Valor inferior a renda mínima necessária',
  ]);
  expect(validators.validConfirmationPassword('a', 'A')).toBe('Senhas não correspondem');
  // This validator returns a boolean instead of an error text. One to five digits pass, but a lone
  // zero doesn't.
  expect(['1', '12345', '0', '123456', '12a', ''].map(validators.validateAddressNumber)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
});

test('a long invalid e-mail address is refused without delay', () => {
  const start = performance.now();
  // About 40,000 characters before the `@`, and 60,000 after it in the next call. A pattern that
  // backtracks over the repeated groups would need far longer than the limit, which covers both
  // calls.
  validators.validEmail(`${'a.'.repeat(20_000)}@`);
  validators.validEmail(`a@${'aa.'.repeat(20_000)}`);
  expect(performance.now() - start).toBeLessThan(500);
});
