import { View } from 'react-native';

import { images } from '#images';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import type { Store } from '@/models/Store';
import { sheet } from '@/theme/sheet';
import { withTheme } from '@/utils/withTheme';

/** The brand's picture, which stands for a store. */
export const StorePicture = ({ size }: { size: number }) => (
  <View style={[themed.disc, { width: size, height: size }]}>
    <ZOVImage source={images.STORE_LIST_ICON} resizeMode="contain" style={themed.picture} />
  </View>
);

/** The brand's picture with the distance below, beside the store's name and address. */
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
      <ZOVText v4 semiBold accessible={false} numberOfLines={2} textKey={store.name} style={styles.name} />
      <ZOVText v4 accessible={false} numberOfLines={3} textKey={store.address} style={styles.address} />
    </View>
  </View>
);

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  place: { minWidth: 56, alignItems: 'center', gap: 4 },
  distance: { fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
  texts: { flex: 1 },
  name: { fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  address: { marginTop: 2, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});

const themed = withTheme(
  {
    disc: { alignItems: 'center', justifyContent: 'center' },
    picture: { width: '100%', height: '100%' },
  },
  {
    ru: {},
    // The padding keeps the wide logo inside its round border.
    ke: {
      disc: {
        padding: 3,
        borderRadius: 30,
        borderWidth: 1,
        borderColor: '$aluminumV2Colors',
        backgroundColor: '$secondaryBackgroundColor',
      },
    },
  },
);
