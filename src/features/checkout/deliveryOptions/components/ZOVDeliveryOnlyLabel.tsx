/*
 * Renders the label for delivery only in two forms: small text alone, or larger text in a row with
 * a truck icon.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

/** Marks a product that can't be picked up in a store. */
export const ZOVDeliveryOnlyLabel = ({ hasIcon = false }: { readonly hasIcon?: boolean }) =>
  hasIcon ? (
    <View style={styles.row}>
      <ZOVIcon name="truck" size={24} style={styles.text} />
      <ZOVText v4 bold textKey="delivery:delivery-only" style={styles.beside} />
    </View>
  ) : (
    <ZOVText v4 bold textKey="delivery:delivery-only" style={styles.text} />
  );

/**
 * `text` also gives the icon its colour; `beside` is the larger text next to it, 14 instead of 12.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  beside: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
