/*
 * Checks the navigation, banner and offer hooks that the smaller shops share, by running them
 * under a real navigator and a small store. A helper sets the current shop, draws the given routes
 * and hands out the hooks' latest results along with the recorded actions. The tests then move
 * through the routes and compare the stack, the parameters and the actions.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { type Action, combineReducers, legacy_createStore as createStore } from 'redux';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ADEGA_STACK } from '@/core/navigation/adegaStack';
import * as cozivo from '@/core/navigation/cozivoOrdersStack';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import * as sameHour from '@/core/navigation/sameHourStack';
import { setCurrentEcom } from '@/core/shop/actions';
import { EcomCoreReducer } from '@/core/shop/EcomCoreReducer';
import { useBackToShopNavigation } from '@/core/shop/useBackToShopNavigation';
import { useDepartmentActions } from '@/core/shop/useDepartmentActions';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { useSellInfoFilter } from '@/core/shop/useSellInfoFilter';

import { useDepartmentBannerPress } from './useDepartmentBannerPress';

/**
 * Shared by all the tests. The last one compares by identity, so the object must not be copied or
 * changed.
 */
const product = { sellInfos: [{ sellType: '1P' }, { sellType: '3P' }] };

/**
 * Opens a navigator with the given routes for one shop. The first route is where it starts, so the
 * order of the names matters; the rest merely can be reached.
 */
async function openStore(ecom: ZOVEcomTypeEnum, routes: readonly string[]) {
  const actions: Action[] = [];
  const reducer = combineReducers({ ecomCore: EcomCoreReducer });
  // Records every action before passing it on, including the ones Redux sends itself when the
  // store is created.
  const store = createStore((state: ReturnType<typeof reducer> | undefined, action: Action) => {
    actions.push(action);
    return reducer(state, action as ReturnType<typeof setCurrentEcom>);
  });
  // Comes before drawing, so that the hooks already see the right shop in their first render.
  store.dispatch(setCurrentEcom(ecom));
  const atHome = vi.fn();
  let hooks!: ReturnType<typeof useHooks>;
  const useHooks = () => ({
    back: useBackToShopNavigation(atHome),
    go: useDepartmentActions(),
    palette: useDepartmentPalette(),
    pressBanner: useDepartmentBannerPress(),
    shown: useSellInfoFilter(product),
  });
  // All routes share this component, so the variable holds the results of whichever screen
  // rendered last.
  const Screen = () => {
    hooks = useHooks();
    return null;
  };
  const Stack = createNativeStackNavigator();
  await act(async () => {
    render(
      <Provider store={store}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            {routes.map((name) => (
              <Stack.Screen key={name} name={name} component={Screen} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
  });
  // Drops the actions of the setup, so that a test sees just its own.
  actions.length = 0;
  return { actions, atHome, hooks: () => hooks };
}

const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/**
 * Runs a move inside an asynchronous act, so that the navigator has settled before the next
 * expectation.
 */
const go = (move: () => void) => act(async () => move());

test('navigation, back presses, offers and banners of the same-hour store', async () => {
  const { SCREEN } = sameHour.SAME_HOUR_STACK;
  const routes = [SCREEN.DELIVERY, SCREEN.HOME, SCREEN.PRODUCTS_LIST, SCREEN.ORDER_SUMMARY];
  const { actions, atHome, hooks } = await openStore(ZOVEcomTypeEnum.SAME_HOUR, routes);
  expect(SCREEN.HOME).toBe('same-hour - Home');
  expect(hooks().shown.sellInfos).toEqual([{ sellType: '1P' }]);

  await go(() => hooks().go.pushToDepartmentHome('Ana'));
  // At the shop's home, going back calls the given callback.
  await go(() => hooks().back());
  expect(atHome).toHaveBeenCalledOnce();

  // Both calls aim at the products list, yet the stack below holds it once, so the second reuses
  // the open screen.
  await go(() => sameHour.pushToSameHourProductsList('/cervejas'));
  await go(() => sameHour.pushToProductsListBestSeller());
  await go(sameHour.pushToSameHourPaymentSummary);
  expect(names()).toEqual(routes);
  // This store has no search.
  await go(() => hooks().go.pushToSearchDepartment('ipa'));
  await go(() => hooks().go.popToSearchDepartment());
  expect(getCurrentRoute()?.name).toBe(SCREEN.ORDER_SUMMARY);
  // From the summary, back skips the products list and lands on the home that was already open,
  // with its user name kept.
  await go(() => hooks().back());
  expect(getCurrentRoute()).toMatchObject({ name: SCREEN.HOME, params: { userName: 'Ana' } });

  await go(sameHour.resetToSameHourDelivery);
  // With the delivery screen on top after the reset, back opens the home above it.
  await go(() => hooks().back());
  expect(names()).toEqual([SCREEN.DELIVERY, SCREEN.HOME]);

  // Neither a category path with a single part nor a missing link leads to an action in this shop.
  hooks().pressBanner({ link: 'https://loja/categoria/bebidas' });
  hooks().pressBanner({ link: null });
  expect(actions).toEqual([]);
  hooks().pressBanner({ link: 'https://loja/categoria/bebidas/cervejas' });
  hooks().pressBanner({ link: 'https://loja/produto/12345/agua-mineral' });
  // The first recorded action is left out. From the links, the category keeps the path after
  // "categoria", and the product's "12345" arrives as a number.
  expect(actions.slice(1)).toMatchObject([
    { payload: { categoryLink: '/bebidas/cervejas' } },
    { payload: { productId: 12345 } },
  ]);
});

test('the meal-kit store opens a category from a banner, and all categories from a button', async () => {
  const { SCREEN } = cozivo.COZIVO_ORDERS_STACK;
  const routes = [SCREEN.DELIVERY, SCREEN.HOME, SCREEN.CATEGORY_LIST];
  const { atHome, hooks } = await openStore(ZOVEcomTypeEnum.COZIVO_ORDERS, routes);
  await go(() => hooks().go.pushToDepartmentHome('Ana'));
  await go(() => hooks().back());
  expect(atHome).toHaveBeenCalledOnce();
  expect(hooks().palette).not.toHaveProperty('primaryDarkColor');
  // Here a path with a single part is enough: it opens the category list with that category
  // chosen, while the same-hour store ignores such links.
  await go(() => hooks().pressBanner({ link: '/categoria/encomendas' }));
  expect(getCurrentRoute()?.params).toMatchObject({ initialCategoryUiLink: '/encomendas' });
  // Passes what a button would pass to its handler. Both parameters must end up undefined, so the
  // event isn't taken for a category and the one chosen before is cleared.
  await go(() => cozivo.pushToCozivoOrdersCategoryList({ nativeEvent: {} } as object));
  expect(Object.values(getCurrentRoute()?.params ?? {})).toEqual([undefined, undefined]);
});

test('the routes of the smaller shops do nothing in the grocery store and in the services inside the stores', async () => {
  const { HOME, DELIVERY } = ADEGA_STACK.SCREEN;
  const { hooks } = await openStore(ZOVEcomTypeEnum.SCANGO, [DELIVERY, HOME]);
  await go(() => hooks().go.pushToDepartmentHome('Ana'));
  await go(() => hooks().go.resetToHomeDepartment('Ana'));
  // Both calls left the stack as it was, although a home route exists.
  expect(names()).toEqual([DELIVERY]);
  expect(hooks().palette.primaryColor).toBe('$ecommercePrimaryColor');
  // The very same object comes back: no offers are filtered here.
  expect(hooks().shown).toBe(product);
});
