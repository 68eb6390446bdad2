/*
 * Shows partner brands as a row of cards under a shared carousel title. Props that aren't used
 * here go on to `CarouselTitle`, while each card gets its brand's logo, rate and label.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { BrandCard } from '../design-system/BrandCard';
import { CarouselTitle, type CarouselTitleProps } from './CarouselTitle';

/**
 * The least a brand must offer. All fields are optional, and a brand without a name gets no
 * accessibility label.
 */
interface BrandRecord {
  /** Used in the accessibility label. */
  readonly name?: string;
  /** Points per real spent there. */
  readonly currency?: number | string;
  readonly logoUrl?: string;
}

/**
 * Generic, so that `onPressItem` receives the caller's own brand type with all its fields.
 */
interface BrandCardCarouselProps<Brand extends BrandRecord> extends CarouselTitleProps {
  readonly brandData?: readonly Brand[] | undefined;
  /**
   * Without a handler the cards can't be pressed, so the list itself takes the keyboard focus to
   * remain scrollable.
   */
  readonly onPressItem?: ((brand: Brand, index: number) => void) | undefined;
}

/** Horizontal list of partners where purchases earn points. */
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

/**
 * The row's padding belongs to the scrolled content, so cards can slide up to the screen's edge.
 */
const styles = StyleSheet.create({ section: { gap: 12 }, row: { gap: 12, paddingHorizontal: 16 } });
