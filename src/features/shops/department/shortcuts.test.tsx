/*
 * Tests the hooks for shortcuts and for a seller's basket against a tiny Redux store instead of
 * the whole app. The store records what the hooks dispatch but doesn't react to it, so no offers
 * or best sellers ever arrive by themselves. Each test plays the server by replacing the state,
 * then looks at the hook's result and at the recorded actions.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { type Action, legacy_createStore as createStore } from 'redux';

import { useSellerInfo } from '@/features/checkout/cart/useSellerInfo';

import { useDepartamentBestSellerButton } from './useDepartamentBestSellerButton';
import { useDepartamentOfferButton } from './useDepartamentOfferButton';

const OFFERS = 'OFFER.LOAD_OFFER';

/**
 * Builds a store that starts with the given state and swaps it for the state carried by an action,
 * if there is one. Other actions leave the state as it is.
 */
function storeOf(first: object) {
  const actions: Action[] = [];
  const store = createStore((state: object = first, action: Action & { readonly state?: object }) => {
    // Redux dispatches actions of its own whose types start with "@@", for example when the store
    // is created. Recording them would break the comparisons of the whole list.
    if (!action.type.startsWith('@@')) actions.push(action);
    return action.state ?? state;
  });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  // The change goes through act, so the hooks have rendered again by the time it returns. Its own
  // "state" action is recorded too, which is why later checks filter by type or look at the last
  // action.
  return { actions, wrapper, change: (state: object) => act(() => void store.dispatch({ type: 'state', state })) };
}
const running = (currentRunning: string, more: object = {}) => ({ ecomCore: { currentRunning }, ...more });

test('offers load when the home is shown, add a shortcut, and are cleared with the home', () => {
  const { actions, wrapper, change } = storeOf(running('samehour', { offers: { offer: [] } }));
  const { result, rerender, unmount } = renderHook((isFocused: boolean) => useDepartamentOfferButton(isFocused), {
    wrapper,
    initialProps: false,
  });
  // Without focus the hook clears the offers but loads none. Calling splice(0) returns the
  // recorded actions and empties the list, so the next check starts from zero.
  expect(actions.splice(0)).toEqual([{ type: 'OFFER.CLEAN_DATA' }]);
  rerender(true);
  expect(actions).toMatchObject([{ type: OFFERS, payload: { url: '', pag: undefined, qnt: 12 } }]);
  expect(result.current.offerButtonConfigs).toEqual([]);

  change(running('samehour', { offers: { offer: [{}] } }));
  expect(result.current.offerButtonConfigs).toMatchObject([{ iconName: 'discount', title: 'home:promotions' }]);
  // The same offers get another icon when a different shop is running.
  change(running('cozivo', { offers: { offer: [{}] } }));
  expect(result.current.offerButtonConfigs).toMatchObject([{ iconName: 'percent' }]);
  rerender(false);
  rerender(true);
  // Leaving and coming back adds no second load, since offers are already in the state.
  expect(actions.filter(({ type }) => type === OFFERS)).toHaveLength(1);
  unmount();
  expect(actions.at(-1)?.type).toBe('OFFER.CLEAN_DATA');
});

test('the best sellers have a shortcut once they have loaded', () => {
  const { actions, wrapper, change } = storeOf(running('samehour', { bestSellers: { bestSeller: [] } }));
  const { result } = renderHook(useDepartamentBestSellerButton, { wrapper });
  expect(actions).toMatchObject([{ type: 'BEST_SELLER.LOAD_BEST_SELLER', payload: { url: '', quantity: 12 } }]);
  expect(result.current.bestSellersBtnConfigs).toEqual([]);
  change(running('samehour', { bestSellers: { bestSeller: [{}] } }));
  expect(result.current.bestSellersBtnConfigs).toMatchObject([{ iconName: 'trophy' }]);
});

test("a seller's basket is found by its id, and an unrelated change of the cart causes no render", () => {
  const cartOf = (...ids: number[]) => ({
    cart: { actual: { getBasketsWithProducts: () => ids.map((id) => ({ id })) } },
  });
  const { wrapper, change } = storeOf(cartOf(1, 2));
  const draws = vi.fn();
  const { result } = renderHook(
    () => {
      draws();
      return useSellerInfo(2, (basket) => ({ found: basket?.id }));
    },
    { wrapper },
  );
  expect(result.current).toEqual({ found: 2 });
  // The new cart has new objects throughout, yet the selected result still equals { found: 2 }, so
  // the hook must not render a second time.
  change(cartOf(1, 2, 3));
  expect(draws).toHaveBeenCalledOnce();
  // Without a cart there is no basket to find, and the callback receives undefined.
  change({ cart: { actual: null } });
  expect(result.current).toEqual({ found: undefined });
});
