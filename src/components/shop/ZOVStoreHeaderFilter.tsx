/*
 * Draws the filter button as an icon and a label in the shop's colour, with a gradient that
 * softens whatever runs up to its left edge. The icon is exported separately and fetches its own
 * styles, so it also works outside the button.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { styleText } from '@/theme/createStyles';
import { createStoreStyles } from '@/theme/storeColors';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

interface IconProps {
  /**
   * The button passes this to both its icon and its label, after the shop's colour, so a colour
   * given here wins.
   */
  readonly style?: StyleProp<TextStyle>;
}

interface Props extends IconProps {
  readonly onPress: () => void;
}

/**
 * Serves as visible text and as accessibility label, so the two can't differ.
 */
const FILTER = 'zovstoreheadersubtitle:filter';

/**
 * The cast only satisfies the icon's prop type; the style is passed on unchanged.
 */
export const ZOVStoreHeaderFilterIcon = ({ style }: IconProps) => (
  <ZOVIcon name="icon-filter" size={18} style={[useStyles().colour, style as ViewStyle]} />
);

/** Button that opens the filters of a product list. */
export const ZOVStoreHeaderFilter = ({ onPress, style }: Props) => {
  const styles = useStyles();
  return (
    <ZOVTouchable onPress={onPress} accessibilityLabel={FILTER} style={styles.button}>
      <LinearGradient
        colors={['rgba(255, 255, 255, 0)', styleText('$secondaryBackgroundColor') as '#fff']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.fade}
      />
      <ZOVStoreHeaderFilterIcon style={style} />
      <ZOVText v4 semiBold accessible={false} textKey={FILTER} style={[styles.text, styles.colour, style]} />
    </ZOVTouchable>
  );
};

/**
 * A hook, so it must be called while rendering. The fade is 16 wide at `left: -16`, which puts it
 * just outside the button; without `pointerEvents: 'none'` it would take presses meant for the
 * crumbs beneath.
 */
const useStyles = createStoreStyles({
  button: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  // Fades out long breadcrumbs in front of the button.
  fade: { position: 'absolute', top: 0, bottom: 0, left: -16, width: 16, pointerEvents: 'none' },
  text: { fontSize: 14, lineHeight: 20 },
  colour: { color: '$ecommercePrimaryColor' },
});
