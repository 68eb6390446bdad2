import { type NavigationProp, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';

import { navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';

import { useSandbox } from '../../test/sandbox';
import { trackedEvents } from '../../test/trackedEvents';
import { NavigationAnalytics } from './events/NavigationAnalytics';

const sandbox = useSandbox();
const Root = createNativeStackNavigator();
const Stack = createNativeStackNavigator();

const showing = (analyticParams: object) =>
  function Screen({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
    useEffect(() => {
      navigation.setParams({ analyticParams });
      NavigationAnalytics.openScreen({ screenName: 'any' });
    }, [navigation]);
    return null;
  };
const [First, Second] = [showing({ sku: 1 }), showing({ sku: 2 })];

const Store = () => (
  <Stack.Navigator>
    <Stack.Screen name="first" component={First} />
    <Stack.Screen name="second" component={Second} />
  </Stack.Navigator>
);

test('a screen view names the current screen, even the first one of a stack', async () => {
  await act(async () => {
    render(
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator>
          <Root.Screen name="store" component={Store} />
        </Root.Navigator>
      </NavigationContainer>,
    );
  });
  await act(async () => navigate('second'));

  const views = await trackedEvents(sandbox, 'firebase');
  expect(views.map(({ payload }) => payload.currentRoute)).toEqual([
    { name: 'first', params: { sku: 1 } },
    { name: 'second', params: { sku: 2 } },
  ]);
  expect(views[1]?.payload.previousRoute).toEqual({ name: 'first', params: { sku: 1 } });
});
