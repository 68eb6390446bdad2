/*
 * Draws a store as a row, with the brand's sign and an optional distance on the left and the name
 * and address on the right. Its texts are not accessible, so whatever surrounds the row has to
 * speak for the store. A store with an undefined distance simply shows none, which the map uses
 * for stores whose distance from the customer it does not know.
 */
import { View } from 'react-native';

import { images } from '#images';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import type { Store } from '@/core/models/Store';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

/** The brand's sign, which stands for a store. */
export const StorePicture = ({ size }: { size: number }) => (
  <ZOVImage source={images.STORE_SIGN} resizeMode="contain" style={{ width: size, height: size }} />
);

/** The brand's sign with the distance below, beside the store's name and address. */
export const StoreFace = ({ store, size }: { store: Store; size: number }) => (
  <View style={styles.row}>
    <View style={styles.place}>
      <StorePicture size={size} />
      {store.distance && (
        <ZOVText
          v4
          accessible={false}
          textKey="favorite-store:selected-store:distance"
          textParams={{ distance: store.distance }}
          style={styles.distance}
        />
      )}
    </View>
    <View style={styles.texts}>
      <ZOVText
        v4
        semiBold
        accessible={false}
        numberOfLines={2}
        maxFontSizeMultiplier={maxFontScale.word}
        textKey={store.name}
        style={styles.name}
      />
      <ZOVText v4 accessible={false} numberOfLines={3} textKey={store.address} style={styles.address} />
    </View>
  </View>
);

/**
 * The left column is at least 56 wide, more than the signs of 40 and 45 used by the map and the
 * list, so a short distance below the sign does not shift the name.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  place: { minWidth: 56, alignItems: 'center', gap: 4 },
  distance: { fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
  texts: { flex: 1 },
  name: { fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  address: { marginTop: 2, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
