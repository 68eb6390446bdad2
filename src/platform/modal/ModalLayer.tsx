import { type ReactNode, use, useEffect } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { KeyboardRoom } from '../keyboard/KeyboardRoom';
import { IsShownContext } from '../screen/IsShownContext';
import { notifyModalClosed } from './DoubleTapGuard';
import { ModalWindow } from './ModalWindow';
import { Motion } from './Motion';
import type { MotionName } from './motions';

export interface ModalLayerProps {
  children: ReactNode;
  isVisible?: boolean | undefined;
  /** Style of the content box, which by default fills the screen except for a margin, and centres its children. */
  style?: StyleProp<ViewStyle> | undefined;
  animationIn?: MotionName | undefined;
  animationInTiming?: number | undefined;
  backdropColor?: ColorValue | undefined;
  backdropOpacity?: number | undefined;
  onBackdropPress?: (() => void) | undefined;
  onBackButtonPress?: (() => void) | undefined;
  onRequestClose?: (() => void) | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityViewIsModal?: boolean | undefined;
  /** Rendered over the content, across the whole screen. */
  overlay?: ReactNode;
  isAboveAll?: boolean | undefined;
  testID?: string | undefined;
}

/**
 * An overlay with a backdrop. If a press on the backdrop closes it, so do the back button, Escape and the screen
 * reader's escape gesture.
 */
export function ModalLayer({
  children,
  isVisible = true,
  style,
  animationIn = 'zoomIn',
  animationInTiming = 250,
  backdropColor = 'black',
  backdropOpacity = 0.7,
  onBackdropPress,
  onBackButtonPress,
  onRequestClose,
  accessibilityLabel,
  accessibilityViewIsModal = true,
  overlay,
  isAboveAll,
  testID,
}: ModalLayerProps) {
  const isShown = use(IsShownContext) && isVisible;
  useEffect(() => (isShown ? notifyModalClosed : undefined), [isShown]);
  if (!isShown) return null;
  const close = onRequestClose ?? onBackButtonPress ?? onBackdropPress;

  return (
    <ModalWindow onRequestClose={close} label={accessibilityLabel} isAboveAll={isAboveAll}>
      <Motion play="fadeIn" durationMs={animationInTiming} style={styles.fill}>
        {/* Not a button: it must neither take the focus nor be read out. Nested, since iOS ignores presses on views that are nearly transparent. */}
        <View
          aria-hidden
          style={styles.fill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={onBackdropPress}
          testID="backdrop"
        >
          <View style={[styles.fill, { backgroundColor: backdropColor, opacity: backdropOpacity }]} />
        </View>
      </Motion>
      <KeyboardRoom style={styles.room}>
        <Motion
          play={animationIn}
          durationMs={animationInTiming}
          style={[styles.content, style]}
          accessibilityViewIsModal={accessibilityViewIsModal}
          onAccessibilityEscape={close}
          testID={testID}
        >
          {children}
        </Motion>
      </KeyboardRoom>
      {overlay}
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  room: { flex: 1, pointerEvents: 'box-none' },
  content: { flex: 1, margin: 20, justifyContent: 'center', pointerEvents: 'box-none' },
});
