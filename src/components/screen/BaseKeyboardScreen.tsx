/*
 * Lays out a screen's content with a button that fades and slides in when the keyboard opens and
 * leaves when it closes. The keyboard listener sets `isOpen`, which drives two animated values as
 * well as the pointer and accessibility props. The button stays mounted while hidden, so those
 * props are what keep it from being pressed or read out.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type ViewStyle } from 'react-native';

import { keyboard } from '@/platform/keyboard/keyboard';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';
import { keyboardOffsetCalculator } from '@/theme/screenHeight';

import type { ScreenProps } from './withBaseScreen';
import { ZOVKeyboardAvoidingView } from './ZOVKeyboardAvoidingView';

export interface BaseKeyboardScreenProps extends Pick<ScreenProps, 'sendToAnalytics'> {
  /** Renders the action for the entered text. */
  renderButton: () => ReactNode;
  children: ReactNode;
}

const DROP = 20;
const useNativeDriver = Platform.OS !== 'web';

/** Content of a screen with a text input, whose only button is visible while the keyboard is open. */
export function BaseKeyboardScreen({ sendToAnalytics, renderButton, children }: BaseKeyboardScreenProps) {
  const [isOpen, setIsOpen] = useState(false);
  // The initializer function creates the value on the first render only, so later renders keep the
  // same value and its current position.
  const [opacity] = useState(() => new Animated.Value(0));
  const [drop] = useState(() => new Animated.Value(DROP));

  // Runs on mount and again for each new function identity, so a callback created on every render
  // would report every time.
  useEffect(() => sendToAnalytics(), [sendToAnalytics]);
  useEffect(() => keyboard.listen(setIsOpen), []);
  useEffect(() => {
    const run = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration: prefersReducedMotion() ? 0 : duration, useNativeDriver });
    // Opening takes the opacity to 1 in 200 ms and the shift from 20 to 0 in 300 ms.
    const animation = Animated.parallel([run(opacity, isOpen ? 1 : 0, 200), run(drop, isOpen ? 0 : DROP, 300)]);
    animation.start();
    // Stops a run that a quick toggle has overtaken; the next one starts from the values reached
    // so far.
    return () => animation.stop();
  }, [isOpen, opacity, drop]);

  return (
    <ZOVKeyboardAvoidingView style={styles.fill} keyboardVerticalOffset={keyboardOffsetCalculator()}>
      {children}
      <Animated.View
        aria-hidden={!isOpen}
        pointerEvents={isOpen ? 'auto' : 'none'}
        style={[{ opacity, transform: [{ translateY: drop }] }, isOpen ? styles.seen : styles.unseen]}
      >
        {renderButton()}
      </Animated.View>
    </ZOVKeyboardAvoidingView>
  );
}

// Browsers can still focus an element that has faded out, so it is hidden afterwards.
const visibility = (value: 'inherit' | 'hidden') =>
  (Platform.OS === 'web'
    ? { visibility: value, transitionProperty: 'visibility', transitionDuration: '200ms' }
    : {}) as ViewStyle;

const styles = createStyles({ fill: { flex: 1 }, seen: visibility('inherit'), unseen: visibility('hidden') });
