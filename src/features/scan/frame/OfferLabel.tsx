import { StyleSheet, View } from 'react-native';

import { ZOVOfferLabel } from '@/components/offers/ZOVOfferLabel';
import { ZOVOfferLabelProductTypeEnum } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';

/** The promotion of a cart's line, if it has one. */
export const OfferLabel = ({ product }: { readonly product: ScanAndGoProduct }) =>
  !!product.discountType && (
    <View style={styles.label}>
      <ZOVOfferLabel
        values={product.promotionValues}
        type={product.discountType}
        offerLabelProductType={ZOVOfferLabelProductTypeEnum.ECOM}
      />
    </View>
  );

// Offsets the label's own margin to align it with the price below.
const styles = StyleSheet.create({ label: { marginHorizontal: -4 } });
