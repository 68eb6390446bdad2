import { registerRootComponent } from 'expo';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { OrbyEntry } from '@/partner-sdk/alone/OrbyEntry';
import { loadPartnerFonts } from '@/partner-sdk/design-system/fonts';
import { PaneAfterModal } from '@/platform/modal/PaneAfterModal';
import { finishSignIn } from '@/platform/openId/authorize';

import { objects } from './objects';

const App = () => (
  <SafeAreaProvider>
    <OrbyEntry objects={objects} />
    <PaneAfterModal />
  </SafeAreaProvider>
);

// The window of a sign-in only hands its answer to the one that opened it.
if (!finishSignIn()) void loadPartnerFonts().then(() => registerRootComponent(App));
