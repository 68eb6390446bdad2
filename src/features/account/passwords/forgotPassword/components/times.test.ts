/*
 * Checks the written and spoken form of the same seconds, including 55 seconds rounded up with and
 * without a full minute.
 */
import { spokenTime, formatSeconds } from './times';

test.each([
  [95, '1:35', '1 minuto e 40 segundos'],
  [55, '0:55', '60 segundos'],
  [115, '1:55', '2 minutos e 0 segundos'],
  [60, '1:00', '1 minuto e 0 segundos'],
  [9, '0:09', '10 segundos'],
])('%i seconds are written as %s and spoken as %s', (seconds, written, spoken) => {
  expect([formatSeconds(seconds), spokenTime(seconds)]).toEqual([written, spoken]);
});
