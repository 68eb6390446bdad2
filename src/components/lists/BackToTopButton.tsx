/*
 * Draws a round button that stays rendered until its fade-out has ended. `isShown` is what the
 * parent wants, `isDrawn` is whether the button is still rendered, and `presence` drives both
 * opacity and scale.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStoreStyles } from '@/theme/storeColors';

import { ZOVOldButton } from '../buttons/ZOVOldButton';
import { ZOVIcon } from '../text/ZOVIcon';

interface BackToTopButtonProps {
  isShown: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

/** Button above the end of a list, which fades in and out. */
export function BackToTopButton({ isShown, onPress, style }: BackToTopButtonProps) {
  const styles = useStyles();
  // Created once and kept between renders. It starts at 0, so a button shown from the start fades
  // in too.
  const [presence] = useState(() => new Animated.Value(0));
  const [isDrawn, setIsDrawn] = useState(isShown);
  // Setting the state while rendering makes React render again at once, so the button is there
  // when the fade-in starts. The check of `isDrawn` prevents an endless loop.
  if (isShown && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const animation = Animated.timing(presence, {
      toValue: isShown ? 1 : 0,
      duration: prefersReducedMotion() ? 0 : 250,
      delay: 40,
      easing: Easing.ease,
      useNativeDriver: Platform.OS !== 'web',
    });
    // `finished` is false for a stopped animation, so a fade-out cut short by showing the button
    // again doesn't remove it.
    animation.start(({ finished }) => finished && setIsDrawn(isShown));
    return () => animation.stop();
  }, [isShown, presence]);

  if (!isDrawn) return null;
  return (
    <Animated.View style={[layout.place, { opacity: presence, transform: [{ scale: presence }] }]}>
      <ZOVOldButton onPress={onPress} accessibilityLabel="accessibility:back-to-top" style={[styles.button, style]}>
        <ZOVIcon name="chevron-up" size={25} style={styles.icon} />
      </ZOVOldButton>
    </Animated.View>
  );
}

const layout = StyleSheet.create({ place: { position: 'absolute', bottom: 10, alignSelf: 'center' } });

const useStyles = createStoreStyles({
  button: {
    width: 54,
    height: 54,
    padding: 0,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$ecommercePrimaryColor',
    shadowColor: '$shadowColor',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 6,
    elevation: 6,
  },
  icon: { color: '$tertiaryFontColor' },
});
