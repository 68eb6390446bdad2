/*
 * Draws the thin line between menu sections, with the same side insets as the rows.
 */
import { View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

export const Separator = () => <View style={styles.line} />;

const styles = createStyles(
  { line: { height: 1, marginHorizontal: 20, backgroundColor: '$aluminumV2Colors' } },
  { line: { marginHorizontal: 8 } },
);
