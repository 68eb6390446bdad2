import { StyleSheet, View } from 'react-native';

import { ZOVOfferLabel } from '@/components/offers/ZOVOfferLabel';
import { ZOVOfferLabelProductTypeEnum } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import type { ScanAndGoProduct } from '@/models/ScanAndGoProduct';

/** A line's promotion, if it has one. */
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

// The label keeps a distance from its neighbours, and here stands above the price.
const styles = StyleSheet.create({ label: { marginHorizontal: -4 } });
