import { View } from 'react-native';

import { ZOVStoreHeaderSubtitleDelivery } from '@/features/checkout/deliveryOptions/components/ZOVStoreHeaderSubtitleDelivery';
import { TABS_HEIGHT } from '@/features/promotions/personalOffers/categories/categoryLayout';
import { createStyles } from '@/theme/createStyles';

/** Bar with the delivery address. It hides on scroll, and the category tabs take its place. */
export const DeliveryHeader = ({ onPress }: { readonly onPress?: () => void }) => (
  <View style={styles.band}>
    <ZOVStoreHeaderSubtitleDelivery hasHint={false} {...(onPress && { onPress })} />
  </View>
);

const styles = createStyles({
  band: { height: TABS_HEIGHT, justifyContent: 'flex-end', backgroundColor: '$secondaryBackgroundColor' },
});
