/*
 * Message bar that offers help and opens the help centre when pressed, after an optional callback
 * of the surrounding page.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { MessageBar } from '../design-system/MessageBar';
import { OrbyThemeDefault } from '../design-system/theme';
import { useHelpCentre } from '../services/useHelpCentre';

interface HelpBarProps {
  /** Called before the help centre opens. */
  readonly onPress?: () => void;
  readonly style?: StyleProp<ViewStyle>;
}

export function HelpBar({ onPress, style }: HelpBarProps) {
  const callRightNow = useHelpCentre();
  return (
    <MessageBar
      icon="question-circle"
      iconSize={20}
      iconColor={OrbyThemeDefault.colorsOrby.greys.grey5}
      showIconNavigation
      text="Precisa de ajuda? <br>Fale com a gente pelo chat."
      onPress={() => {
        // Runs first, so a page can report the press before the help centre opens. A promise
        // returned here would not be awaited.
        onPress?.();
        callRightNow();
      }}
      style={style}
    />
  );
}
