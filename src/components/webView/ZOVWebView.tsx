/*
 * Shows a web page, or a refusal text in its place when `isWebAddress` rejects the address. Inline
 * HTML skips that check because it has no address, and links that the page reports as other links
 * go to `pushToBrowser`.
 */
import { View } from 'react-native';

import { isWebAddress } from '@/core/navigation/addresses';
import { pushToBrowser } from '@/core/navigation/openPage';
import { WebPage, type WebPageProps } from '@/platform/webView/WebPage';
import { sheet } from '@/theme/sheet';

import { ZOVText } from '../text/ZOVText';

/**
 * Callers can't pass `onOtherLink`, since the component sets it itself.
 */
export type ZOVWebViewProps = Omit<WebPageProps, 'onOtherLink'>;

/** The app's one way to show a web page. */
export const ZOVWebView = (props: ZOVWebViewProps) =>
  'html' in props.source || isWebAddress(props.source.uri) ? (
    <WebPage {...props} onOtherLink={(address) => void pushToBrowser(address)} />
  ) : (
    <View style={styles.refused}>
      <ZOVText v4 center textKey="webview:address-refused" style={styles.text} />
    </View>
  );

const styles = sheet({
  refused: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
