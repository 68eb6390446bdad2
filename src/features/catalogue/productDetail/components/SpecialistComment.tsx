/*
 * Renders a centred card with a specialist's portrait, name, title and quote, all handed in as
 * props. It keeps no state, and the three texts go through the same `textKey` prop. Colours are
 * given to `createStoreStyles` as `$` names, not as literal values.
 */
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { createStoreStyles } from '@/theme/storeColors';

interface Props {
  readonly specialistName: string;
  readonly specialistTitle: string;
  readonly specialistQuote: string;
  readonly imageUrl: string;
}

export const SpecialistComment = ({ specialistName, specialistTitle, specialistQuote, imageUrl }: Props) => {
  const styles = useStyles();
  // The bar comes after the photo and is positioned absolutely, so it lies over the photo's lowest
  // 4 points. The portrait's hidden overflow rounds the corners of both.
  return (
    <ZOVCard base style={styles.card}>
      <View style={styles.portrait}>
        <ZOVImage source={{ uri: imageUrl }} resizeMode="cover" style={styles.photo} />
        <View style={styles.bar} />
      </View>
      <ZOVText v4 semiBold center textKey={specialistName} style={styles.name} />
      <ZOVText v4 center textKey={specialistTitle} style={styles.title} />
      <ZOVText v4 center textKey={specialistQuote} style={styles.quote} />
    </ZOVCard>
  );
};

/**
 * Portrait and photo are both 160 by 160. Change them together, or the rounded frame no longer
 * fits the image.
 */
const useStyles = createStoreStyles({
  // The next section adds the remaining space below.
  card: { marginTop: 40, marginBottom: 16, padding: 16, alignItems: 'center' },
  portrait: { width: 160, height: 160, marginBottom: 16, borderRadius: 8, overflow: 'hidden' },
  photo: { width: 160, height: 160 },
  bar: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 4, backgroundColor: '$primaryColorV2Colors' },
  name: { marginBottom: 8, fontSize: 20, lineHeight: 24, color: '$graphiteV2Colors' },
  title: { marginBottom: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  quote: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
});
