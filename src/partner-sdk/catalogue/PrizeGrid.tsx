import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { ProductCard, type ProductCardProps } from '../design-system/ProductCard';

export interface GridPrize extends ProductCardProps {
  readonly id: string;
}

const SIDE = 16;
/** Maximum card width, so that wide windows fit more than two columns. */
const WIDEST = 220;

/** Prizes in two columns, or below each other with large text. */
export function PrizeGrid({ prizes }: { readonly prizes: readonly GridPrize[] }) {
  const width = Math.min((useWindowDimensions().width - 3 * SIDE) / 2, WIDEST);
  const card = useHasLargeText() ? styles.whole : { width, minHeight: (248 * width) / 156 };
  return (
    <View style={styles.grid}>
      {prizes.map(({ id, ...prize }, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- a prize may be on two pages of a list that changes
        <ProductCard
          key={`${id} ${index}`}
          {...prize}
          index={index}
          imageStyle={{ height: (95 * width) / 156 }}
          style={card}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: SIDE, paddingHorizontal: SIDE },
  whole: { width: '100%' },
});
