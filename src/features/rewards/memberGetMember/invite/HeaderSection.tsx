/*
 * Draws the banner above the invitation, hidden from screen readers as mere decoration; without an
 * image the coloured box keeps its place.
 */
import { useWindowDimensions, View } from 'react-native';

import { ZOVImage } from '@/components/media/ZOVImage';
import { createStyles } from '@/theme/createStyles';

import { accentColor } from '../accentColor';

/**
 * Width divided by height: a window 390 wide gives 136.36, rounded down to 136.
 */
const PROPORTION = 2.86;

export function HeaderSection({ image = '' }: { image?: string }) {
  const { width } = useWindowDimensions();
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.box, { height: Math.floor(width / PROPORTION) }]}
    >
      {!!image && <ZOVImage source={{ uri: image }} resizeMode="cover" style={styles.image} />}
    </View>
  );
}

const styles = createStyles({
  box: { width: '100%', backgroundColor: accentColor },
  image: { width: '100%', height: '100%' },
});
