import { View } from 'react-native';

import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVContentLoader } from '@/components/screen/ZOVContentLoader';
import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import type { ProductDetailParams } from '@/core/navigation/shopParams';
import { sheet } from '@/theme/sheet';
import { textCapitalize } from '@/utils/texts';

interface Props {
  readonly opened: Partial<ProductDetailParams> | undefined;
}

/** Shown while a product loads: picture, name and price from its card, and skeletons for the rest. */
export function ProductPreview({ opened: { productDescription: name, preview } = {} }: Props) {
  return (
    <View style={styles.page} accessibilityState={{ busy: true }} testID="product-detail:opening">
      <View style={styles.top}>
        {preview?.picture ? (
          <ZOVImage source={{ uri: preview.picture }} resizeMode="contain" style={styles.picture} />
        ) : (
          <ZOVContentLoader style={[styles.picture, styles.bone]} />
        )}
      </View>
      <View style={styles.inner}>
        {name ? (
          <ZOVText v4 semiBold accessibilityRole="header" textKey={textCapitalize(name)} style={styles.name} />
        ) : (
          <ZOVContentLoader style={[styles.nameBone, styles.bone]} />
        )}
        <ZOVContentLoader style={[styles.line, styles.bone]} />
        <View style={styles.box}>
          <ZOVContentLoader style={[styles.line, styles.bone]} />
          {preview?.price ? (
            <Reais size={24} value={preview.price} />
          ) : (
            <ZOVContentLoader style={[styles.price, styles.bone]} />
          )}
          <ZOVContentLoader style={[styles.counter, styles.bone]} />
        </View>
      </View>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1 },
  top: { alignItems: 'center', paddingVertical: 8, backgroundColor: '$secondaryBackgroundColor' },
  picture: { width: 200, height: 200 },
  bone: { borderRadius: 4 },
  inner: { paddingHorizontal: 16 },
  name: { marginTop: 24, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  nameBone: { width: '70%', height: 24, marginTop: 24 },
  line: { width: 120, height: 14, marginTop: 8, marginBottom: 16 },
  box: {
    padding: 16,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
  },
  price: { width: 140, height: 30 },
  counter: { alignSelf: 'center', width: 200, height: 44, marginTop: 24 },
});
