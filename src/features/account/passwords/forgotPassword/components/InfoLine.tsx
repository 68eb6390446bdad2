/*
 * Lays out an alert icon and a text side by side in a rounded box.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

/** Instruction with an icon. */
export const InfoLine = ({ text }: { readonly text: string }) => (
  <View style={styles.line}>
    <ZOVIcon name="alert" size={20} style={styles.icon} />
    <ZOVText v4 textKey={text} style={styles.text} />
  </View>
);

/**
 * The text has flex: 1 and takes the width left beside the icon, so a long instruction wraps
 * within the box.
 */
const styles = createStyles({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '$pearlV2Colors',
  },
  icon: { color: '$leadV2Colors' },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
