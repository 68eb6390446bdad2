/*
 * Checks the store's navigation functions against a mounted native stack and compares the
 * resulting route names and params. `openStore` passes `navigationRef` to the container and
 * registers empty screens for the ecom routes, except those in `missingRoutes`. The middle test
 * keeps working on one stack, so each expectation depends on the steps before it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';

import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import * as ecom from './ecomStack';
import { getCurrentRoute, setNavigationParams } from './navigate';
import { navigationRef } from './navigationRef';

const { SCREEN } = ecom.ECOM_STACK;
/**
 * Routes left unregistered, so that the last test can check that opening them leaves the stack as
 * it was.
 */
const missingRoutes: readonly string[] = [
  SCREEN.CART,
  SCREEN.MY_DISCOUNT_LIST,
  SCREEN.GUIDED_PURCHASE_DETAIL,
  SCREEN.SCAN_PRODUCT,
  SCREEN.MY_DISCOUNT,
  SCREEN.PAYMENT_METHOD_VALUE_SELECTION,
];

/**
 * Starts at DELIVERY, the route that the resets also put at the bottom. The empty
 * `onUnhandledAction` takes the place of React Navigation's development error for actions that no
 * navigator handles.
 */
async function openStore() {
  const Stack = createNativeStackNavigator();
  const Nothing = () => null;
  await act(async () => {
    render(
      <NavigationContainer ref={navigationRef} onUnhandledAction={() => {}}>
        <Stack.Navigator initialRouteName={SCREEN.DELIVERY}>
          {Object.values(SCREEN)
            .filter((name) => !missingRoutes.includes(name))
            .map((name) => (
              <Stack.Screen key={name} name={name} component={Nothing} />
            ))}
        </Stack.Navigator>
      </NavigationContainer>,
    );
  });
}

/**
 * Undefined while no container is mounted, hence the optional chaining here and in the callers.
 */
const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test('the functions do nothing without a navigation container', () => {
  ecom.pushToSearch();
  ecom.resetToStoreHome();
  ecom.pushToStorePaymentSummary();
  expect(getCurrentRoute()).toBeUndefined();
});

test("the functions open, push and replace the store's screens", async () => {
  expect(SCREEN.HOME).toBe(`${ZOVAppProductEnum.ECOM} - ecommerce:home`);
  await openStore();

  await act(async () => ecom.pushToStore());
  await act(async () => ecom.pushToSearch());
  expect(getCurrentRoute()).toMatchObject({ name: SCREEN.SEARCH, params: { searchTerm: '' } });

  await act(async () => ecom.pushToProductsList('/bebidas/vinhos', 'vinhos'));
  expect(getCurrentRoute()?.params).toMatchObject({
    listType: 'default',
    analyticParams: { categoryLink: '/bebidas/vinhos' },
  });
  // Params that the screen has set itself are kept; those of the previous category are cleared.
  await act(async () => setNavigationParams({ sorting: 'price' }));
  await act(async () => ecom.pushToProductsListOffer());
  // The list is already on top, so the second call updates that route: four routes, not five.
  expect(names()).toEqual([SCREEN.DELIVERY, SCREEN.HOME, SCREEN.SEARCH, SCREEN.PRODUCTS_LIST]);
  expect(getCurrentRoute()?.params).toMatchObject({
    listType: 'offers',
    sorting: 'price',
    categoryLink: undefined,
    subcategory: undefined,
    analyticParams: undefined,
  });

  await act(async () => ecom.resetToStoreOrderDetail(7));
  expect(navigationRef.getRootState()?.routes.map(({ name, params }) => [name, params])).toEqual([
    [SCREEN.DELIVERY, undefined],
    [SCREEN.HOME, undefined],
    [SCREEN.ORDER_DETAIL, { orderNumber: 7 }],
  ]);

  await act(async () => ecom.pushToStorePaymentSummary());
  await act(async () => ecom.pushToStorePaymentSummary());
  await act(async () => ecom.replaceToStorePaymentSummary());
  // `slice(3)` skips DELIVERY, HOME and ORDER_DETAIL. Two pushes make two instances, and the
  // replace swaps the upper one, so two remain.
  expect(names()?.slice(3)).toEqual([SCREEN.PAYMENT_SUMMARY, SCREEN.PAYMENT_SUMMARY]);

  await act(async () => ecom.resetToStoreDelivery());
  expect(names()).toEqual([SCREEN.DELIVERY]);
});

test('ignores routes without a screen', async () => {
  await openStore();
  await act(async () => {
    ecom.pushToMyDiscountList();
    ecom.pushToMyDiscountStore();
    for (const name of missingRoutes) ecom.pushToStore(name);
  });
  expect(names()).toEqual([SCREEN.DELIVERY]);
});
