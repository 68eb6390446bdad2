/*
 * Shows two uppercase lines that a screen reader announces as one element. Both lines are built
 * first, then put in the same order for the eye and for the spoken label. The result goes into a
 * touchable if there is a press handler, and otherwise into a plain view with the role of a
 * heading.
 */
import { type AccessibilityRole, type StyleProp, View, type ViewStyle } from 'react-native';

import { getText, type TextParams, type TextKey } from '@/core/getText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { withTheme } from '@/theme/withTheme';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';

export interface ZOVSectionHeaderProps {
  /**
   * Both texts are keys for `getText`, and both get the same `textParams`.
   */
  title: { smallText: string; bigText: string; textParams?: TextParams };
  /** Makes the whole header a button. */
  onMorePress?: () => void;
  isBiggerTextAbove?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Replaces the whole spoken label, including the description of the press target. An empty
   * string counts as not set.
   */
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  /** Text key that describes the target of a press. */
  onMoreAccessibilityLabel?: TextKey;
}

/** Title of a section, with a small and a large line. */
export function ZOVSectionHeader({
  title: { smallText, bigText, textParams },
  onMorePress,
  isBiggerTextAbove = false,
  style,
  accessibilityLabel,
  accessibilityRole = onMorePress ? 'button' : 'header',
  onMoreAccessibilityLabel = 'common:know-more',
}: ZOVSectionHeaderProps) {
  const hasLargeText = useHasLargeText();
  // The key is needed because the two lines are put into an array below. The text isn't accessible
  // by itself, as the outer element already speaks it.
  const small = (
    <ZOVText
      key="small"
      uppercase
      accessible={false}
      textKey={smallText}
      textParams={textParams}
      style={styles.small}
    />
  );
  // With large text the title takes the full width of the row, so "see more" wraps onto the next
  // line instead of squeezing the title.
  const big = (
    <View key="big" style={[styles.row, hasLargeText && styles.wrapped]}>
      <ZOVText
        uppercase
        accessible={false}
        textKey={bigText}
        textParams={textParams}
        style={[styles.big, hasLargeText && styles.whole]}
      />
      {onMorePress && <ZOVText accessible={false} textKey="common:see-more" style={styles.more} />}
    </View>
  );
  // Must follow the same condition as `content`, or the spoken order would differ from the visible
  // one.
  const [first, second] = isBiggerTextAbove ? [bigText, smallText] : [smallText, bigText];
  // For a small text "A" and a big text "B" this gives "A B. " followed by the press target, or "B
  // A. " if the bigger text is above. Without a press handler nothing follows the full stop.
  const spoken =
    accessibilityLabel ||
    `${getText(first, textParams)} ${getText(second, textParams)}. ${onMorePress ? getText(onMoreAccessibilityLabel) : ''}`;
  const content = <View style={styles.texts}>{isBiggerTextAbove ? [big, small] : [small, big]}</View>;

  // Both branches take the same label, role and style, so a change to one usually belongs in the
  // other too. The heading level is set only where the header can't be pressed.
  return onMorePress ? (
    <ZOVTouchable
      avoidOpacityOnScroll
      onPress={onMorePress}
      accessibilityLabel={spoken}
      accessibilityRole={accessibilityRole}
      style={[styles.header, style]}
    >
      {content}
    </ZOVTouchable>
  ) : (
    <View
      accessible
      accessibilityRole={accessibilityRole}
      aria-level={2}
      accessibilityLabel={spoken}
      style={[styles.header, style]}
    >
      {content}
    </View>
  );
}

/**
 * The large line gets its font size only from the brand's part, 18 for `ru` and 20 for `ke`, and
 * both must fit the shared line height of 24.
 */
const styles = withTheme(
  {
    header: {
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginVertical: 16,
      paddingHorizontal: 24,
    },
    texts: { flex: 1 },
    row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
    wrapped: { flexWrap: 'wrap' },
    whole: { flexBasis: '100%' },
    small: { fontSize: 10, lineHeight: 16, letterSpacing: 1.3, color: '$darkGrayV2Colors' },
    big: { flex: 1, lineHeight: 24, color: '$leadV2Colors' },
    more: { fontSize: 14, letterSpacing: 0.2, textAlign: 'right', color: '$primaryColorV2Colors' },
  },
  {
    ru: {
      small: { fontFamily: '$MontserratSemiBoldV2Fonts' },
      big: { fontFamily: '$MontserratSemiBoldV2Fonts', fontSize: 18, letterSpacing: -0.1 },
      more: { fontFamily: '$MontserratSemiBoldV2Fonts' },
    },
    ke: {
      small: { fontFamily: '$primaryFontMediumV2Fonts' },
      big: { fontFamily: '$primaryFontMediumV2Fonts', fontSize: 20, letterSpacing: 0.3 },
      more: { fontFamily: '$primaryFontMediumV2Fonts' },
    },
  },
);
