/*
 * Draws a promotion as an optional heading above a row of words and numbers, arranged by the kind
 * of promotion. The component derives the kind from the promotion's code, looks up the layout for
 * it and hands over the values and `write`, which draws one text in a named style. `write` already
 * knows the colour and the text parameters, so a layout mainly decides on order and styles. A kind
 * without a layout shows the wholesale price by quantity, if a quantity is given.
 */
import { memo, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

import type { OfferLabelProductType } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import { IS_KE } from '@/environments/brand';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { styleText } from '@/theme/createStyles';
import { withTheme } from '@/theme/withTheme';

import { ZOVText } from '../text/ZOVText';
import { type OfferKind, offerKind, type OfferValues, textParams } from './offerKinds';

export interface ZOVDetailOfferLabelProps {
  values: OfferValues;
  type: string | null | undefined;
  productType: OfferLabelProductType;
  /** Minimum quantity for the wholesale price. Shown if the promotion has no text of its own. */
  progressivePriceQuantity?: number | null | undefined;
}

/** Promotion with all details, for a product's page and its expanded card in the cart. */
export const ZOVDetailOfferLabel = memo(function ZOVDetailOfferLabel({
  values,
  type,
  productType: { color: colorName, detailLabel },
  progressivePriceQuantity,
}: ZOVDetailOfferLabelProps) {
  // 'price' has no layout in this file, so a promotion without a known kind ends at the quantity
  // text below.
  const kind = offerKind(type) ?? 'price';
  const layout = layouts[kind];
  // The settings file may name a colour of its own.
  const color = styleText(colorName) || colorName;
  const params = textParams(values, kind);
  // The role's style comes after the colour and wins, so 'rule' and 'unitPrice' keep their grey
  // whatever the colour of the promotion.
  const write: Write = (role, text) => (
    <ZOVText v4 textKey={text} textParams={params} style={[{ color }, styles[role]]} />
  );
  return (
    <View>
      {detailLabel ? write('heading', detailLabel) : null}
      <Row>
        {layout
          ? layout(values, write)
          : !!progressivePriceQuantity && <ProgressivePrice quantity={progressivePriceQuantity} color={color} />}
      </Row>
    </View>
  );
});

/**
 * The font size depends on the window's height and follows its changes: a window 844 high gets 16,
 * and the same one turned on its side, 390 high, gets 14.
 */
function ProgressivePrice({ quantity, color }: { quantity: number; color: string }) {
  const fontSize = useWindowDimensions().height >= 812 ? 16 : 14;
  return (
    <ZOVText
      v4
      medium
      textKey="cart:cart-product:price-progressive"
      textParams={{ unit: quantity }}
      style={[styles.shrinking, { color, fontSize }]}
    />
  );
}

/**
 * Takes numbers as well as text keys, because quantities such as `values.take` are passed as they
 * are.
 */
type Write = (role: keyof typeof styles, text: string | number | null | undefined) => ReactNode;
type Layout = (values: OfferValues, write: Write) => ReactNode;

/** Words of different sizes, which take several lines only in large text. */
const Row = ({ children }: { readonly children: ReactNode }) => (
  <View style={[styles.row, useHasLargeText() && styles.wrapped]}>{children}</View>
);

/**
 * A space as an element of its own, since neighbouring texts in a row have no gap between them.
 * Screen readers skip it.
 */
const Blank = () => <ZOVText accessible={false} textKey=" " style={styles.blank} />;

/**
 * Adds the note about the unit price below the row if there is a discount price. React Native
 * doesn't shrink children by default, so without `shrinking` a long text could run out of the
 * label.
 */
const withUnitPrice = ({ hasDiscountPrice }: OfferValues, write: Write, row: ReactNode) => (
  <View style={styles.shrinking}>
    {row}
    {hasDiscountPrice && write('unitPrice', 'common:und-price')}
  </View>
);

/**
 * Makes a layout with the condition on top and the percentage with its description below. It
 * ignores the values, because the numbers reach the texts through the parameters in `write`.
 */
const percentRule =
  (rule: string, discount: string): Layout =>
  (_, write) => (
    <View style={styles.shrinking}>
      {write('rule', rule)}
      <Row>
        {write('value', 'new-vertical-discountcard:percent-discount')}
        <Blank />
        {write('description', discount)}
      </Row>
    </View>
  );

/**
 * Makes a layout of one amount followed by the word for discount. It returns a fragment, so the
 * parts become direct children of the row they are placed in.
 */
const discount =
  (text: string): Layout =>
  (_, write) => (
    <>
      {write('value', text)}
      <Blank />
      {write('description', 'fidelity:guided-purchase:discount')}
    </>
  );

/**
 * The disclaimer bypasses `write` and so takes neither the colour nor the parameters of the
 * promotion.
 */
const wholesale = (write: Write) => (
  <View style={styles.wholesale}>
    {write('wholesaleMain', 'fidelity:guided-purchase:promo-values:wholesale:main')}
    {write('wholesaleSecondary', 'fidelity:guided-purchase:promo-values:wholesale:secondary')}
    <ZOVText v4 textKey="fidelity:guided-purchase:wholesale:disclaimer" style={styles.disclaimer} />
  </View>
);
/**
 * Used twice: for an ordinary percentage, and inside the row of `unit` for brands other than ke.
 */
const percent = discount('new-vertical-discountcard:percent-discount');

/**
 * 'price' and the two cashback kinds have no entry. Their lookup gives undefined, which leads the
 * component to the quantity text.
 */
const layouts: Partial<Record<OfferKind, Layout>> = {
  // With take 3 and pay 2 the row holds the word for take, 3, the word for pay and 2, with the
  // numbers in the heavier 'value' style.
  pack: (values, write) =>
    withUnitPrice(
      values,
      write,
      <View style={styles.packRow}>
        {write('description', 'new-vertical-discountcard:take')}
        <Blank />
        {write('value', values.take)}
        <Blank />
        {write('description', 'new-vertical-discountcard:pay')}
        <Blank />
        {write('value', values.pay)}
      </View>,
    ),

  // Wholesale promotions share this kind with ordinary percentages; only the flag in the values
  // tells them apart.
  percent: (values, write) => (values.isWholeSale ? wholesale(write) : percent(values, write)),

  // For ke both parts have the same style. Elsewhere a large percentage is followed by two smaller
  // descriptions.
  unit: (values, write) =>
    withUnitPrice(
      values,
      write,
      <Row>
        {IS_KE ? (
          <>
            {write('unitDiscount', 'new-vertical-discountcard:percent-discount')}
            <Blank />
            {write('unitDiscount', 'new-vertical-discountcard:discount-on-unit')}
          </>
        ) : (
          <>
            {percent(values, write)}
            <Blank />
            {write('description', 'new-vertical-discountcard:on-unit')}
          </>
        )}
      </Row>,
    ),

  absolute: discount('new-vertical-discountcard:absolute-discount'),

  percentPack: percentRule(
    'new-vertical-discountcard:unit-description:buy-exact',
    'new-vertical-discountcard:discount:percent-pack',
  ),

  percentUnit: percentRule(
    'new-vertical-discountcard:unit-description:after-unit',
    'new-vertical-discountcard:discount:percent-unit',
  ),

  // Here the amount is what the customer pays for each piece, not what is taken off, although the
  // text key is the one for an absolute discount.
  absolutePack: (_, write) => (
    <View style={styles.shrinking}>
      {write('rule', 'new-vertical-discountcard:unit-description:buy-exact')}
      <Row>
        {write('packWord', 'common:pay')}
        <Blank />
        {write('packPrice', 'new-vertical-discountcard:absolute-discount')}
        <Blank />
        {write('packWord', 'common:each')}
      </Row>
    </View>
  ),
};

const medium = { fontFamily: '$primaryFontMediumV2Fonts' } as const;
const bold = { fontFamily: '$primaryFontBoldV2Fonts' } as const;
const black = { fontFamily: '$primaryFontBlackV2Fonts' } as const;

/**
 * `blank` must keep the font size of `description`, 14 in ru and 16 in ke, or the spaces no longer
 * match the words beside them.
 */
const styles = withTheme(
  {
    row: { flexDirection: 'row' },
    wrapped: { flexWrap: 'wrap' },
    packRow: { flexDirection: 'row', alignItems: 'center' },
    shrinking: { flexShrink: 1 },
    heading: { ...bold, fontSize: 12 },
    description: { fontFamily: '$primaryFontSemiBoldV2Fonts', lineHeight: 20, flexShrink: 1 },
    blank: {},
    value: black,
    unitPrice: { color: '$darkGrayV2Colors' },
    unitDiscount: { ...bold, fontSize: 14, lineHeight: 16, flexShrink: 1 },
    rule: { ...medium, fontSize: 12, color: '$darkGrayV2Colors' },
    packWord: { ...medium, fontSize: 16 },
    packPrice: { ...black, fontSize: 16 },
    wholesale: { flexShrink: 1, marginTop: 6 },
    wholesaleMain: { ...bold, fontSize: 16, lineHeight: 16 },
    wholesaleSecondary: { ...bold, fontSize: 14, lineHeight: 17 },
    disclaimer: { fontSize: 10, marginTop: 6 },
  },
  {
    ru: {
      // Aligns texts of different sizes on one baseline.
      row: { alignItems: 'baseline' },
      heading: { lineHeight: 16 },
      description: { fontSize: 14 },
      blank: { fontSize: 14 },
      value: { fontSize: 18 },
      unitPrice: { ...medium, fontSize: 10 },
    },
    ke: {
      row: { alignItems: 'center' },
      heading: { lineHeight: 12, marginBottom: 2, textTransform: 'uppercase' },
      description: { fontSize: 16 },
      blank: { fontSize: 16 },
      value: { fontSize: 20 },
      unitPrice: { fontFamily: '$primaryFontRegularV2Fonts', fontSize: 12 },
    },
  },
);
