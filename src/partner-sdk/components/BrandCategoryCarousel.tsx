/*
 * Shows product categories as a scrollable row under a shared carousel title. The cards get no
 * press handler from here, so the list itself is focusable for scrolling by keyboard.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { BrandCategory, type IBrandCategory } from '../design-system/BrandCategory';
import { CarouselTitle, type CarouselTitleProps } from './CarouselTitle';

interface BrandCategoryCarouselProps extends CarouselTitleProps {
  /**
   * `description` is required because it serves as the list's key, so it must be unique within the
   * data.
   */
  readonly brandCategoryData?: readonly (IBrandCategory & { readonly description: string })[] | undefined;
}

/** Horizontal list of product categories in the partners' online stores. */
export const BrandCategoryCarousel = ({
  title = 'Ganhe orby nas lojas on-line',
  brandCategoryData = [],
  ...heading
}: BrandCategoryCarouselProps) => (
  <View style={styles.section}>
    <CarouselTitle {...heading} title={title} />
    <FlatList
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      data={brandCategoryData}
      keyExtractor={({ description }) => description}
      contentContainerStyle={styles.row}
      renderItem={({ item }) => <BrandCategory {...item} />}
    />
  </View>
);

/**
 * The gap separates title and list, and the padding lines the first card up with the title.
 */
const styles = StyleSheet.create({ section: { gap: 12 }, row: { gap: 12, paddingHorizontal: 16 } });
