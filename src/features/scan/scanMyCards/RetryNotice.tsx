/*
 * Tells the customer that the list of payment methods is incomplete and offers a link to load it
 * again. The alert role lets screen readers announce it, and the caller decides when it appears
 * and what a retry does.
 */
import { View } from 'react-native';

import { RetryLink } from '@/components/lists/RetryLink';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

/** Shown when some payment methods couldn't be loaded. */
export const RetryNotice = ({ onRetry }: { readonly onRetry: () => void }) => (
  <View accessibilityRole="alert" style={styles.notice}>
    <ZOVText v4 center textKey="payment-methods:content:incomplete" style={styles.text} />
    <RetryLink onPress={onRetry} />
  </View>
);

const styles = createStyles({
  notice: { alignItems: 'center', paddingTop: 12 },
  text: { maxWidth: 300, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
