import { createStackNavigator } from '@/platform/navigators/createStackNavigator';

import { pageEdge } from '../design-system/footRoom';
import { routesOf } from '../navigation/routeNames';
import { pages } from './areas';

const { Navigator, Screen } = createStackNavigator();

// Each page draws its own header, and says where its way back leads.
const options = { headerShown: false, gestureEnabled: false, contentStyle: pageEdge };

/** The one stack of all pages inside a host. It begins with the lookup of the member. */
export const Routes = () => (
  <Navigator initialRouteName="Greeting" screenOptions={options}>
    {routesOf('host').map((name) => (
      <Screen key={name} name={name} component={pages[name]} />
    ))}
  </Navigator>
);
