/*
 * Draws a promotion in few words, using a table with one layout for each kind. The component works
 * out the kind, the colour and the text parameters, then calls the layout with the values and
 * `write`, which draws a single text in a named style. Layouts choose between variants by flags in
 * the values, such as a known discount price or a wholesale promotion. In contrast to the detailed
 * label, the kind 'price' has a layout here, with the old and the new price.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { type OfferLabelProductType, ZOVOfferLabelProductTypeEnum } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { styleText } from '@/theme/createStyles';

import { ZOVText } from '../text/ZOVText';
import { type OfferKind, offerKind, type OfferValues, textParams } from './offerKinds';
import { offerLabelStyles as styles } from './offerLabelStyles';

export interface ZOVOfferLabelProps {
  /**
   * `memo` compares this object by reference, so a caller that builds a new one at each render
   * also has the label drawn each time.
   */
  values: OfferValues;
  /** Code of the promotion. Without it the label shows the old and the new price. */
  type: string | null | undefined;
  /**
   * Only its `color` is read here; the heading in `detailLabel` belongs to the detailed label.
   */
  offerLabelProductType?: OfferLabelProductType | undefined;
  /** Shows the new price below the old one. */
  verticalPrice?: boolean | undefined;
}

/** Short label of a promotion, for product rows and offer cards. */
export const ZOVOfferLabel = memo(function ZOVOfferLabel({
  values,
  type,
  offerLabelProductType = ZOVOfferLabelProductTypeEnum.MD,
  verticalPrice = false,
}: ZOVOfferLabelProps) {
  // There is no fallback as in `ZOVDetailOfferLabel`: without a kind the box stays empty.
  const kind = offerKind(type);
  // The settings file may name a colour of its own.
  const color = styleText(offerLabelProductType.color) || offerLabelProductType.color;
  const params = textParams(values, kind);
  // Large system fonts enlarge these texts only up to `maxFontScale.word`. The role's style comes
  // last, so a colour in it would win over the promotion's.
  const write: Write = (role, text) => (
    <ZOVText
      v4
      maxFontSizeMultiplier={maxFontScale.word}
      textKey={text}
      textParams={params}
      style={[{ color }, styles[role]]}
    />
  );
  return <View style={styles.label}>{kind && layouts[kind](values, write, verticalPrice)}</View>;
});

type Write = (role: keyof typeof styles, text: string | number | null | undefined) => ReactNode;
/**
 * `isVertical` matters only to `price`; the other layouts don't take it.
 */
type Layout = (values: OfferValues, write: Write, isVertical: boolean) => ReactNode;

/**
 * Adds the note unconditionally, unlike the function of the same name in
 * `ZOVDetailOfferLabel.tsx`. Callers check `hasDiscountPrice` first.
 */
const withUnitPrice = (row: ReactNode, write: Write) => (
  <View style={styles.column}>
    {row}
    {write('unitPrice', 'common:und-price')}
  </View>
);

/**
 * Puts the condition above the offer. `row` is a fragment, whose parts end up side by side in the
 * inner view.
 */
const withRule = (rule: string, row: ReactNode, write: Write) => (
  <View style={styles.column}>
    {write('rule', rule)}
    <View style={styles.row}>{row}</View>
  </View>
);

/**
 * `Record` requires an entry for each kind, so a kind added to `OfferKind` doesn't compile until
 * it has a layout here.
 */
const layouts: Record<OfferKind, Layout> = {
  // With a unit price the words and numbers share a row above the note. Otherwise the four texts
  // go straight into the label's box, in other styles.
  pack: ({ take, pay, hasDiscountPrice }, write) =>
    hasDiscountPrice ? (
      withUnitPrice(
        <View style={styles.row}>
          {write('word', 'new-vertical-discountcard:take')}
          {write('packNumber', take)}
          {write('word', 'new-vertical-discountcard:pay')}
          {write('packNumber', pay)}
        </View>,
        write,
      )
    ) : (
      <>
        {write('smallWord', 'new-vertical-discountcard:take')}
        {write('value', take)}
        {write('smallWord', 'new-vertical-discountcard:pay')}
        {write('value', pay)}
      </>
    ),

  // Wholesale shows two texts in place of the percentage, without the disclaimer of the detailed
  // label.
  percent: ({ isWholeSale }, write) =>
    isWholeSale ? (
      <View style={styles.wholesale}>
        {write('wholesaleMain', 'fidelity:guided-purchase:promo-values:wholesale:main')}
        {write('wholesaleSecondary', 'fidelity:guided-purchase:promo-values:wholesale:secondary')}
      </View>
    ) : (
      <>
        {write('value', 'new-vertical-discountcard:percent-discount')}
        {write('caption', 'fidelity:guided-purchase:discount')}
      </>
    ),

  // With a unit price, the percentage and its description stand in one row above the note.
  // Otherwise the percentage stands beside two words, one below the other.
  unit: ({ hasDiscountPrice }, write) =>
    hasDiscountPrice ? (
      withUnitPrice(
        <View style={styles.row}>
          {write('unitPercent', 'new-vertical-discountcard:percent-discount')}
          {write('discountOnUnit', 'new-vertical-discountcard:discount-on-unit')}
        </View>,
        write,
      )
    ) : (
      <>
        {write('value', 'new-vertical-discountcard:percent-discount')}
        <View style={styles.column}>
          {write('unitDiscount', 'fidelity:guided-purchase:discount')}
          {write('tinyWord', 'new-vertical-discountcard:on-unit')}
        </View>
      </>
    ),

  absolute: (_, write) => (
    <>
      {write('absolute', 'new-vertical-discountcard:absolute-discount')}
      {write('absoluteCaption', 'fidelity:guided-purchase:discount')}
    </>
  ),

  // Differs from `percentCashback` only in the text for the amount. Neither kind has a layout in
  // the detailed label.
  absoluteCashback: (_, write) => (
    <>
      {write('value', 'new-vertical-discountcard:absolute-discount')}
      {write('smallWord', 'new-vertical-discountcard:cashback')}
    </>
  ),

  percentCashback: (_, write) => (
    <>
      {write('value', 'new-vertical-discountcard:percent-discount')}
      {write('smallWord', 'new-vertical-discountcard:cashback')}
    </>
  ),

  // Without a discount price nothing is drawn, not even the old price. The old amount bypasses
  // `write`, because its text needs `originalPrice` as the `absolute` parameter instead of the
  // promotion's own parameters.
  price({ hasDiscountPrice, hasOriginalPrice, originalPrice, value, initialValue }, write, isVertical) {
    if (!hasDiscountPrice) return null;
    // Both prices must be above 999: 1200 instead of 1500 counts as long, 950 instead of 1200
    // doesn't. A missing price becomes NaN or 0, which fails the comparison and keeps the normal
    // style.
    const isLong = Number(value) > 999 && Number(initialValue) > 999;
    return (
      <View style={isVertical ? styles.verticalPrices : styles.prices}>
        {hasOriginalPrice && (
          <View style={styles.oldPrice}>
            {write('oldPriceText', 'promotion:price:from')}
            <ZOVText
              v4
              textKey="new-vertical-discountcard:absolute-discount"
              textParams={{ absolute: originalPrice }}
              style={[styles.oldPriceText, styles.struck]}
            />
          </View>
        )}
        {write(isLong ? 'longPrice' : 'newPrice', 'promotion:price:to')}
      </View>
    );
  },

  // Differs from `percentUnit` in the condition and in the words after the percentage, which have
  // to be changed together.
  percentPack: (_, write) =>
    withRule(
      'new-vertical-discountcard:unit-description:buy-exact',
      <>
        {write('rulePercent', 'new-vertical-discountcard:percent-discount')}
        {write('ruleWord', 'new-vertical-discountcard:discount:percent-pack')}
      </>,
      write,
    ),

  percentUnit: (_, write) =>
    withRule(
      'new-vertical-discountcard:unit-description:after-unit',
      <>
        {write('rulePercent', 'new-vertical-discountcard:percent-discount')}
        {write('ruleWord', 'new-vertical-discountcard:discount:percent-unit')}
      </>,
      write,
    ),

  // The row gives the price of each piece, between the words for pay and each, rather than a
  // discount.
  absolutePack: (_, write) =>
    withRule(
      'new-vertical-discountcard:unit-description:buy-exact',
      <>
        {write('ruleWord', 'common:pay')}
        {write('packPrice', 'new-vertical-discountcard:absolute-discount')}
        {write('ruleWord', 'common:each')}
      </>,
      write,
    ),
};
