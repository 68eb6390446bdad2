import type { Ref } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';

import type { WebPageProps } from './WebPage';

const restrictToOrigin = (script: string, uri: string) =>
  `if (location.origin === new URL(${JSON.stringify(uri)}).origin) { ${script}\n } true;`;

const siteOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

const fromOwnSite =
  (uri: string, onMessage: (message: string) => void) =>
  ({ nativeEvent: { data, url } }: WebViewMessageEvent) => {
    if (siteOf(url) === siteOf(uri)) onMessage(data);
  };

const SERVER_ERROR = 500;

export const WebPage = ({
  ref,
  source,
  title,
  isIsolated = false,
  mayUseCamera = false,
  playsInline,
  injectedJavaScript,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onLoadFailed,
  onTitle,
  onOtherLink,
}: WebPageProps) => (
  <WebView
    ref={ref as Ref<WebView<object>>}
    source={source}
    domStorageEnabled
    javaScriptEnabled
    // Pages that a script signs in keep cookies, which a sign-out can't remove on iPhones.
    incognito={isIsolated || (Platform.OS === 'ios' && !!injectedJavaScript)}
    mediaCapturePermissionGrantType={mayUseCamera ? 'grantIfSameHostElsePrompt' : 'prompt'}
    allowsInlineMediaPlayback={playsInline}
    injectedJavaScript={
      injectedJavaScript && 'uri' in source ? restrictToOrigin(injectedJavaScript, source.uri) : undefined
    }
    onMessage={onMessage && 'uri' in source ? fromOwnSite(source.uri, onMessage) : undefined}
    onLoadStart={onLoadStart}
    onLoadEnd={onLoadEnd}
    onError={onLoadFailed}
    onNavigationStateChange={({ loading, title: pageTitle }) => !loading && onTitle?.(pageTitle)}
    onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= SERVER_ERROR && onLoadFailed?.()}
    // Without this Android opens every window that a page requests.
    onOpenWindow={({ nativeEvent }) => onOtherLink?.(nativeEvent.targetUrl)}
    // Allows every address here, so that all are checked below: the web view would pass unlisted ones to any other app.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
      // Android only checks top-level pages and leaves `isTopFrame` undefined.
      if (isTopFrame === false || /^(https?:|about:(blank|srcdoc)$)/i.test(url)) return true;
      onOtherLink?.(url);
      return false;
    }}
    accessibilityLabel={title}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
