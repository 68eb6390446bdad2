/*
 * Lists the suggested prizes over the search page, with a last row that runs the full search.
 * Suggestions are flat attribute records, so small helpers derive the prices from them, once for
 * the card and once for the preview that the product page receives. The list is read from the
 * provider, and choosing a card clears it there.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '../design-system/icons/Icon';
import { ImageCustom } from '../design-system/ImageCustom';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { previewOf } from '../providers/prizeRecord';
import { push } from '../services/navigation';
import { formatToThousand } from '../utils/formatToThousand';
import type { SkuPrices } from '../utils/skuPrice';
import { wholePoints } from './listedPrize';
import { type Sugestion, useSugestion } from './SugestionProvider';

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

/** Returns the current price and the one before a discount; both are the same without one. */
function pricesOf(attributes: Sugestion['attributes']) {
  const before = wholePoints(attributes['sku.maxActivePrice']);
  // A minimum price of 0 falls back to the maximum. With a maximum of 3990, a minimum of 3000
  // gives a price of 3000 and 3990 before; a minimum of 0 gives 3990 for both.
  return { before, price: wholePoints(attributes['sku.minActivePrice']) || before };
}

/**
 * Puts the prices into the shape that the preview takes. Equal prices mean no discount, so the
 * sale price is left undefined instead of repeating the list price.
 */
function skuPricesOf(attributes: Sugestion['attributes']): SkuPrices {
  const { before, price } = pricesOf(attributes);
  return {
    listPrices: { orbyPriceGroup: before },
    salePrices: { orbyPriceGroup: price === before ? undefined : price },
  };
}

/** Covers the page while there are suggestions. */
export function Suggestions({ onShowAll }: { readonly onShowAll: () => void }) {
  const { sugestions, cleanSugestions } = useSugestion();
  // `SearchPage` hides its content on the opposite condition, so the two must change together.
  if (sugestions.length === 0) return null;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.over}>
      {sugestions.map(({ attributes }) => (
        <SugestionCard
          key={attributes['product.repositoryId']}
          attributes={attributes}
          onPress={() => {
            // Clears before leaving, so the page isn't still covered when the user comes back. It
            // also invalidates a pending request, which could otherwise bring the list back.
            cleanSugestions();
            push('ProductDetail', {
              id: attributes['product.repositoryId'] ?? '',
              skuRepositoryId: attributes['sku.repositoryId'],
              preview: previewOf(
                { displayName: attributes['product.displayName'] },
                attributes['product.primaryThumbImageURL'],
                skuPricesOf(attributes),
              ),
            });
          }}
        />
      ))}
      <Touchable accessibilityLabel="Mostrar todos os resultados" onPress={onShowAll} style={styles.all}>
        <Text bold>Mostrar todos os resultados</Text>
        <Icon source="chevron-right" size={16} color={greys.grey5} />
      </Touchable>
    </ScrollView>
  );
}

/**
 * The earlier price appears only if it differs from the current one: 3000 after 3990 shows both,
 * 3990 alone shows one line.
 */
function SugestionCard({ attributes, onPress }: Sugestion & { readonly onPress: () => void }) {
  const { productsUrl } = useApiConfig().config;
  const { price, before } = pricesOf(attributes);
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <ImageCustom
        source={{ uri: `${productsUrl}${attributes['product.primaryThumbImageURL']}` }}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text bold numberOfLines={2}>
          {attributes['product.displayName']}
        </Text>
        {price !== before && (
          <Text type="cap1" colorName="grey5">
            De {formatToThousand(before)} orby por
          </Text>
        )}
        <Text>{formatToThousand(price)} orby</Text>
      </View>
    </Touchable>
  );
}

/**
 * `over` fills the parent view, not the screen, and needs its opaque background because it lies on
 * top of other content.
 */
const styles = StyleSheet.create({
  over: { position: 'absolute', inset: 0, zIndex: 1, backgroundColor: backgrounds.lightDefault },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: greys.grey2,
  },
  picture: { width: 64, height: 64 },
  texts: { flex: 1, gap: 2 },
  all: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
});
