/*
 * Places an avatar beside the content of a chat line, on the left for the assistant and on the
 * right for the customer. The avatars are hidden from screen readers, and the assistant's is
 * exported separately for the loading line.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { createStyles } from '@/theme/createStyles';

export const BotAvatar = () => (
  <View aria-hidden style={[styles.avatar, styles.botAvatar]}>
    <ZOVIcon name="brand-with-label" size={30} />
  </View>
);

/** Row with a message of the assistant. */
export const BotRow = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.row}>
    <BotAvatar />
    {children}
  </View>
);

/** Row with a message of the customer. */
export const CustomerRow = ({ children }: { readonly children: ReactNode }) => (
  <View style={[styles.row, styles.customerRow]}>
    {children}
    <View aria-hidden style={[styles.avatar, styles.customerAvatar]}>
      <ZOVIcon name="account" size={30} style={styles.customerIcon} />
    </View>
  </View>
);

/**
 * A radius of 33 is just over half of 65 and gives a circle. `Options` indents by the avatar's
 * width plus the gap, so these values belong together.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  customerRow: { justifyContent: 'flex-end', paddingLeft: 48 },
  avatar: { width: 65, height: 65, alignItems: 'center', justifyContent: 'center', borderRadius: 33 },
  botAvatar: {
    borderWidth: 2,
    borderColor: '$primaryColorV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  customerAvatar: { backgroundColor: '$primaryColorV2Colors' },
  customerIcon: { color: '$secondaryBackgroundColor' },
});
