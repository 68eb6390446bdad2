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

/** Navigation API of the frame; the window's history also contains the app's entries. */
interface FrameNavigation {
  readonly canGoBack: boolean;
  readonly back: () => void;
}

export function WebPage({
  ref,
  source,
  title,
  isIsolated = false,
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
  // Iframes have no event for the start of loading.
  useEffect(() => latest.current?.(), [page]);

  useImperativeHandle(ref, () => ({
    goBack() {
      // Cross-origin frames don't expose their history.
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
    // Only pages of the app's own origin expose their document; the browser's error page doesn't.
    if (!isInline && document && window) {
      if (onMessage) Object.assign(window, { ReactNativeWebView: { postMessage: onMessage } });
      if (injectedJavaScript) {
        const script = document.createElement('script');
        script.textContent = injectedJavaScript;
        document.head.append(script);
      }
      if (isServerError(window)) onLoadFailed?.();
      else onTitle?.(document.title);
    } else if (!isInline && !isIsolated && isOwnSite(page)) {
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
      // Sandboxed: an inline page would otherwise share the app's origin, and with it the customer's session. The app's
      // own origin is trusted, since with scripts and the same origin it could remove its sandbox anyway.
      sandbox={isInline ? RIGHTS : !isOwnSite(page) ? `${RIGHTS} allow-same-origin` : isIsolated ? RIGHTS : undefined}
      onLoad={load}
      style={style}
    />
  );
}
