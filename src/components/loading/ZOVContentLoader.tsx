import { type StyleProp, View, type ViewStyle } from 'react-native';

import settings from '#settings';
import { useIsOlderDeviceVersion } from '@/components/hooks/useIsOlderDeviceVersion';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { Pulse } from '@/platform/pulse/Pulse';
import { createStyles } from '@/theme/createStyles';

export interface ZOVContentLoaderProps {
  /** Shape and size of the missing content. */
  style: StyleProp<ViewStyle>;
  /** Duration of each half of the pulse, in milliseconds. */
  duration?: number | undefined;
  /** Starts with the darker grey, which is immediately visible on a white card. */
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

// Fades one grey over the other, since colours can't be animated off the JavaScript thread.
const styles = createStyles({
  block: { overflow: 'hidden' },
  tint: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  light: { backgroundColor: '$pearlV2Colors' },
  dark: { backgroundColor: '$aluminumV2Colors' },
  still: { opacity: 0.5 },
});
