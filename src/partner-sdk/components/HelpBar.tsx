/*
 * Renders a message bar that leads to the help chat. The function that opens the chat comes from a
 * hook; the caller can add an action, foot spacing and styles.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { footRoom } from '../design-system/footRoom';
import { MessageBar } from '../design-system/MessageBar';
import { OrbyThemeDefault } from '../design-system/theme';
import { useHelpCentre } from '../providers/useHelpCentre';
import { ValuePx } from '../utils/ValuePx';

interface HelpBarProps {
  /** Called before the help centre opens. */
  readonly onPress?: () => void;
  /** Extends the bar to the bottom edge of the screen. */
  readonly isFoot?: boolean;
  /**
   * Comes after the foot spacing in the style array, so on a clash the caller's value wins.
   */
  readonly style?: StyleProp<ViewStyle>;
}

/**
 * The spread comes first; after the sum it would overwrite the enlarged bottom padding.
 */
const foot = { ...footRoom, paddingBottom: ValuePx(16) + footRoom.paddingBottom };

export function HelpBar({ onPress, isFoot = false, style }: HelpBarProps) {
  const callRightNow = useHelpCentre();
  return (
    <MessageBar
      icon="question-circle"
      iconSize={20}
      iconColor={OrbyThemeDefault.colorsOrby.greys.grey5}
      showIconNavigation
      text="Precisa de ajuda? <br>Fale com a gente pelo chat."
      onPress={() => {
        // Runs to its end first; if it throws, the help centre isn't opened.
        onPress?.();
        callRightNow();
      }}
      style={[isFoot && foot, style]}
    />
  );
}
