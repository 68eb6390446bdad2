/*
 * Draws a small tab that hangs centred from the lower edge of its parent, with a chevron pointing
 * up while open and down while closed. It holds no state: the parent owns `open` and changes it in
 * `onPress`.
 */
import { View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';

export interface CollapsableButtonProps {
  /**
   * While false, the component returns `false`, which React renders as nothing.
   */
  visible?: boolean;
  open?: boolean;
  onPress: () => void;
}

/** Tab below the top bar that opens and closes its panel. */
export const CollapsableButton = ({ visible = false, open = false, onPress }: CollapsableButtonProps) =>
  visible && (
    <ZOVTouchable
      activeOpacity={1}
      onPress={onPress}
      accessibilityLabel={open ? 'accessibility:top-bar:close-panel' : 'accessibility:top-bar:open-panel'}
      accessibilityState={{ expanded: open }}
      style={styles.place}
    >
      <View style={styles.tab}>
        <View style={styles.pill} />
        <ZOVIcon name={open ? 'chevron-up' : 'chevron-down'} size={21} style={styles.icon} />
      </View>
    </ZOVTouchable>
  );

/**
 * The left margin of -20 is half the tab's width of 40, which centres it. The pill is 60 wide from
 * -10, so it overhangs 10 on each side and overlaps the tab's top 2 points.
 */
const styles = createStyles({
  place: { position: 'absolute', top: '100%', left: '50%', marginTop: -1, marginLeft: -20, zIndex: 2 },
  tab: {
    width: 40,
    height: 30,
    paddingTop: 2,
    alignItems: 'center',
    borderBottomLeftRadius: 40,
    borderBottomRightRadius: 40,
    backgroundColor: '$topBar.backgroundColor',
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.2)',
  },
  // Covers the shadow at the tab's upper edge.
  pill: {
    position: 'absolute',
    left: -10,
    bottom: 28,
    width: 60,
    height: 20,
    borderRadius: 20,
    backgroundColor: '$topBar.backgroundColor',
  },
  icon: { color: '$primaryColor' },
});
