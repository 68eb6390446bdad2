import { useState } from 'react';
import { View } from 'react-native';

import { getText } from '@/core/getText';
import { Motion } from '@/platform/modal/Motion';
import { sheet } from '@/theme/sheet';

import { ZOVLoader } from '../loaders/ZOVLoader';
import { type ScreenProps, withBaseScreen } from '../screen/withBaseScreen';
import { ZOVWebView } from './ZOVWebView';

interface Params {
  uri: string;
  /** A text key or a finished text. */
  title: string;
  /** A page to show in place of the address. */
  html: string;
}

function WebViewPage({ route }: ScreenProps<Params>) {
  const { uri = '', title, html } = route.params ?? {};
  const [isLoading, setIsLoading] = useState(false);
  return (
    <View style={styles.page}>
      <ZOVWebView
        source={html ? { html } : { uri }}
        title={getText(title)}
        onLoadStart={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && (
        // Most pages are there before the spinner can be seen.
        <Motion play="fadeIn" delayMs={300} style={styles.loader}>
          <ZOVLoader />
        </Motion>
      )}
    </View>
  );
}

/** One web page under the title that it was opened with. */
export const WebViewScreen = withBaseScreen(WebViewPage, ({ title }) => ({
  topBar: { visible: true, hideOnScroll: false, title: { text: getText(title) } },
}));

const styles = sheet({
  page: { flex: 1, backgroundColor: '$secondaryBackgroundColor' },
  loader: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
