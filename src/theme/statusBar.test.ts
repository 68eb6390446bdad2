/*
 * Pins both sides of the 812 limit on iOS, and the 0 that Android gets however tall its window is.
 */
import { statusBarHeight } from './statusBar';

test('only iPhones have a status bar height', () => {
  expect([statusBarHeight('ios', 812), statusBarHeight('ios', 811), statusBarHeight('android', 900)]).toEqual([
    44, 20, 0,
  ]);
});
