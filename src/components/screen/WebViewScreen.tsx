/*
 * Shows a page or a string of HTML from the route params in a web view that fills the space below
 * a fixed top bar. The `title` param names both the bar and the web view.
 */
import { View } from 'react-native';

import { ZOVWebView } from '@/components/media/ZOVWebView';
import { getText } from '@/core/getText';
import type { WebViewParams } from '@/core/navigation/openPage';
import { createStyles } from '@/theme/createStyles';

import { type ScreenProps, withBaseScreen } from './withBaseScreen';

function WebViewPage({ route }: ScreenProps<WebViewParams>) {
  // A non-empty `html` takes precedence, and `uri` is then ignored.
  const { uri = '', title, html } = route.params ?? {};
  return (
    <View style={styles.page}>
      <ZOVWebView source={html ? { html } : { uri }} title={getText(title)} />
    </View>
  );
}

/** Web page below the title that it was opened with. */
export const WebViewScreen = withBaseScreen(WebViewPage, ({ title }) => ({
  topBar: { visible: true, hideOnScroll: false, title: { text: getText(title) } },
}));

const styles = createStyles({ page: { flex: 1, backgroundColor: '$secondaryBackgroundColor' } });
