/*
 * Draws one tab: a thin line on top that is coloured when the tab has focus, and below it whatever
 * content the footer passes in. A press hands `tab` back to the caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import type { ZOVScanGoFooterEnum } from '@/core/enums/ZOVScanGoFooterEnum';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly onPress: (tab: ZOVScanGoFooterEnum) => void;
  readonly tab: ZOVScanGoFooterEnum;
  readonly focused: boolean;
  readonly children: ReactNode;
  /** Leaves the button's place empty. */
  readonly disabled?: boolean;
  /**
   * Left out when the button is disabled, as there is then nothing to name.
   */
  readonly accessibilityLabel?: string;
}

/** A tab in the footer of a visit. */
export const ZOVScanFooterButton = ({
  onPress,
  tab,
  focused,
  children,
  disabled = false,
  accessibilityLabel,
}: Props) => (
  <ZOVTouchable
    onPress={() => onPress(tab)}
    disabled={disabled}
    activeOpacity={0.8}
    accessibilityRole="link"
    accessibilityLabel={disabled ? undefined : accessibilityLabel}
    accessibilityState={{ selected: focused }}
    style={styles.button}
  >
    {!disabled && (
      <>
        <View style={[styles.line, focused && styles.focused]} />
        <View style={styles.content}>{children}</View>
      </>
    )}
  </ZOVTouchable>
);

/**
 * The line takes its 4 points without focus too, so the content doesn't jump when focus changes.
 * The content's bottom padding of 4 balances the line.
 */
const styles = createStyles({
  button: { flex: 1, backgroundColor: '$primaryColorV2Colors' },
  line: { height: 4 },
  focused: { backgroundColor: '$primaryDarkColorV2Colors' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 4 },
});
