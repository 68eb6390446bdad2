/*
 * Renders the products of an order with picture, name, quantity and prices, and places `children`
 * after them. `ProductListSection` draws a short list first and the full one in a deferred render,
 * holding `children` back until the list is complete. `Prices` decides for each product whether
 * one price or two are shown.
 */
import { type ReactNode, useDeferredValue } from 'react';
import { View } from 'react-native';

import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { API } from '@/core/http/API';
import type { OrderProduct } from '@/core/models/OrderModel';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { infoStyles } from './infoStyles';

/**
 * Size of the first render. A larger number delays the first display, a smaller one leaves more to
 * appear afterwards.
 */
const FIRST_PRODUCTS = 6;

interface Props {
  readonly products: readonly OrderProduct[];
  /** Stands below the products. */
  readonly children: ReactNode;
}

/**
 * `useDeferredValue` returns 6 on the first render and then schedules another with `Infinity`, for
 * which `slice(0, Infinity)` takes the whole list. The ids must be unique, as they are the React
 * keys that keep the first rows in place between the two renders.
 */
export function ProductListSection({ products, children }: Props) {
  // A week's shopping has about a hundred products: renders the first ones, and the others once the order is seen.
  const count = useDeferredValue(Infinity, FIRST_PRODUCTS);
  // The last condition keeps `children` from jumping down the screen: with 100 products, 100 <= 6
  // fails at first and 100 <= Infinity holds later. With 4 products, or none, they show at once.
  return (
    <>
      <ZOVText
        v4
        semiBold
        accessibilityRole="header"
        textKey="order-tracking:product-list"
        style={infoStyles.heading}
      />
      {products.slice(0, count).map((product, at) => (
        <View key={product.id} style={[styles.product, at > 0 && styles.divided]}>
          <View style={styles.row}>
            <ZOVImage
              source={{ uri: `${API.IMAGE}${product.thumbPath}` }}
              resizeMode="contain"
              style={styles.picture}
            />
            <ZOVText v4 numberOfLines={2} textKey={product.name} style={styles.name} />
          </View>
          <View style={[styles.row, styles.sums]}>
            <View style={styles.quantity}>
              <ZOVText v4 semiBold textKey={product.quantity} style={styles.price} />
            </View>
            <Prices {...product} />
            <ZOVText
              v4
              textKey="order-tracking:product-list:total"
              textParams={{ value: Money.reais(product.totalPrice) }}
              style={infoStyles.text}
            />
          </View>
        </View>
      ))}
      {products.length <= count && children}
    </>
  );
}

/**
 * A promotional price of 0 or null counts as none, so the unit price stands alone. With 10 and a
 * promotion of 8, the 10 is struck through and the 8 follows; the labels "De" and "por" tell a
 * screen reader what the line through the text shows. The hook stands left of `&&`, so it runs on
 * every render, as React requires.
 */
const Prices = ({ unitPrice, unitPricePromotion }: OrderProduct) => (
  <View style={[styles.prices, useHasLargeText() && styles.whole]}>
    {!!unitPricePromotion && (
      <ZOVText
        v4
        textKey={Money.reais(unitPrice)}
        accessibilityLabel={`De ${Money.reais(unitPrice)}`}
        style={styles.before}
      />
    )}
    <ZOVText
      v4
      semiBold
      textKey={Money.reais(unitPricePromotion || unitPrice)}
      accessibilityLabel={unitPricePromotion ? `por ${Money.reais(unitPricePromotion)}` : undefined}
      style={styles.price}
    />
  </View>
);

/**
 * `whole` comes after `prices` in the style array, so its basis of 50% replaces the one from
 * `flex: 1`; together with the wrapping in `sums` this makes room for large text.
 */
const styles = createStyles({
  product: { gap: 8, paddingBottom: 16 },
  divided: { paddingTop: 16, borderTopWidth: 1, borderTopColor: '$aluminumV2Colors' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  quantity: {
    minWidth: 48,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$aluminumV2Colors',
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
  },
  prices: { flex: 1 },
  // Moves the total below.
  whole: { flexBasis: '50%' },
  sums: { flexWrap: 'wrap', rowGap: 4 },
  before: { fontSize: 12, lineHeight: 16, color: '$mediumGrayV2Colors', textDecorationLine: 'line-through' },
  price: { fontSize: 14, lineHeight: 18, color: '$graphiteV2Colors' },
});
