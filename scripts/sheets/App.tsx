/*
 * Starts the theme and the fonts as soon as the module loads, then loads the page that the address
 * names and renders it once the theme is ready. Until then, or if the name is unknown, nothing is
 * rendered, so the element with the test ID "sheet" appears together with its page.
 */
import { registerRootComponent } from 'expo';
import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';

import { prepareTheme } from '@/app/start/prepareTheme';
import { loadPartnerFonts } from '@/partner-sdk/design-system/fonts';
import { loadFonts } from '@/theme/fonts';

import { pages } from './pages';

const theme = prepareTheme();
void loadFonts();
void loadPartnerFonts();

/** Shows one page of drawings, named in the address: `?page=icons`. */
function App() {
  const [Page, setPage] = useState<ComponentType>();

  useEffect(() => {
    const page = pages[new URLSearchParams(window.location.search).get('page') ?? ''];
    // React calls a function passed to a state setter, so the component is wrapped in another
    // function; passed directly, it would be run as an updater.
    void theme.then(() => page?.load()).then((loaded) => loaded && setPage(() => loaded));
  }, []);

  if (!Page) return null;
  return (
    <View testID="sheet" style={{ position: 'absolute', left: 0, right: 0, top: 0, backgroundColor: 'white' }}>
      <Page />
    </View>
  );
}

registerRootComponent(App);
