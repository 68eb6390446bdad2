import { View } from 'react-native';

import { sheet } from '@/theme/sheet';

import { ZOVPromotionDetailBanner, type ZOVPromotionDetailBannerProps } from './ZOVPromotionDetailBanner';

/** Details of an offer for one product. */
export const ZOVSingleProductPromotionDetail = (props: ZOVPromotionDetailBannerProps) => (
  <View style={styles.body}>
    <ZOVPromotionDetailBanner {...props} />
  </View>
);

const styles = sheet({ body: { marginHorizontal: 16, marginBottom: 24 } });
