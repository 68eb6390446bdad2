/*
 * Runs the login functions against a root stack with the login area nested in it, as the functions
 * address both levels. The steps share one container and build on each other.
 * `navigationInChildEnabled` lets `navigate` reach a screen of the nested stack from the root.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';

import * as login from './loginStack';
import { getCurrentRoute } from './navigate';
import { navigationRef } from './navigationRef';
import { ROOT_STACKS } from './rootRoutes';

const { SCREEN } = login.LOGIN_STACK;
const Nothing = () => null;
const Root = createNativeStackNavigator();
const Stack = createNativeStackNavigator();
const LoginArea = () => (
  <Stack.Navigator>
    {Object.values(SCREEN).map((name) => (
      <Stack.Screen key={name} name={name} component={Nothing} />
    ))}
  </Stack.Navigator>
);
/**
 * Reads the nested stack of the first root route, so it gives names only once LOGIN has taken the
 * place of LOADING at index 0.
 */
const names = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name);
const go = (move: () => void) => act(async () => move());

test('opens and resets the screens of the login area', async () => {
  expect(SCREEN.HOME).toBe('Ruvix - autenticacao:home');
  await act(async () => {
    render(
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <Root.Navigator>
          <Root.Screen name={ROOT_STACKS.LOADING} component={Nothing} />
          <Root.Screen name={ROOT_STACKS.LOGIN} component={LoginArea} />
        </Root.Navigator>
      </NavigationContainer>,
    );
  });
  await go(login.replaceToLogin);
  await go(login.pushToInitialAuthForm);
  await go(login.pushToInitialAuthForm);
  // The second call finds the form already on top and adds nothing.
  expect(names()).toEqual([SCREEN.HOME, SCREEN.INITIAL_AUTH_FORM]);

  await go(() => login.replaceToUpdateUser({ pushFromLogin: true }));
  expect(names()).toEqual([SCREEN.HOME, SCREEN.SIGN_UP]);
  // `screen` is plain data for the form here, not the name of a nested screen.
  expect(getCurrentRoute()?.params).toEqual({ screen: { pushFromLogin: true } });

  await go(() => login.pushToUsageContract(1));
  await go(login.pushToChatbot);
  // The reset removes both the sign-up form and the usage contract.
  expect(names()).toEqual([SCREEN.HOME, SCREEN.CHATBOT]);

  await go(login.resetToSignUp);
  expect(getCurrentRoute()?.name).toBe(SCREEN.SIGN_UP);
});
