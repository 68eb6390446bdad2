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
}

export function ZOVContentLoader({ style, duration = 1500 }: ZOVContentLoaderProps) {
  const isPlain = useIsOlderDeviceVersion() || !settings.IS_ANIMATED;
  return (
    <View aria-hidden style={[style, styles.block]}>
      {!isPlain &&
        (prefersReducedMotion() ? (
          <View style={[styles.tint, styles.still]} />
        ) : (
          <Pulse style={styles.tint} durationMs={duration} />
        ))}
    </View>
  );
}

// The darker grey fades in over the lighter one: a colour can't be animated off the JavaScript thread.
const styles = sheet({
  block: { overflow: 'hidden', backgroundColor: '$pearlV2Colors' },
  tint: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: '$aluminumV2Colors' },
  still: { opacity: 0.5 },
});
