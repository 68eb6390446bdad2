import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import type { WebPageProps } from './WebPage';

const ownSiteOnly = (script: string, uri: string) =>
  `if (location.origin === new URL(${JSON.stringify(uri)}).origin) { ${script}\n } true;`;

export const WebPage = ({ source, title, injectedJavaScript, onLoadStart, onLoadEnd, onOtherLink }: WebPageProps) => (
  <WebView
    source={source}
    domStorageEnabled
    javaScriptEnabled
    injectedJavaScript={injectedJavaScript && 'uri' in source ? ownSiteOnly(injectedJavaScript, source.uri) : undefined}
    onLoadStart={onLoadStart}
    onLoadEnd={onLoadEnd}
    // Every address is asked about here: the web view would hand those that it doesn't list to any app.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
      // Android asks about whole pages only, and doesn't say so.
      if (isTopFrame === false || /^(https?:|about:(blank|srcdoc)$)/i.test(url)) return true;
      onOtherLink?.(url);
      return false;
    }}
    accessibilityLabel={title}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
