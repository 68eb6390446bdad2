/*
 * Shows a saved card as a page: logo and brand on top, then number, expiry, holder and document in
 * one panel. The component has no state and sends no requests; everything comes from its props.
 * `Line` lays out each label with its value, and the number is reduced to its last digits before
 * it gets there, for the eye as well as for screen readers.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVText } from '@/components/text/ZOVText';
import { getText, type TextKey } from '@/core/getText';
import type { CardAttributes } from '@/core/models/SavedCard';
import type { Drawing } from '@/platform/vector/drawing';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { creditCardLastDigitsExtractorRegex } from '@/utils/patterns';

/**
 * Stands for the first twelve digits, in three groups of four; the trailing spaces set it apart
 * from the last digits.
 */
const HIDDEN_DIGITS = '• • • •   • • • •   • • • •   ';

interface LineProps {
  readonly label: TextKey;
  /**
   * Undefined if the card lacks this detail; the label is still shown.
   */
  readonly value: string | undefined;
  /** Text for screen readers in place of the value. */
  readonly spoken?: string;
  /**
   * Shown beside the value, or below it when the row is too narrow.
   */
  readonly children?: ReactNode;
}

/**
 * The value goes into `textKey` like the label, although it is a ready text such as "CPF" and not
 * a `TextKey`.
 */
const Line = ({ label, value, spoken, children }: LineProps) => (
  <View style={styles.line}>
    <ZOVText v4 textKey={label} style={styles.label} />
    <View style={styles.values}>
      <ZOVText v4 medium textKey={value} accessibilityLabel={spoken} style={styles.value} />
      {children}
    </View>
  </View>
);
const Separator = () => <View style={styles.separator} />;

interface Props {
  /**
   * Undefined for a brand without a drawing; the heading then consists of the name alone.
   */
  readonly Logo: Drawing | undefined;
  readonly brand: string | undefined;
  readonly attributes: CardAttributes;
}

/** A page with the details of a saved card. */
export function SavedCardDetails({ Logo, brand, attributes }: Props) {
  // `number` gets a default because `replace` is called on it; the other fields may stay
  // undefined.
  const { number = '', expiry, expired, name, document } = attributes;
  // Keeps the part that the pattern captures. The same digits are used in the spoken text, which
  // replaces the row of dots for screen readers.
  const lastDigits = number.replace(creditCardLastDigitsExtractorRegex, '$1');
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <View style={styles.brand}>
        {Logo && <Logo width={50} height={34} />}
        <ZOVText v4 semiBold accessibilityRole="header" textKey={brand} style={styles.brandName} />
      </View>
      <ZOVCard base style={styles.card}>
        <Line
          label="common:card:number"
          value={HIDDEN_DIGITS + lastDigits}
          spoken={getText('payment:card:last-digits-alternative', { lastDigits })}
        />
        <Separator />
        <Line label="common:card:expiration" value={expiry}>
          {expired && <ZOVText v4 italic textKey="common:expired-in" textParams={{ expiry }} style={styles.expired} />}
        </Line>
        <Separator />
        <Line label="common:card:holder-name" value={name?.toUpperCase()} />
        <Separator />
        <View style={styles.pair}>
          <Line label="common:type" value="CPF" />
          <Line label="common:document" value={document} />
        </View>
      </ZOVCard>
    </ZOVScrollView>
  );
}

/**
 * Declared after the components that use it, which works because they read it while rendering,
 * when the module has finished loading. `maxWidth` and `alignSelf` keep the page a centered column
 * of at most 600 on wide screens. `flexGrow` in `line` lets the two lines of `pair` share the free
 * width, and `flexWrap` puts them below each other when they don't fit.
 */
const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingVertical: 24, paddingHorizontal: PAGE_MARGIN },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  brandName: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  card: { padding: 16 },
  line: { flexGrow: 1 },
  label: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  values: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: 4 },
  value: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  expired: { fontSize: 14, lineHeight: 24, color: '$errorRed' },
  separator: { height: 1, marginVertical: 16, backgroundColor: '$aluminumV2Colors' },
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
});
