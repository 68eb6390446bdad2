/*
 * Adds the outer margins around the shared banner and passes its props on unchanged, for offers
 * where ZOVDiscountDetailModal finds isMultiplePlu unset or false.
 */
import { View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVPromotionDetailBanner, type ZOVPromotionDetailBannerProps } from './ZOVPromotionDetailBanner';

/** Details of an offer for one product. */
export const ZOVSingleProductPromotionDetail = (props: ZOVPromotionDetailBannerProps) => (
  <View style={styles.body}>
    <ZOVPromotionDetailBanner {...props} />
  </View>
);

const styles = createStyles({ body: { marginHorizontal: 16, marginBottom: 24 } });
