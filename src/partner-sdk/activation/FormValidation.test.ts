/*
 * Runs the validators over values they must accept and values they must refuse, and checks the
 * report callback along with the result. Wrongly judged values are gathered in an array, so a
 * failure names them.
 */
import { FormValidation } from './FormValidation';

// Ages depend on today. On 15 March 2026 someone born on 15/03/2010 is just 16 and passes, while
// 16/03/2010 gives 15 and fails.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 2, 15, 12) });
});
afterEach(() => {
  vi.useRealTimers();
});

test.each([
  ['isValidName', ['Jô', ' Jó ', 'Gonçalves', "D'Ávila"], ['', 'J', ' J ', 'J1']],
  [
    'isValidBirthday',
    ['15/03/2010', '29/02/2000', '1-1-1990', '15/03/1906'],
    ['', '16/03/2010', '29/02/2001', '31/04/1990', '14/03/1905', '1/1-1990', '15/03/90'],
  ],
  ['isValidPhone', ['(11) 98765-4321', '11987654321'], ['', '(11) 99999-9999', '(11) 8765-4321']],
  [
    'isValidEmail',
    ['Ana.B@exemplo.com.br', 'a@[10.0.0.1]'],
    ['', 'ana', 'ana@exemplo', 'a..b@exemplo.com', 'a b@c.de'],
  ],
  ['isValidCep', ['12345-678'], ['', '12345', '12345678', '00000-000']],
] as const)('%s', (name, good, bad) => {
  const passes = (value: string) => {
    const report = vi.fn();
    const result = FormValidation[name](value, report);
    // The message must be empty exactly when the value passes.
    expect(report).toHaveBeenCalledExactlyOnceWith(result ? '' : expect.stringMatching(/./), !result);
    return result;
  };
  expect(good.filter((value) => !passes(value))).toEqual([]);
  expect(bad.filter(passes)).toEqual([]);
});

test('keeps accents and cedillas in names, and removes other characters', () => {
  expect(['Ana1', 'Gonçalves', 'Muñoz', 'D’Ávila!'].map(FormValidation.normalizeName)).toEqual([
    'Ana',
    'Gonçalves',
    'Muñoz',
    'D’Ávila',
  ]);
});
