/*
 * Draws the text part of a product card: the name, the purchase limit, the old and current price,
 * then the extra prices that apply. CardDescription works out the promotional unit price once and
 * uses it twice, to decide on the dividing line and to feed Stamps, which shows at most one extra
 * price. Stamps and the subscription price share one labelled layout. Nothing here holds state;
 * what is drawn follows from the props.
 */
import { memo } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextParams } from '@/core/getText';
import { ZOVDeliveryOnlyLabel } from '@/features/deliveryOptions/components/ZOVDeliveryOnlyLabel';
import { sheet } from '@/theme/sheet';
import { Money } from '@/utils/Money';
import { StampsHelper } from '@/utils/StampsHelper';

import { type CardProduct, hasSteps, promotionalUnitPrice } from './cardProduct';

const Limit = ({ limit }: { readonly limit: number }) => (
  <ZOVText v4 textKey="cardproduct:limit" textParams={{ limit }} style={styles.limit} />
);

/**
 * The old price shows when it is set, not 0, and differs from the current one: from 20 and to 15
 * draws both, from 15 and to 15 draws 15 once.
 */
const Price = ({ from, to }: Pick<CardProduct, 'from' | 'to'>) => (
  <View style={styles.prices}>
    {!!from && from !== to && <ZOVText v4 textKey={Money.reais(from)} style={styles.old} />}
    <Reais value={to} size={20} />
  </View>
);

/**
 * One extra price with its label, as ValueContainer lays it out.
 */
interface Value {
  /** Text key. */
  readonly label: string;
  readonly params?: TextParams;
  readonly value: number;
  readonly isItalic?: boolean;
  readonly style?: StyleProp<TextStyle>;
}

/**
 * The caller's style reaches both the label and the amount. On the label it comes last in the
 * array, so it wins over the default size and colour.
 */
const ValueContainer = ({ label, params, value, isItalic, style }: Value) => (
  <View style={styles.value}>
    <ZOVText v4 right italic={isItalic} textKey={label} textParams={params} style={[styles.label, style]} />
    <Reais value={value} size={14} style={style} />
  </View>
);

/**
 * Chooses between the promotion's unit price and the progressive price; the two are never shown
 * together.
 */
function Stamps({
  unitPrice,
  steps,
}: {
  readonly unitPrice: number | undefined;
  readonly steps: CardProduct['progressivePriceList'];
}) {
  // A unit price of 0 counts as none and lets the steps have their turn.
  if (unitPrice) return <ValueContainer label="cardproduct:unitPrice" value={unitPrice} />;
  // hasSteps guards the helper against null and empty lists; in those cases step is false and
  // nothing is drawn.
  const step = hasSteps(steps) && StampsHelper.getFirstProgressivePrice(steps);
  if (!step) return null;
  return (
    <ValueContainer label="cardproduct:progressive-price" params={{ quantity: step.quantity }} value={step.price} />
  );
}

/**
 * Takes the text for today at exactly 0 days. With 1 or more the general text applies and receives
 * the number.
 */
const ExpiresTextMyDiscount = ({ days }: { readonly days: number | null | undefined }) => (
  <ZOVText
    v4
    bold
    right
    textKey={days === 0 ? 'cardproduct:expires:today' : 'cardproduct:expires'}
    textParams={{ days }}
    style={styles.expires}
  />
);

interface Props {
  readonly product: CardProduct;
  readonly isSuggestion: boolean;
  readonly isDeliveryOnly: boolean;
  readonly subscriptionStyle: StyleProp<TextStyle>;
}

/** The name, and all that the product costs. */
export const CardDescription = memo(function CardDescription({
  product,
  isSuggestion,
  isDeliveryOnly,
  subscriptionStyle,
}: Props) {
  const { description, stock, item_limit, from, to, subscriptionPrice, progressivePriceList, productPromotion } =
    product;
  // Undefined for an absolute discount, a promotion for the card, or no promotion at all; the
  // price row alone tells the price then.
  const unitPrice = promotionalUnitPrice(product);
  // Without stock the price row is left out and the name takes the soldOut colour, while the extra
  // prices below do not depend on stock.
  return (
    <View style={styles.column}>
      <ZOVText
        v4
        textKey={description}
        numberOfLines={isSuggestion ? 2 : 3}
        style={[styles.name, !stock && styles.soldOut]}
      />
      {isDeliveryOnly && <ZOVDeliveryOnlyLabel />}
      {stock && (
        <View style={styles.priceRow}>
          {!!item_limit && <Limit limit={item_limit} />}
          <Price from={from} to={to} />
        </View>
      )}
      {(unitPrice || subscriptionPrice || hasSteps(progressivePriceList)) && <View style={styles.line} />}
      <Stamps unitPrice={unitPrice} steps={progressivePriceList} />
      {!!subscriptionPrice && (
        <ValueContainer
          isItalic
          label="cardproduct:subscription-price"
          value={subscriptionPrice}
          style={subscriptionStyle}
        />
      )}
      {!!productPromotion?.myDiscount && <ExpiresTextMyDiscount days={productPromotion.end_date_days} />}
    </View>
  );
});

/**
 * The automatic left margin of prices keeps them at the right edge even when no limit stands
 * beside them, where space-between would put a single child at the start.
 */
const styles = sheet(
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
    limit: { paddingBottom: 3, fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
    prices: { marginLeft: 'auto', alignItems: 'flex-end' },
    old: {
      fontSize: 12,
      lineHeight: 16,
      color: '$leadV2Colors',
      textDecorationLine: 'line-through',
      fontVariant: ['tabular-nums'],
    },
    line: { height: 1, marginVertical: 8, backgroundColor: '$silverV2Colors' },
    value: { alignItems: 'flex-end' },
    label: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
    expires: { fontSize: 12, lineHeight: 16, color: '$secondaryColor' },
  },
  {
    name: { fontSize: 13, lineHeight: 17 },
    limit: { fontSize: 11 },
    old: { fontSize: 11 },
    label: { fontSize: 11 },
    expires: { fontSize: 11 },
  },
);
