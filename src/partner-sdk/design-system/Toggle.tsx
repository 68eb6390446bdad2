/*
 * Draws a switch whose state belongs to the parent: a press only calls `onClick`, and the knob
 * moves once `check` comes back changed. One animated offset lives as long as the component, and
 * an effect slides it to the new end. Colours are worked out on each render, so they change at
 * once while the knob is still moving.
 */
import { useEffect, useState } from 'react';
import { Animated, I18nManager, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';

import { OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

export interface ToggleProps extends Pick<TouchableProps, 'accessibilityLabel' | 'testID'> {
  check?: boolean | undefined;
  isDisabled?: boolean | undefined;
  onClick?: (() => void) | undefined;
  toggleStyle?: StyleProp<ViewStyle>;
  insideCircleStyle?: StyleProp<ViewStyle>;
}

const SLIDE_MS = 300;
/**
 * The track is 40 wide and the knob 24, which leaves 16 of travel. The sign flips in right-to-left
 * layouts.
 */
const ON = I18nManager.isRTL ? -16 : 16;
const OFF = -1;

/** Controlled by `check`. Animates only when that changes. */
export function Toggle({
  check = false,
  isDisabled = false,
  onClick,
  toggleStyle,
  insideCircleStyle,
  ...others
}: ToggleProps) {
  // Starts at the end that matches the first `check`, so a switch mounted as on doesn't slide into
  // place.
  const [offset] = useState(() => new Animated.Value(check ? ON : OFF));
  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: check ? ON : OFF,
      duration: prefersReducedMotion() ? 0 : SLIDE_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    return () => slide.stop();
  }, [offset, check]);

  const isOn = check && !isDisabled;
  // Disabled wins over checked: the edge turns grey even when the knob rests at the on end.
  const edge = isDisabled ? greys.grey3 : check ? brands.primary : greys.grey4;
  return (
    <View style={styles.room}>
      <Touchable
        {...others}
        accessibilityRole="switch"
        aria-checked={check}
        disabled={isDisabled}
        onPress={() => onClick?.()}
        style={[styles.track, { backgroundColor: isOn ? brands.primary : greys.grey2 }, toggleStyle]}
      >
        <Animated.View
          style={[
            styles.knob,
            { backgroundColor: isDisabled ? greys.grey2 : greys.white, borderColor: edge },
            insideCircleStyle,
            { transform: [{ translateX: offset }] },
          ]}
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { width: 40, height: 24, justifyContent: 'center' },
  track: { width: 40, height: 16, justifyContent: 'center', borderRadius: 16 },
  knob: { position: 'absolute', left: 0, width: 24, height: 24, borderWidth: 2, borderRadius: 12 },
});
