import { View } from 'react-native';

import { sheet } from '@/theme/sheet';

/** The colour of personal offers, hardly there, behind what says that one is active. */
export const Tint = () => <View style={styles.tint} />;

const styles = sheet({
  tint: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    opacity: 0.1,
    backgroundColor: '$secondaryColorV2Colors',
  },
});
