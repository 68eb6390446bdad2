/*
 * Draws recommended prizes as a horizontal row of cards that ends with a card for more products.
 * Prizes without a price are dropped first, and the remaining list supplies the cards, their
 * indexes, the page labels and the view report. Presses go to the caller's handlers, which do the
 * navigation. The caller also uses `reportedPrize`, so views and presses describe a prize with the
 * same fields.
 */
import { useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { MoreProductsCard } from '../design-system/MoreProductsCard';
import { ProductCard } from '../design-system/ProductCard';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { isBetweenDates } from '../utils/dates';
import { ValuePx } from '../utils/ValuePx';
import type { Configuration, RecommendedPrize } from './ContentBlock';

interface ServiceListProps {
  readonly banner: Configuration<'_OrbyManualProductRecommendation'>;
  /**
   * `index` is the position among the prizes shown, not in `banner.products`.
   */
  readonly handlePressServiceCard: (product: RecommendedPrize, index: number) => void;
  readonly handlePressMoreProductCard: () => void;
}

/** Converts a prize to an item of the host's analytics. */
export const reportedPrize = ({ id, displayName, brand }: RecommendedPrize, index: number, list: string) => ({
  item_id: id,
  item_name: displayName,
  item_category: undefined,
  item_brand: brand,
  index,
  dimension3: undefined,
  dimension4: true,
  item_list_name: list,
});

/** Horizontal list of recommended prizes. */
export function ServiceList({ banner, handlePressServiceCard, handlePressMoreProductCard }: ServiceListProps) {
  const { productsUrl } = useApiConfig().config;
  const { analyticsRDEvent } = useAnalytics();
  const { products = [], displayCollectionName, textButton } = banner;
  // One price is enough, and 0 counts as a price because only null and undefined are dropped. A
  // prize with no maximum and a minimum of 300 stays.
  const prizes = products.filter(({ maxActivePrice, minActivePrice }) => (maxActivePrice ?? minActivePrice) != null);

  // An effect event, so that the effect below can read the current prizes without depending on
  // them.
  const reportViews = useEffectEvent(() =>
    analyticsRDEvent('impressionViews', {
      screenName: '/orby/home',
      items: prizes.map((prize, at) => reportedPrize(prize, at, 'Recomendacoes Farmavia')),
    }),
  );
  // Runs on mounting and reports the whole list in one event, including cards that are still
  // scrolled out of view. Later changes of `banner` aren't reported.
  useEffect(() => reportViews(), []);

  // Two cards fit on the screen.
  const pages = Math.ceil((prizes.length + 1) / 2);
  // The added 1 in `pages` is the footer card. Four prizes give ceil(5 / 2) = 3 pages: indexes 0
  // and 1 are on page 1, 2 and 3 on page 2, and the footer on page 3. A minimum price marks a
  // discount: 1200 and 900 show 900 with 1200 as the old price, while 1200 with a minimum of null
  // or 0 shows 1200 alone. `Number` is needed because prices may arrive as strings, and "0" would
  // be truthy.
  return (
    <View>
      {displayCollectionName ? (
        <Text type="h4" role="heading" style={styles.title}>
          {displayCollectionName}
        </Text>
      ) : null}
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={prizes}
        keyExtractor={(_, at) => String(at)}
        contentContainerStyle={styles.row}
        renderItem={({ item: prize, index }) => (
          <ProductCard
            imageUrl={`${productsUrl}${prize.thumbImageURLs}`}
            name={prize.displayName}
            oldPrice={Number(prize.minActivePrice) ? prize.maxActivePrice : undefined}
            price={Number(prize.minActivePrice) || prize.maxActivePrice}
            promotional={isBetweenDates(prize.orby_initialDatePromotional, prize.orby_effectiveDatePromotional)}
            promotionalText={prize.orby_promotionalStampText}
            promotionalContainerColor={prize.orby_hexadecimalBackgroundColorPromotionalStamp}
            promotionalTextColor={prize.orby_hexadecimalTextColorPromotionalStamp}
            accessibilityPagination={`Página ${Math.ceil((index + 1) / 2)} de ${pages}`}
            index={index}
            onPress={() => handlePressServiceCard(prize, index)}
            style={styles.card}
          />
        )}
        ListFooterComponent={
          <MoreProductsCard
            icon="gifts"
            textButton={textButton}
            accessibilityPagination={`Página ${pages} de ${pages}`}
            onPress={handlePressMoreProductCard}
            style={[styles.card, styles.framed]}
          />
        }
        ListFooterComponentStyle={styles.last}
      />
    </View>
  );
}

/**
 * The row's padding belongs to the scrolled content, so cards can move up to the edge of the list.
 * The title needs its own margin to line up with the first card.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: ValuePx(16), marginBottom: 12 },
  row: { gap: 12, paddingHorizontal: ValuePx(16) },
  // Stretches all cards of the row to the height of the tallest.
  card: { flexGrow: 1 },
  framed: { borderWidth: 2, borderColor: OrbyThemeDefault.colorsOrby.greys.grey2 },
  last: { alignSelf: 'stretch' },
});
