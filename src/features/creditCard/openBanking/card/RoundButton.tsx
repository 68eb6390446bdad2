/*
 * Draws a round icon button with a text below it, in a plain and a highlighted version.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

interface Props {
  readonly icon: IconName;
  readonly iconSize?: number;
  readonly text: TextKey;
  /**
   * Applied after the default style, so it overrides the size or colour of the text.
   */
  readonly textStyle?: StyleProp<TextStyle>;
  /** Highlights the most common action. */
  readonly isMain?: boolean;
  readonly onPress: () => void;
}

/**
 * The whole column reacts to a press, including the text. The highlight has to change disc and
 * icon together: the plain icon has the same colour as the highlighted disc and would be invisible
 * on it.
 */
export const RoundButton = ({ icon, iconSize = 28, text, textStyle, isMain = false, onPress }: Props) => (
  <ZOVTouchable accessibilityLabel={text} onPress={onPress} style={styles.column}>
    <View style={[styles.disc, isMain && styles.main]}>
      <ZOVIcon name={icon} size={iconSize} style={isMain ? styles.mainIcon : styles.icon} />
    </View>
    <ZOVText v4 semiBold center accessible={false} textKey={text} style={[styles.text, textStyle]} />
  </ZOVTouchable>
);

/**
 * The radius is half of the 56 in width and height, which makes the disc a circle.
 */
const styles = createStyles({
  column: { flexShrink: 1, minWidth: 104, maxWidth: 160, alignItems: 'center', gap: 8 },
  disc: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.12)',
  },
  main: { backgroundColor: '$primaryColorV2Colors' },
  icon: { color: '$primaryColorV2Colors' },
  mainIcon: { color: '$whiteIconColor' },
  text: { fontSize: 12, lineHeight: 16, color: '$graphiteV2Colors' },
});
