import { birthDay } from './birthDay';

test.each([
  ['1988-04-12T03:00:00Z', '12/04/1988'],
  ['1988-04-12T05:00:00Z', '12/04/1988'],
  ['1988-04-11T23:00:00Z', '12/04/1988'],
  ['1988-04-12', '12/04/1988'],
  ['', ''],
  ['ontem', ''],
  [null, ''],
])('%s is %s wherever it is read', (instant, day) => {
  expect(birthDay(instant)).toBe(day);
});
