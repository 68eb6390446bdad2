import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { loadPartnerFonts } from '@/partner-sdk/design-system/fonts';
import { OrbyEntry } from '@/partner-sdk/entry/standalone/OrbyEntry';
import { DoubleTapGuard } from '@/platform/modal/DoubleTapGuard';
import { finishSignIn } from '@/platform/openId/authorize';
import { openRoot } from '@/platform/root/openRoot';

import { objects } from './objects';

const fonts = loadPartnerFonts();

function App() {
  const [hasFonts, setFonts] = useState(false);
  useEffect(() => void fonts.then(() => setFonts(true)), []);
  if (!hasFonts) return null;
  return (
    <SafeAreaProvider>
      <OrbyEntry objects={objects} />
      <DoubleTapGuard />
    </SafeAreaProvider>
  );
}

// The sign-in window only passes its result to the window that opened it.
if (!finishSignIn()) {
  openRoot(
    () => {},
    () => App,
  );
}
