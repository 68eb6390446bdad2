import { createStackNavigator } from '@/platform/navigators/createStackNavigator';

import { pageEdge } from '../design-system/footRoom';
import { routesOf } from '../navigation/routeNames';
import { pages } from './areas';

const { Navigator, Screen } = createStackNavigator();

// Each page renders its own header and back button.
const options = { headerShown: false, gestureEnabled: false, contentStyle: pageEdge };

/** Stack of all pages inside a host app. Starts with the page that looks the member up. */
export const Routes = () => (
  <Navigator initialRouteName="Greeting" screenOptions={options}>
    {routesOf('host').map((name) => (
      <Screen key={name} name={name} component={pages[name]} />
    ))}
  </Navigator>
);
