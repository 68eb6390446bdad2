/*
 * Shows a web page or an HTML text and decides between four views: a refusal, an error with a
 * retry, the page, and the page under a spinner. Events from `WebPage` drive the loading and
 * failure states, and load events are also passed on to the caller. Links that the page hands over
 * are opened in the browser.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { isWebAddress } from '@/core/navigation/addresses';
import { pushToBrowser } from '@/core/navigation/openPage';
import { Motion } from '@/platform/modal/Motion';
import { WebPage, type WebPageProps } from '@/platform/webView/WebPage';
import { createStyles } from '@/theme/createStyles';

import { LoadFailed } from '../notices/LoadFailed';
import { ZOVText } from '../text/ZOVText';

export type ZOVWebViewProps = Omit<WebPageProps, 'onOtherLink' | 'onLoadFailed'>;

/** Hides the spinner after this time, since a page can be readable long before its last picture has loaded. */
const PATIENCE_MS = 20_000;

/** Web page with loading and error states. Every screen uses it. */
export function ZOVWebView({ onLoadStart, onLoadEnd, ...props }: ZOVWebViewProps) {
  const { source } = props;
  // Identifies the content, so that a failure can be tied to it.
  const page = 'html' in source ? source.html : source.uri;
  const [isLoading, setLoading] = useState(false);
  // Holds the page that failed instead of a flag: when the source changes, the comparison below no
  // longer matches and the new page is tried at once.
  const [failedPage, setFailedPage] = useState<string>();

  // The time counts from the first start of a load. Another start while `isLoading` is true
  // doesn't extend it: with a second one after 15 seconds, the spinner still goes after 20.
  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(() => setLoading(false), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);

  // Comes after the hooks, which must run in the same order on each render. HTML content has no
  // address to check.
  if (!('html' in source) && !isWebAddress(source.uri)) {
    return (
      <View style={styles.refused}>
        <ZOVText v4 center textKey="webview:address-refused" style={styles.text} />
      </View>
    );
  }
  // Retrying clears the failure, which mounts a fresh `WebPage` and so loads the page again.
  if (failedPage === page) return <LoadFailed onRetry={() => setFailedPage(undefined)} />;
  return (
    <View style={styles.page}>
      <WebPage
        {...props}
        onLoadStart={() => {
          setLoading(true);
          onLoadStart?.();
        }}
        onLoadEnd={() => {
          setLoading(false);
          onLoadEnd?.();
        }}
        onLoadFailed={() => setFailedPage(page)}
        onOtherLink={(address) => void pushToBrowser(address)}
      />
      {isLoading && (
        // Delays the spinner: most pages load faster.
        <Motion play="fadeIn" delayMs={300} style={styles.loader}>
          <ZOVLoader />
        </Motion>
      )}
    </View>
  );
}

/**
 * `pointerEvents` on the loader lets touches through, so the page can be used while the spinner
 * covers it.
 */
const styles = createStyles({
  page: { flex: 1 },
  refused: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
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
