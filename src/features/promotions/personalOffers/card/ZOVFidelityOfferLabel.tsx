/*
 * Lays out a discount as a row of texts in different sizes, with one layout per promotion type.
 * The component looks the type up in `rows` and hands the layout a `write` function, which already
 * knows the discount values and the styles. The layouts therefore decide only on order, size and
 * grouping.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVProductPromotionTypeEnum as Type } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { PromotionValuesModel } from '@/core/models/PromotionValuesModel';
import { createStyles } from '@/theme/createStyles';

interface ZOVFidelityOfferLabelProps {
  readonly values: PromotionValuesModel;
  readonly type: Type | null | undefined;
}

/**
 * The size must be a key of `sizes`, so a layout can't ask for one that has no style.
 */
type Write = (size: keyof typeof sizes, text: string | number) => ReactNode;

const PERCENT = 'new-vertical-discountcard:percent-discount';
const ABSOLUTE = 'new-vertical-discountcard:absolute-discount';
const OFF = 'new-vertical-discountcard:off';
const CASHBACK = 'new-vertical-discountcard:cashback';

/**
 * Keyed by plain string and partial, so a lookup may find nothing and callers have to allow for
 * that.
 */
const rows: Partial<Record<string, (write: Write, values: PromotionValuesModel) => ReactNode>> = {
  // The only layout that uses `values` itself: `take` and `pay` are written as they are, not
  // through text parameters. With 3 and 2, the row holds four texts, the numbers at size 32 and
  // the words at 14.
  [Type.PACK]: (write, { take, pay }) => (
    <>
      {write('small', 'new-vertical-discountcard:take')}
      {write('large', take)}
      {write('small', 'new-vertical-discountcard:pay')}
      {write('large', pay)}
    </>
  ),
  [Type.PERCENT]: (write) => (
    <>
      {write('large', PERCENT)}
      {write('medium', OFF)}
    </>
  ),
  // The nested View stacks two lines beside the percentage. Their line heights, 16 and 10, add up
  // to 26, less than the font size of 32 next to them.
  [Type.UNIT]: (write) => (
    <>
      {write('large', PERCENT)}
      <View>
        {write('small', OFF)}
        {write('tiny', 'new-vertical-discountcard:on-unit')}
      </View>
    </>
  ),
  [Type.ABSOLUTE]: (write) => (
    <>
      {write('large', ABSOLUTE)}
      {write('medium', OFF)}
    </>
  ),
  // The width limit of 50 makes a longer cashback text wrap beside the amount instead of
  // stretching the row.
  [Type.ABSOLUTE_CASHBACK]: (write) => (
    <>
      {write('large', ABSOLUTE)}
      <View style={styles.narrow}>{write('small', CASHBACK)}</View>
    </>
  ),
  [Type.PERCENT_CASHBACK]: (write) => (
    <>
      {write('large', PERCENT)}
      {write('small', CASHBACK)}
    </>
  ),
};

/** Large label with the discount of a shop promotion. */
export function ZOVFidelityOfferLabel({ values, type }: ZOVFidelityOfferLabelProps) {
  const { percent, absolute, unit } = values;
  // Every text gets all three parameters, whichever it needs. The size also sets the weight:
  // `medium` is semi-bold, the others are bold.
  const write: Write = (size, text) => (
    <ZOVText
      v4
      bold={size !== 'medium'}
      semiBold={size === 'medium'}
      textKey={text}
      textParams={{ percent, absolute, unit }}
      style={[styles.text, sizes[size]]}
    />
  );
  // A type without a layout leaves the row empty rather than throwing.
  const row = rows[type ?? ''];
  return <View style={styles.row}>{row?.(write, values)}</View>;
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { color: '$secondaryColorV2Colors' },
  narrow: { maxWidth: 50 },
});
const sizes = createStyles({
  large: { fontSize: 32 },
  medium: { fontSize: 24 },
  small: { fontSize: 14, lineHeight: 16 },
  tiny: { fontSize: 10, lineHeight: 10 },
});
