/*
 * Shows a label above a code in a dashed box, with a button beside them. Pressing the button only
 * calls `onCopy`; writing to the clipboard and telling the customer about it are up to the caller.
 * The texts for screen readers come in ready-made, apart from the visible ones.
 */
import { View } from 'react-native';

import { createStyles, styleText } from '@/theme/createStyles';
import type { ColorName } from '@/theme/styleVariables';

import { ZOVOldButton } from '../buttons/ZOVOldButton';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

interface CodeBoxProps {
  code: string;
  /** Text key or text. */
  label: string;
  /** Replaces label and code for screen readers. */
  spokenCode: string;
  /** Accessibility label of the copy button, as text. */
  spokenButton: string;
  /**
   * Gets no argument, so the caller has to know the code that it copies.
   */
  onCopy: () => void;
  /**
   * Colours both the border and the button's background, while the button's text and icon keep
   * their own colours.
   */
  color?: ColorName;
  disabled?: boolean;
}

/** Code with a copy button. */
export function CodeBox({
  code,
  label,
  spokenCode,
  spokenButton,
  onCopy,
  color = '$secondaryColorV2Colors',
  disabled = false,
}: CodeBoxProps) {
  const ink = styleText(color);
  // `spokenCode` sits on the label, and the visible code is hidden from screen readers, which
  // would otherwise read it a second time.
  return (
    <View style={[styles.box, { borderColor: ink }]}>
      <View style={styles.texts}>
        <ZOVText bold textKey={label} accessibilityLabel={spokenCode} style={styles.label} />
        <View aria-hidden importantForAccessibility="no-hide-descendants">
          <ZOVText accessible={false} textKey={code} style={styles.code} />
        </View>
      </View>
      <ZOVOldButton
        onPress={onCopy}
        disabled={disabled}
        hitSlop={6}
        accessibilityLabel={spokenButton}
        containerStyle={styles.center}
        style={[styles.button, { backgroundColor: ink }]}
      >
        <ZOVText v4 semiBold accessible={false} textKey="copy-to-clipboard:copy" style={styles.buttonText} />
        <ZOVIcon name="clipboard" size={13} style={styles.icon} />
      </ZOVOldButton>
    </View>
  );
}

/**
 * Minimum heights instead of fixed ones let box and button grow with the font. The button is at
 * least 32 high, and its `hitSlop` of 6 above and below makes that 44 for the finger.
 */
const styles = createStyles({
  box: {
    width: '100%',
    minHeight: 60,
    paddingVertical: 6,
    paddingLeft: 16,
    paddingRight: 13,
    flexDirection: 'row',
    // Moves the button below a code in large letters.
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    borderWidth: 3,
    borderStyle: 'dashed',
    borderRadius: 8,
    backgroundColor: '$secondaryBackgroundColor',
  },
  texts: { flexShrink: 1, justifyContent: 'space-between' },
  label: { fontSize: 14, lineHeight: 20, letterSpacing: 0 },
  code: { fontSize: 18, lineHeight: 24, letterSpacing: 0.5 },
  center: { alignSelf: 'center' },
  button: {
    minWidth: 77,
    minHeight: 32,
    padding: 0,
    paddingHorizontal: 10,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: 13, color: '$tertiaryFontColor' },
  icon: { paddingLeft: 5, color: '$whiteIconColor' },
});
