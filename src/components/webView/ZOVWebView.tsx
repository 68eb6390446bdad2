import { View } from 'react-native';

import { isWebAddress } from '@/core/navigation/addresses';
import { WebPage, type WebPageProps } from '@/platform/webView/WebPage';
import { sheet } from '@/theme/sheet';

import { ZOVText } from '../text/ZOVText';

/** The app's one way to show a web page. */
export const ZOVWebView = ({ source, title }: WebPageProps) =>
  'html' in source || isWebAddress(source.uri) ? (
    <WebPage source={source} title={title} />
  ) : (
    <View style={styles.refused}>
      <ZOVText v4 center textKey="webview:address-refused" style={styles.text} />
    </View>
  );

const styles = sheet({
  refused: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
