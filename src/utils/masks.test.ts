/*
 * Runs each mask, looked up by its export name, over a table of typed texts and the texts the
 * field must then show. Amounts get a separate test, because they also start as numbers and are
 * converted back.
 */
import * as masks from './masks';

const maskOf: Readonly<Record<string, unknown>> = { ...masks };

// Inputs that already hold separators stand for editing a masked field: "R$ 0,055" is a 5 typed
// after "R$ 0,05", and its digits 0055 become "R$ 0,55".
test.each([
  ['cpfMask', { '1': '1', '1234': '123.4', '12345678909': '123.456.789-09', '123.456.789-099': '123.456.789-09' }],
  ['cnpjMask', { '12345678000195': '12.345.678/0001-95', '12ABC34501DE35': '12.ABC.345/01DE-35' }],
  [
    'cellphoneMask',
    {
      '1': '(1',
      '119': '(11) 9',
      '11987654321': '(11) 98765-4321',
      '(11) 98765-43210': '(11) 98765-4321',
      '+55 11 98765-4321': '(11) 98765-4321',
      '011 98765-4321': '(11) 98765-4321',
    },
  ],
  ['dateMask', { '0503': '05/03', '05032024': '05/03/2024', '5 março': '5' }],
  ['cepMask', { '01310': '01310', '013101': '01310-1', '01310-100': '01310-100', '013101009': '01310-1009' }],
  ['onlyNumbersMask', { ' 1a2 ': '12', abc: '' }],
  ['nameMask', { "D'Ávila 2º ": "D'Ávila  ", 'Sant’Anna': "Sant'Anna", 'Jos´': 'Jos´' }],
  ['firstNameMask', { ' Zé3 ': 'Zé' }],
  ['nicknameMask', { '  ': '', 'Zé!': 'Zé' }],
  ['moneyMask', { '5': 'R$ 0,05', 'R$ 0,055': 'R$ 0,55', 'R$ 1.234,5': 'R$ 123,45', '123456789': 'R$ 1.234.567,89' }],
] as const)('%s', (name, cases) => {
  const mask = maskOf[name] as (text: string) => unknown;
  expect(Object.fromEntries(Object.keys(cases).map((typed) => [typed, mask(typed)]))).toEqual(cases);
  expect(mask('')).toBe('');
});

test('amounts in and out of a money field', () => {
  // Numbers are whole reais, so 12.5 goes through "12.50"; the digits of a text "12.5" would give
  // "R$ 1,25".
  expect([0, 12.5, 1234.56].map(masks.moneyMask)).toEqual(['R$ 0,00', 'R$ 12,50', 'R$ 1.234,56']);
  expect(['R$ 1.234,56', 'R$ 0,05'].map((text) => masks.moneyToRaw(text))).toEqual([1234.56, 0.05]);
  expect([masks.moneyMask(undefined), masks.moneyToRaw('')]).toEqual([undefined, '']);
});
