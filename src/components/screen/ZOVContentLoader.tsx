import { type StyleProp, View, type ViewStyle } from 'react-native';

import settings from '#settings';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { Pulse } from '@/platform/pulse/Pulse';
import { sheet } from '@/theme/sheet';

import { useIsOlderDeviceVersion } from '../hooks/useIsOlderDeviceVersion';

export interface ZOVContentLoaderProps {
  /** The shape and the size of what has not arrived yet. */
  style: StyleProp<ViewStyle>;
  /** The time of each half of the pulse, in milliseconds. */
  duration?: number | undefined;
  /** Begins with the darker grey, so that the block is told from a white card at once. */
  isDarkFirst?: boolean | undefined;
}

export function ZOVContentLoader({ style, duration = 1500, isDarkFirst = false }: ZOVContentLoaderProps) {
  const isPlain = useIsOlderDeviceVersion() || !settings.IS_ANIMATED;
  const tint = [styles.tint, isDarkFirst ? styles.light : styles.dark];
  return (
    <View aria-hidden style={[style, styles.block, isDarkFirst ? styles.dark : styles.light]}>
      {!isPlain &&
        (prefersReducedMotion() ? <View style={[tint, styles.still]} /> : <Pulse style={tint} durationMs={duration} />)}
    </View>
  );
}

// One grey fades in over the other: a colour can't be animated off the JavaScript thread.
const styles = sheet({
  block: { overflow: 'hidden' },
  tint: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  light: { backgroundColor: '$pearlV2Colors' },
  dark: { backgroundColor: '$aluminumV2Colors' },
  still: { opacity: 0.5 },
});
