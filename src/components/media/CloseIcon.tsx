/*
 * Draws a round close button whose icon is smaller than its touch area: the 36-point circle plus a
 * `hitSlop` of 8 on each side gives 52 points. Without `onClose` a press does nothing.
 */
import { createStyles, styleText } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';

export interface CloseIconProps {
  onClose?: (() => void) | undefined;
}

export const CloseIcon = ({ onClose }: CloseIconProps) => (
  <ZOVTouchable
    onPress={() => onClose?.()}
    style={styles.circle}
    hitSlop={8}
    accessibilityLabel="accessibility:close-button"
  >
    <ZOVIcon name="close" size={18} color={styleText('$tertiaryFontColor')} />
  </ZOVTouchable>
);

/**
 * `bottom` lifts the circle by 5 points without moving its neighbours, since it is positioned
 * relative to its place in the layout.
 */
const styles = createStyles({
  circle: {
    width: 36,
    height: 36,
    marginHorizontal: 18,
    bottom: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
  },
});
