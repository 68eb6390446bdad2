import { StyleSheet, View } from 'react-native';

import { LoadingSticks } from '../components/LoadingSticks';
import type { PrizePreview } from '../providers/prizeRecord';
import { PrizeHeader } from './PrizeHeader';
import { PrizePrice } from './PrizePrice';

/** Shown while a prize loads: what the list that opened it knows, where it will stand. */
export const PrizeOpening = ({ prize, prices }: PrizePreview) => (
  <View style={styles.page}>
    <PrizeHeader prize={prize} partnerName="" />
    {prices && (
      <View style={styles.price}>
        <PrizePrice sku={prices} />
      </View>
    )}
    <LoadingSticks />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 }, price: { paddingHorizontal: 16 } });
