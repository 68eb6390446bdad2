/*
 * Presents the outcome of a freight quote: a loader while it runs, an error text when it failed or
 * found no delivery, otherwise a table with one line per delivery option. Each option is first
 * turned into three texts, for name, price and deadline, and the same texts feed both the table
 * and the screen reader. Deadlines are worded by `deliveryDeadlineText`, and the footnote depends
 * on who sells the product.
 */
import { View } from 'react-native';

import { useSpokenChange } from '@/components/hooks/useSpokenChange';
import { ZOVTable } from '@/components/lists/ZOVTable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { ProductDeliveryRow } from '@/features/checkout/schedule/quoteProduct';
import { createStoreStyles } from '@/theme/storeColors';

/**
 * Must stay in lower case, since the option's name is lowered before the comparison.
 */
const PICK_UP = 'clique e retire';
/**
 * Same order as the cells built in `rows`: name, price, deadline.
 */
const header = ['delivery:default-value', 'cart:freight', 'delivery-options:table-header:deadline'];

/**
 * Words a deadline by its form. The number 3 and the string '3' both become a count of working
 * days, while a string with anything but digits, such as '12/05', is worded as a date. For
 * pick-up, recognised by the untranslated name in any case, the value is shown as it came.
 */
export function deliveryDeadlineText(name: string, date: ProductDeliveryRow['date']) {
  if (name.toLowerCase() === PICK_UP) return String(date);
  // The number of days may be a string.
  const isNumber = typeof date === 'number' || /^\d+$/.test(date);
  return isNumber
    ? getText('delivery-section:work-days', { date })
    : getText('delivery:card:freight:date', { day: date });
}

/**
 * `isNal` wins when both flags are set. Without either the key is empty, which also drops the
 * footnote's margin in the table.
 */
function footnoteOf(isOwn: boolean, isNal: boolean) {
  if (isNal) return 'delivery-section:nal-table-footnote';
  return isOwn ? 'delivery-section:table-footnote' : '';
}

interface Props {
  /** Undefined when the quote failed, empty when the seller doesn't deliver to the postal code. */
  readonly options: readonly ProductDeliveryRow[] | undefined;
  readonly sellerName: string | null | undefined;
  readonly isLoading: boolean;
  /** Whether the store itself sells the product. */
  readonly isOwn: boolean;
  /**
   * Affects only the choice of the footnote.
   */
  readonly isNal: boolean;
  /**
   * Whether a screen reader announces the result. False for the quote that the page requests by itself, which would
   * interrupt the reading.
   */
  readonly isSpoken: boolean;
}

export function DeliveryOptionsResult({ options, sellerName, isLoading, isOwn, isNal, isSpoken }: Props) {
  const styles = useStyles();
  // A failed quote gives no rows, just like an empty one. The two are told apart further down by
  // `options` itself.
  const rows = options?.map(({ name, price, date }) => [getText(name), price, deliveryDeadlineText(name, date)]) ?? [];
  // Runs before the early returns because hooks must be called in the same order on every render.
  // The text joins cells with commas and rows with full stops. It is empty while loading, for a
  // silent quote and when there are no rows; in that last case the alert role of the error speaks
  // instead.
  useSpokenChange(isSpoken && !isLoading ? rows.map((row) => row.join(', ')).join('. ') : '');
  if (isLoading) return <ZOVLoader />;
  // An empty list means that the seller doesn't deliver there and names the seller; undefined
  // means that the request went wrong.
  if (!options?.length) {
    return (
      <View accessibilityRole="alert">
        <ZOVText
          v4
          textKey={options ? 'delivery-section:cep-out-of-bounds' : 'delivery-section:unexpected-error'}
          textParams={{ sellerName }}
          style={styles.error}
        />
      </View>
    );
  }
  const footnote = footnoteOf(isOwn, isNal);
  return (
    <ZOVTable
      data={[header, ...rows]}
      headerContainerStyle={styles.header}
      headerTextStyle={styles.headerText}
      rowContainerStyle={styles.row}
      rowTextStyle={styles.text}
      rowSeparatorStyle={styles.plain}
      priorityColumn={1}
      priorityItemContainerStyle={styles.price}
      itemContainerStyle={styles.cell}
      footnote={footnote}
      footnoteContainerStyle={footnote ? styles.footnote : styles.plain}
      footnoteTextStyle={styles.footnoteText}
    />
  );
}

/**
 * With `cell` at 3 and `price` at 2, the columns share the width 3:2:3.
 */
const useStyles = createStoreStyles({
  error: { marginTop: 20, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  header: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: '$silverV2Colors',
  },
  headerText: { fontSize: 14, lineHeight: 20, fontFamily: '$primaryFontMediumV2Fonts', color: '$leadV2Colors' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: '$silverV2Colors',
  },
  text: {
    fontSize: 14,
    lineHeight: 20,
    fontFamily: '$primaryFontRegularV2Fonts',
    color: '$graphiteV2Colors',
  },
  cell: { flex: 3 },
  price: { flex: 2 },
  plain: {},
  footnote: { marginTop: 24 },
  footnoteText: {
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    fontFamily: '$primaryFontBoldV2Fonts',
    color: '$primaryColor',
  },
});
