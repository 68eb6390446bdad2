/*
 * Static picture with a hint beneath it, without props or state. Cart puts it in its scrolling
 * area for an empty cart and, whatever the cart holds, in SCAN_GO mode.
 */
import { View } from 'react-native';

import { images } from '#images';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

/** Shown before the first product is scanned. */
export const Start = () => (
  <View style={styles.page}>
    <ZOVImage source={images.SCAN} resizeMode="contain" style={styles.picture} />
    <ZOVText v4 center textKey="scan:product:text:1" style={styles.text} />
  </View>
);

const styles = createStyles({
  page: { alignItems: 'center', padding: 32, gap: 24 },
  picture: { width: 210, height: 210 },
  text: { maxWidth: 310, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
