import { FlatList, StyleSheet, View } from 'react-native';

import { BrandCard } from '../design-system/BrandCard';
import { CarouselTitle, type CarouselTitleProps } from './CarouselTitle';

interface BrandRecord {
  /** For who can't see the logo. */
  readonly name?: string;
  /** Points that a real spent there earns. */
  readonly currency?: number;
  readonly logoUrl?: string;
}

interface BrandCardCarouselProps<Brand extends BrandRecord> extends CarouselTitleProps {
  readonly brandData?: readonly Brand[] | undefined;
  readonly onPressItem?: ((brand: Brand, index: number) => void) | undefined;
}

/** A row of partners at which one earns points. */
export const BrandCardCarousel = <Brand extends BrandRecord>({
  title = 'Junte orby comprando on-line na Loja Orby',
  brandData = [],
  onPressItem,
  ...heading
}: BrandCardCarouselProps<Brand>) => (
  <View style={styles.section}>
    <CarouselTitle {...heading} title={title} />
    <FlatList
      horizontal
      tabIndex={onPressItem ? undefined : 0}
      showsHorizontalScrollIndicator={false}
      data={brandData}
      keyExtractor={(_, at) => String(at)}
      contentContainerStyle={styles.row}
      renderItem={({ item, index }) => (
        <BrandCard
          orbyConversionValue={item.currency}
          imageUrl={item.logoUrl}
          accessibilityLabel={item.name && `${item.name}, ${item.currency} orby por real`}
          onPress={onPressItem && (() => onPressItem(item, index))}
        />
      )}
    />
  </View>
);

const styles = StyleSheet.create({ section: { gap: 12 }, row: { gap: 12, paddingHorizontal: 16 } });
