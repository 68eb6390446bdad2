import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { ZOVText } from './ZOVText';

/** Title of a page that shows none, for screen readers and the browser's window. Browsers also move the focus here. */
export const HiddenTitle = ({ textKey }: { readonly textKey: TextKey }) => (
  <ZOVText accessibilityRole="header" isPageTitle textKey={textKey} style={styles.title} />
);

const styles = createStyles({
  title: { position: 'absolute', top: 0, left: 0, width: 1, height: 1, overflow: 'hidden', opacity: 0.01 },
});
