import { useEffect, useRef } from 'react';

import type { WebPageProps } from './WebPage';

const RIGHTS = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads';
const style = { flex: 1, width: '100%', border: 0 };

/** Keeps a page to its frame. The app's own site is trusted, and could free itself anyway. */
const rightsOf = (address: string) =>
  `${address}/`.startsWith(`${window.location.origin}/`) ? undefined : `${RIGHTS} allow-same-origin`;

export function WebPage({ source, title, injectedJavaScript, onLoadStart, onLoadEnd }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isInline = 'html' in source;
  const page = isInline ? source.html : source.uri;

  const latest = useRef(onLoadStart);
  useEffect(() => {
    latest.current = onLoadStart;
  });
  // A frame tells only of the end.
  useEffect(() => latest.current?.(), [page]);

  const load = () => {
    // Null for the pages of other sites.
    const document = !isInline && frame.current?.contentDocument;
    if (document && injectedJavaScript) {
      const script = document.createElement('script');
      script.textContent = injectedJavaScript;
      document.head.append(script);
    }
    onLoadEnd?.();
  };

  return (
    <iframe
      ref={frame}
      {...(isInline ? { srcDoc: page } : { src: page })}
      title={title}
      // An inline page would otherwise share the app's address, and with it the customer's sign-in.
      sandbox={isInline ? RIGHTS : rightsOf(page)}
      onLoad={load}
      style={style}
    />
  );
}
