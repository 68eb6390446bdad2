import { LinearGradient } from 'expo-linear-gradient';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createStyles } from '@/theme/createStyles';

const FADE = 12;

/** Gradient that keeps the white icons of a transparent status bar readable while content scrolls below them. */
export function StatusBarShade() {
  const { top } = useSafeAreaInsets();
  if (!top) return null;
  return (
    <LinearGradient
      colors={['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0.4)', 'transparent']}
      locations={[0, top / (top + FADE), 1]}
      style={[styles.shade, { height: top + FADE }]}
    />
  );
}

const styles = createStyles({
  shade: { position: 'absolute', zIndex: 3, top: 0, right: 0, left: 0, pointerEvents: 'none' },
});
