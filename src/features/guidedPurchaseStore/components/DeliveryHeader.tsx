import { View } from 'react-native';

import { TABS_HEIGHT } from '@/features/guidedPurchase/categoryLayout';
import { ZOVStoreHeaderSubtitleDelivery } from '@/features/storeHome/components/header/ZOVStoreHeaderSubtitleDelivery';
import { sheet } from '@/theme/sheet';

/** The band that says where the offers are delivered; scrolled on, the tabs take its place. */
export const DeliveryHeader = ({ onPress }: { readonly onPress?: () => void }) => (
  <View style={styles.band}>
    <ZOVStoreHeaderSubtitleDelivery hasHint={false} {...(onPress && { onPress })} />
  </View>
);

const styles = sheet({
  band: { height: TABS_HEIGHT, justifyContent: 'flex-end', backgroundColor: '$secondaryBackgroundColor' },
});
