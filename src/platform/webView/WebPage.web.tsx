import type { WebPageProps } from './WebPage';

const RIGHTS = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads';
const style = { flex: 1, width: '100%', border: 0 };

// A page given as text would otherwise share the app's address, and with it the customer's sign-in.
export const WebPage = ({ source, title }: WebPageProps) =>
  'html' in source ? (
    <iframe srcDoc={source.html} title={title} sandbox={RIGHTS} style={style} />
  ) : (
    <iframe src={source.uri} title={title} sandbox={`${RIGHTS} allow-same-origin`} style={style} />
  );
