/*
 * Renders a fixed row of example prize cards, followed by a card for more products. Only the
 * address of the picture comes from outside, through the API configuration.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { MoreProductsCard } from '../design-system/MoreProductsCard';
import { ProductCard, type ProductCardProps } from '../design-system/ProductCard';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';

/**
 * Base for the samples; the promotional one overrides its price and text and adds the old price.
 */
const plain: ProductCardProps = { name: 'Fone de ouvido', price: '20000', promotionalText: 'Promoção' };
/**
 * The same object appears several times, so the list builds its keys from the position and not
 * from the content.
 */
const samples: readonly ProductCardProps[] = [
  plain,
  plain,
  { ...plain, promotional: true, promotionalText: '20%', oldPrice: '20000', price: '18000' },
  plain,
];

/** Sample of a horizontal list of prizes. */
export function Coursel() {
  // The file name is appended without a separator, so the configured address has to end with a
  // slash.
  const { productsUrl } = useApiConfig().config;
  return (
    <View style={styles.section}>
      <Text>[Title-carousel]</Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={samples}
        keyExtractor={(_, at) => String(at + 1)}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => <ProductCard {...item} imageUrl={`${productsUrl}fone.svg`} style={styles.card} />}
        ListFooterComponent={<MoreProductsCard icon="gifts" style={styles.card} />}
      />
    </View>
  );
}

/**
 * `card` is shared by the prizes and the footer card, so that the row looks uniform.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  row: { gap: 12 },
  card: { borderWidth: 2, borderColor: OrbyThemeDefault.colorsOrby.greys.grey2, borderRadius: 8 },
});
