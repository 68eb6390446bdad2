import { View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

/** Faint background in the colour of personal offers, which marks an activated one. */
export const Tint = () => <View style={styles.tint} />;

const styles = createStyles({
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
