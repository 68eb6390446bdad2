import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import type { WebPageProps } from './WebPage';

export const WebPage = ({ source, title }: WebPageProps) => (
  <WebView
    source={source}
    domStorageEnabled
    javaScriptEnabled
    originWhitelist={'html' in source ? ['*'] : undefined}
    accessibilityLabel={title}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
