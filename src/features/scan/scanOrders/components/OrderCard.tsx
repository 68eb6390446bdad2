/*
 * Draws one purchase of the list as a card that can be pressed: price, date, store and address.
 * The texts are put together first, because price and date are used twice, on the card and in the
 * label for screen readers. A press hands the whole purchase back to the parent, which decides
 * what to open.
 */
import { Text, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { ScanGoOrderListModel } from '@/core/models/ScanGoOrderListModel';
import { createStyles } from '@/theme/createStyles';
import { withComma } from '@/utils/Money';
import { streetLine } from '@/utils/streetLine';

interface Props {
  readonly order: ScanGoOrderListModel;
  readonly onPress: (order: ScanGoOrderListModel) => void;
}

export function OrderCard({ order, onPress }: Props) {
  const { name, address, addressNumber, state, city } = order.store;
  // A purchase without a promotional total is shown with the price 0.
  const price = { value: withComma(order.totalPricePromotion ?? 0) };
  const value = getText('scan-and-go:orders:card:value', price);
  const date = `${order.getDate()} - ${order.getTime()}`;
  // Empty parts are dropped before joining: "SP" and "Santos" give "SP/Santos", while a missing
  // state gives just "Santos", without a stray slash.
  const region = [state, city].filter(Boolean).join('/');
  // The same filter for the whole address, so a store without a street shows the region alone and
  // no leading dash.
  const place = [streetLine({ street: address, number: addressNumber }), region].filter(Boolean).join(' - ');
  // Screen readers get a single label with price, date and store, joined by full stops for a
  // pause. The texts inside are hidden from them, or the same facts would be read twice. The
  // address is on the card but not in the label.
  return (
    <ZOVTouchable
      onPress={() => onPress(order)}
      accessibilityLabel={[value, `${getText('common:date')}: ${date}`, `${getText('common:store')}: ${name}`].join(
        '. ',
      )}
    >
      <ZOVCard base style={styles.card}>
        <View style={styles.words}>
          <ZOVText v4 semiBold accessible={false} textKey={value} style={styles.value} />
          <Text aria-hidden style={styles.text}>
            <Text style={styles.label}>{getText('common:date')}</Text>: {date}
          </Text>
          <Text aria-hidden style={styles.text}>
            <Text style={styles.label}>{getText('common:store')}</Text>: {name}
            {'\n'}
            {place}
          </Text>
        </View>
        <ZOVIcon name="chevron-right" size={22} style={styles.icon} />
      </ZOVCard>
    </ZOVTouchable>
  );
}

const styles = createStyles({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  words: { flex: 1 },
  value: { marginBottom: 4, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
  text: {
    fontSize: 14,
    lineHeight: 20,
    fontFamily: '$primaryFontRegularV2Fonts',
    color: '$leadV2Colors',
    fontVariant: ['tabular-nums'],
  },
  label: { fontFamily: '$primaryFontSemiBoldV2Fonts', color: '$graphiteV2Colors' },
  icon: { color: '$primaryColorV2Colors' },
});
