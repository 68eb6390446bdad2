/*
 * Pins both sides of the iPhone boundary: 812 gives 44, 811 gives 20, and Android gets 0 even at
 * 900.
 */
import { statusBarHeight } from './statusBar';

test('only iPhones keep room for the status bar', () => {
  expect([statusBarHeight('ios', 812), statusBarHeight('ios', 811), statusBarHeight('android', 900)]).toEqual([
    44, 20, 0,
  ]);
});
