import 'dayjs/locale/pt-br';
import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';
import { LogBox } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { areStylesBuilt, onStylesBuilt } from '@/theme/sheet';

import { RootContainer } from './navigation/RootContainer';
import { AppStartupEffects } from './start/AppStartupEffects';
import { useRestoredStore } from './start/useRestoredStore';
import { appStore } from './store/appStore';

LogBox.ignoreAllLogs();
dayjs.locale('pt-br');

/** No screen shows before the theme is built. */
function ThemeReadyGate() {
  const isReady = useSyncExternalStore(onStylesBuilt, areStylesBuilt);
  return isReady ? <RootContainer /> : null;
}

export function App() {
  const isRestored = useRestoredStore();
  return (
    <SafeAreaProvider>
      <Provider store={appStore}>
        {isRestored ? (
          <>
            <AppStartupEffects />
            <ThemeReadyGate />
          </>
        ) : null}
      </Provider>
    </SafeAreaProvider>
  );
}
