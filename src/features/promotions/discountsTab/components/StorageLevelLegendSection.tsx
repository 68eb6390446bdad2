/*
 * Lays out a caption and a title on the left and a sample bar for each stock level on the right.
 * It takes no props and reads no state: LEVELS alone decides which bars appear.
 */
import { View } from 'react-native';

import { ZOVStorageLevel } from '@/components/offers/ZOVStorageLevel';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVStorageLevelEnum } from '@/core/enums/ZOVStorageLevelEnum';
import { createStyles } from '@/theme/createStyles';

/**
 * The order is the one on screen, from left to right. A level that is missing here has no bar in
 * the legend.
 */
const LEVELS = [ZOVStorageLevelEnum.LOW, ZOVStorageLevelEnum.MEDIUM, ZOVStorageLevelEnum.HIGH];

/** Legend of the bars that show a store's stock. */
export const StorageLevelLegendSection = () => (
  <View style={styles.row}>
    <View>
      <ZOVText v4 textKey="stock-status:legend" style={styles.caption} />
      <ZOVText v4 semiBold textKey="stock-status:title" style={styles.title} />
    </View>
    <View style={styles.levels}>
      {LEVELS.map((level) => (
        <ZOVStorageLevel key={level} level={level} />
      ))}
    </View>
  </View>
);

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  caption: { fontSize: 12, color: '$mutedFontColor' },
  title: { fontSize: 14, color: '$leadV2Colors' },
  levels: { flexDirection: 'row', gap: 8 },
});
