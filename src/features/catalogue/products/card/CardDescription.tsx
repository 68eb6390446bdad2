/*
 * Stacks the text side of a product card: name, delivery label, limit and price, then the
 * additional prices and the expiry of a discount. The price row depends on stock, whereas the
 * parts below it depend only on their own values. The components from `CardPrices` decide for
 * themselves whether they have anything to show.
 */
import { memo } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVDeliveryOnlyLabel } from '@/features/checkout/deliveryOptions/components/ZOVDeliveryOnlyLabel';
import { createStyles } from '@/theme/createStyles';

import { ExpiresTextMyDiscount, Limit, Price, Stamps, ValueContainer } from './CardPrices';
import { type CardProduct, hasSteps, promotionalUnitPrice } from './cardProduct';

/**
 * The component is memoised on these props, so `product` and `subscriptionStyle` need stable
 * references; a new object on each render would defeat it.
 */
interface Props {
  readonly product: CardProduct;
  readonly isSuggestion: boolean;
  readonly isDeliveryOnly: boolean;
  readonly subscriptionStyle: StyleProp<TextStyle>;
}

/** Name, prices and discounts. */
export const CardDescription = memo(function CardDescription({
  product,
  isSuggestion,
  isDeliveryOnly,
  subscriptionStyle,
}: Props) {
  const { description, stock, item_limit, from, to, subscriptionPrice, progressivePriceList, productPromotion } =
    product;
  // Decides on the dividing line. `||` moves past a price of 0 to the result of `hasSteps`, so a
  // zero subscription price isn't passed on as a child to draw.
  const hasMorePrices = promotionalUnitPrice(product) || subscriptionPrice || hasSteps(progressivePriceList);
  return (
    <View style={styles.column}>
      <ZOVText
        v4
        textKey={description}
        numberOfLines={isSuggestion ? 2 : 3}
        style={[styles.name, !stock && styles.soldOut]}
      />
      {isDeliveryOnly && <ZOVDeliveryOnlyLabel />}
      {!!stock && (
        <View style={styles.priceRow}>
          <Limit limit={item_limit} />
          <Price from={from} to={to} />
        </View>
      )}
      {hasMorePrices && <View style={styles.line} />}
      <Stamps product={product} />
      {!!subscriptionPrice && (
        <ValueContainer
          isItalic
          label="cardproduct:subscription-price"
          value={subscriptionPrice}
          style={subscriptionStyle}
        />
      )}
      <ExpiresTextMyDiscount promotion={productPromotion} />
    </View>
  );
});

const styles = createStyles(
  {
    column: { flex: 1 },
    name: { fontSize: 14, lineHeight: 18, color: '$graphiteV2Colors' },
    soldOut: { color: '$leadV2Colors' },
    priceRow: {
      marginTop: 8,
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: 8,
      alignItems: 'flex-end',
      justifyContent: 'space-between',
    },
    line: { height: 1, marginVertical: 8, backgroundColor: '$silverV2Colors' },
  },
  { name: { fontSize: 13, lineHeight: 17 } },
);
