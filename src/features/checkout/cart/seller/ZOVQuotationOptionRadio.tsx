/*
 * Shows one freight option as a radio button with a delivery time and, if it can be chosen, a
 * price. The parent owns the selection: pressing reports the option, and the mark moves only when
 * the parent passes a new flag.
 */
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVRadio } from '@/components/forms/ZOVRadio';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { QuotationOption } from '@/core/models/Basket';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { useDeliveryEstimateTextProps } from '../useDeliveryEstimateTextProps';
import { useStoreColor } from '../useStoreColor';

interface Props {
  readonly option: QuotationOption;
  readonly isReadOnly: boolean;
  readonly isSelected: boolean;
  readonly onSelect: (option: QuotationOption) => void;
}

/** One freight option of a seller. */
export function ZOVQuotationOptionRadio({ option, isReadOnly, isSelected, onSelect }: Props) {
  const { cost, estimateBusinessDays } = option;
  const color = useStoreColor();
  const days = useDeliveryEstimateTextProps({ isDynamicDelivery: true, freightEstimateDays: estimateBusinessDays });
  // A missing cost counts as free, just like 0. A cost of 12 gives a dash and the formatted
  // amount, to follow the delivery time.
  const price = cost && cost > 0 ? ` - ${Money.reais(cost)}` : 'cart:delivery-estimate:freight:free';
  // A read-only option puts a prefix before the time and leaves out the price; an editable one
  // does the reverse.
  const texts = [isReadOnly && 'cart:delivery-estimate:up-until', days?.textKey, !isReadOnly && price];
  // Joins the parts without a separator, so any spacing comes from the texts themselves. The
  // result is both seen and spoken.
  const label = texts
    .map((text) => (text ? getText(text, days?.textParams) : ''))
    .join('')
    .trim();
  return (
    <ZOVTouchable
      onPress={() => onSelect(option)}
      disabled={isReadOnly}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected, disabled: isReadOnly }}
      accessibilityLabel={label}
      style={styles.row}
    >
      <ZOVRadio touchableOff checked={isSelected} borderStyle={[styles.radio, isSelected && { borderColor: color }]} />
      <ZOVText v4 accessible={false} textKey={label} style={styles.text} />
    </ZOVTouchable>
  );
}

/**
 * The corner radius of 9 is half the width of 18, which makes the radio round.
 */
const styles = createStyles({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  radio: { width: 18, height: 18, borderRadius: 9 },
  text: { flex: 1, fontSize: 15, lineHeight: 20, color: '$graphiteV2Colors' },
});
