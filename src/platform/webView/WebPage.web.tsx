import { useEffect, useImperativeHandle, useRef } from 'react';

import type { WebPageProps } from './WebPage';

const RIGHTS = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads';
const style = { flex: 1, width: '100%', border: 0 };

const isOwnSite = (address: string) => `${address}/`.startsWith(`${window.location.origin}/`);

const SERVER_ERROR = 500;

function isServerError(page: Window) {
  const visit = page.performance.getEntriesByType('navigation')[0] as PerformanceNavigationTiming | undefined;
  return !!visit && visit.responseStatus >= SERVER_ERROR;
}

/** The frame's own way back: the browser's history holds the app's too. */
interface FrameNavigation {
  readonly canGoBack: boolean;
  readonly back: () => void;
}

export function WebPage({
  ref,
  source,
  title,
  isApart = false,
  mayUseCamera = false,
  injectedJavaScript,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onLoadFailed,
  onTitle,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isInline = 'html' in source;
  const page = isInline ? source.html : source.uri;

  const latest = useRef(onLoadStart);
  useEffect(() => {
    latest.current = onLoadStart;
  });
  // An iframe has no event for the start of loading.
  useEffect(() => latest.current?.(), [page]);

  useImperativeHandle(ref, () => ({
    goBack() {
      // Cross-origin frames give no access to their history.
      if (!frame.current?.contentDocument) return;
      const { navigation } = frame.current.contentWindow as unknown as { readonly navigation?: FrameNavigation };
      if (navigation?.canGoBack) navigation.back();
    },
    reload() {
      if (frame.current?.contentDocument) frame.current.contentWindow?.location.reload();
    },
  }));

  const load = () => {
    const { contentDocument: document, contentWindow: window } = frame.current ?? {};
    // There is a document for the pages of the app's site only, and not for the one that tells of a failure.
    if (!isInline && document && window) {
      if (onMessage) Object.assign(window, { ReactNativeWebView: { postMessage: onMessage } });
      if (injectedJavaScript) {
        const script = document.createElement('script');
        script.textContent = injectedJavaScript;
        document.head.append(script);
      }
      if (isServerError(window)) onLoadFailed?.();
      else onTitle?.(document.title);
    } else if (!isInline && !isApart && isOwnSite(page)) {
      onLoadFailed?.();
    }
    onLoadEnd?.();
  };

  return (
    <iframe
      ref={frame}
      {...(isInline ? { srcDoc: page } : { src: page })}
      title={title}
      allow={mayUseCamera ? 'camera; microphone' : undefined}
      // An inline page would otherwise share the app's address, and with it the customer's sign-in.
      // The app's own site is trusted: with scripts and the same origin it could remove its sandbox anyway.
      sandbox={isInline ? RIGHTS : !isOwnSite(page) ? `${RIGHTS} allow-same-origin` : isApart ? RIGHTS : undefined}
      onLoad={load}
      style={style}
    />
  );
}
