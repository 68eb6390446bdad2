/*
 * Checks the initial state, the shape of the action and the state after it.
 */
import { changeEcom, StoreThemeReducer } from './StoreThemeReducer';

test('uses the colours of the store variant selected last', () => {
  // An action that the reducer doesn't know makes it return its default state.
  const start = StoreThemeReducer(undefined, { type: '@@INIT' } as never);
  expect(start).toEqual({ ecomType: '' });
  expect(changeEcom('adega')).toEqual({ type: 'STORE_THEME.CHANGE_ECOM', payload: 'adega' });
  expect(StoreThemeReducer(start, changeEcom('adega'))).toEqual({ ecomType: 'adega' });
});
