import { type ReactNode, useEffect } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { KeyboardRoom } from '../keyboard/KeyboardRoom';
import { ModalWindow } from './ModalWindow';
import { Motion } from './Motion';
import type { MotionName } from './motions';
import { notifyModalClosed } from './PaneAfterModal';

export interface ModalLayerProps {
  children: ReactNode;
  isVisible?: boolean | undefined;
  /** The box that holds the content: it fills the screen but for a margin and centres what it holds. */
  style?: StyleProp<ViewStyle> | undefined;
  animationIn?: MotionName | undefined;
  animationInTiming?: number | undefined;
  backdropColor?: ColorValue | undefined;
  backdropOpacity?: number | undefined;
  onBackdropPress?: (() => void) | undefined;
  onBackButtonPress?: (() => void) | undefined;
  onRequestClose?: (() => void) | undefined;
  /** Accessibility label. */
  accessibilityLabel?: string | undefined;
  accessibilityViewIsModal?: boolean | undefined;
  /** Drawn over the content, across the whole screen. */
  overlay?: ReactNode;
  isAboveAll?: boolean | undefined;
  testID?: string | undefined;
}

/**
 * An overlay with a backdrop. Whatever may be dismissed by a press on the backdrop also closes by the back button, by
 * Escape and by the screen reader's gesture for it.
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
  useEffect(() => (isVisible ? notifyModalClosed : undefined), [isVisible]);
  if (!isVisible) return null;
  const close = onRequestClose ?? onBackButtonPress ?? onBackdropPress;

  return (
    <ModalWindow onRequestClose={close} label={accessibilityLabel} isAboveAll={isAboveAll}>
      <Motion play="fadeIn" durationMs={animationInTiming} style={styles.fill}>
        {/* No button: it must neither take the focus nor be read. An iPhone ignores presses on what can't be seen. */}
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
