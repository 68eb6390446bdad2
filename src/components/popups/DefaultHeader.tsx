/*
 * Draws a close button pinned to the top right of its parent and passes presses straight to
 * `onClose`. Being absolute, it takes no space from its siblings.
 */
import { View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';

/** Round close button above the pictures. */
export const DefaultHeader = ({ onClose }: { onClose?: (() => void) | undefined }) => (
  <ZOVTouchable onPress={onClose} accessibilityLabel="accessibility:close-button" style={styles.corner}>
    <View style={styles.circle}>
      <ZOVIcon name="close" size={18} style={styles.icon} />
    </View>
  </ZOVTouchable>
);

/**
 * The corner's padding belongs to the touchable, so presses up to 15 beside the circle count too.
 */
const styles = createStyles({
  corner: { position: 'absolute', top: 50, right: 0, zIndex: 2, padding: 15 },
  circle: {
    padding: 10,
    borderRadius: 30,
    backgroundColor: '$lightGreyBackgroundIconColor',
    shadowColor: '$shadowColor',
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 2,
    shadowOpacity: 0.2,
    elevation: 3,
  },
  icon: { color: '$whiteIconColor' },
});
