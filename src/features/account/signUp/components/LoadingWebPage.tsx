/*
 * Shows a web page and covers it with a spinner while it loads. The web view's events switch the
 * spinner on and off, also for pages loaded later.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVLoader } from '@/components/loaders/ZOVLoader';
import { ZOVWebView } from '@/components/webView/ZOVWebView';
import { getText } from '@/core/getText';
import { sheet } from '@/theme/sheet';

interface Props {
  /**
   * Without an address the page stays blank, with no spinner.
   */
  readonly uri: string | undefined;
  /** Text key. */
  readonly title: string;
}

/** One of the company's documents, under a spinner until it is there. */
export function LoadingWebPage({ uri, title }: Props) {
  // Starts as true, so that the spinner is there from the first render, before `onLoadStart` is
  // called.
  const [isLoading, setLoading] = useState(true);
  if (!uri) return <View style={styles.page} />;
  return (
    <View style={styles.page}>
      <ZOVWebView
        source={{ uri }}
        title={getText(title)}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && (
        <View style={styles.loader}>
          <ZOVLoader />
        </View>
      )}
    </View>
  );
}

/**
 * `pointerEvents: 'none'` lets touches through to the web view under the loader.
 */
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
    backgroundColor: '$secondaryBackgroundColor',
  },
});
