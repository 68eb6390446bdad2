/*
 * Shows two small blocks about a card: a line with its expiry, and a row with an amount and the
 * purchases left. Neither keeps state. Labels use keys under one shared prefix, while computed
 * values pass through the same `textKey` prop as finished text.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { createStyles } from '@/theme/createStyles';
import { dayjs } from '@/utils/dayjs';
import { Money } from '@/utils/Money';

// The store's credit card before it arrives: valid for a day, a few purchases, and up to a limit.

const key = (name: string) => `payment:payment-method:saved-card:${name}`;

/**
 * An undefined or empty `instant` renders nothing, so callers needn't check first. The space
 * before the date separates it from the label.
 */
export const Expiry = ({ instant }: { readonly instant: string | undefined }) =>
  instant ? (
    <ZOVTextBlock
      v4
      commonTextStyle={styles.text}
      texts={[
        { textKey: key('expire') },
        { textKey: ` ${dayjs(instant).format('DD/MM/YYYY HH:mm')}`, semiBold: true, style: styles.strong },
      ]}
    />
  ) : null;

interface Props {
  readonly limit: number | undefined;
  /** Number of purchases left. */
  readonly uses: number | undefined;
}

/**
 * Missing `uses` shows as "0". The names double as React keys, so they must differ.
 */
export const CardLimitSection = ({ limit, uses = 0 }: Props) => (
  <View style={styles.row}>
    {[
      ['value-limit', Money.reais(limit)],
      ['available-uses', String(uses)],
    ].map(([name, value]) => (
      <View key={name} style={styles.column}>
        <ZOVText v4 textKey={key(name!)} style={styles.label} />
        <ZOVText v4 semiBold textKey={value} style={styles.value} />
      </View>
    ))}
  </View>
);

const styles = createStyles({
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  strong: { color: '$graphiteV2Colors' },
  row: { flexDirection: 'row', gap: 16, marginTop: 16 },
  column: { flex: 1 },
  label: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  value: { fontSize: 16, lineHeight: 24, fontVariant: ['tabular-nums'], color: '$graphiteV2Colors' },
});
