/*
 * Opens one screen twice through two different functions and checks that the second call does not
 * inherit the params of the first. The stack holds just the home, as its initial route, and the
 * sign-up form.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';

import { FIDELITY_STACK, pushToMyAccount, pushToMyAccountFromPolitics } from './fidelityStack';
import { getCurrentRoute } from './navigate';
import { navigationRef } from './navigationRef';

const { SCREEN } = FIDELITY_STACK;
const Stack = createNativeStackNavigator();
const Nothing = () => null;

test("opening the customer's data again clears the params of the previous call", async () => {
  await act(async () => {
    render(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name={SCREEN.HOME} component={Nothing} />
          <Stack.Screen name={SCREEN.SIGN_UP} component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
  });
  await act(async () => pushToMyAccountFromPolitics());
  expect(getCurrentRoute()).toMatchObject({ name: SCREEN.SIGN_UP, params: { isDeleteUserFlow: true } });
  // Passes no params. If the flag stayed true, the form would still open as if the customer had
  // come from the deletion flow.
  await act(async () => pushToMyAccount());
  expect(getCurrentRoute()).toMatchObject({ name: SCREEN.SIGN_UP, params: { isDeleteUserFlow: undefined } });
});
