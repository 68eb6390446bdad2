/*
 * Draws the controls over the lower edge of the camera picture: the shutter with its label in the
 * middle and the camera switch on the right. It keeps no state of its own. The parent says through
 * isCapturing whether a photo is being taken, and gets the presses through the two callbacks.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /**
   * While true, a loader takes the place of the shutter and the switch is disabled, so neither a
   * second photo nor a change of camera can start from here.
   */
  readonly isCapturing: boolean;
  readonly onCapture: () => void;
  readonly onSwitch: () => void;
}

/** Buttons of the camera. */
export function ShutterRow({ isCapturing, onCapture, onSwitch }: Props) {
  // The row is positioned absolutely and has to add the inset itself: an inset of 34 puts it 44
  // above the bottom edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { bottom: bottom + 10 }]}>
      <View style={styles.side} />
      <View style={styles.middle}>
        {isCapturing ? (
          <ZOVLoader color="$tertiaryFontColor" />
        ) : (
          <>
            <ZOVTouchable
              onPress={onCapture}
              accessibilityLabel="forgot-password-identification-review:accessibility:take-picture"
              style={styles.shutter}
              testID="capture-step:button:take-picture"
            >
              <View style={styles.disc} />
            </ZOVTouchable>
            <View aria-hidden importantForAccessibility="no-hide-descendants">
              <ZOVText
                v4
                maxFontSizeMultiplier={maxFontScale.line}
                textKey="base-capture-screen:shutter-label"
                style={styles.label}
              />
            </View>
          </>
        )}
      </View>
      <View style={styles.side}>
        <ZOVTouchable
          onPress={onSwitch}
          disabled={isCapturing}
          accessibilityLabel="forgot-password-identification-review:accessibility:toggle-camera"
          accessibilityState={{ disabled: isCapturing }}
          style={styles.switch}
        >
          <ZOVIcon name="toggle-camera" size={30} style={styles.icon} />
        </ZOVTouchable>
      </View>
    </View>
  );
}

/**
 * The empty left side has the same flex as the right one, which keeps the shutter in the centre.
 * Shutter, gap and label take 60 + 8 + 16 = 84 of the 88 in the middle, so the shutter starts at 2
 * and its centre is at 32, half the 64 of the switch. The fixed height keeps the row from jumping
 * when the loader appears.
 */
const styles = createStyles({
  row: { position: 'absolute', right: 0, left: 0, flexDirection: 'row' },
  side: { flex: 1, minWidth: 60, alignItems: 'center' },
  middle: { flex: 6, height: 88, gap: 8, alignItems: 'center', justifyContent: 'center' },
  shutter: {
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 2,
    borderColor: '$tertiaryFontColor',
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { width: 48, height: 48, borderRadius: 24, backgroundColor: '$tertiaryFontColor' },
  label: { fontSize: 12, lineHeight: 16, color: '$tertiaryFontColor' },
  // Vertically centred on the shutter.
  switch: { width: 48, height: 64, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$tertiaryFontColor' },
});
