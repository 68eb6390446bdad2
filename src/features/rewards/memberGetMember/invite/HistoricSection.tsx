/*
 * Shows the customer's voucher balance on a card that opens the voucher history when pressed. The
 * balance text is built in two parts: the translated label, filled with an empty balance, and then
 * the balance itself in semi-bold. With an empty `balance` the second part becomes `false` and
 * only the label remains. The touchable carries the spoken label with the balance, so the text
 * block inside it is not accessible on its own.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { getText } from '@/core/getText';
import { pushToMGMVoucherHistoric } from '@/core/navigation/fidelityStack';
import { createStyles } from '@/theme/createStyles';

import { accentColor } from '../accentColor';

/** Balance of the vouchers, with a link to their history. */
export const HistoricSection = ({ balance = '' }: { balance?: string }) => (
  <View>
    <ZOVText v4 semiBold accessibilityRole="header" textKey="mgm:create-share:voucher:historic" style={styles.title} />
    <ZOVTouchable
      onPress={() => pushToMGMVoucherHistoric()}
      accessibilityLabel="mgm:create-share:accessibility:balance-historic"
      accessibilityLabelParams={{ balance }}
    >
      <ZOVCard base style={styles.card}>
        <ZOVTextBlock
          v4
          accessible={false}
          texts={[
            { textKey: getText('mgm:create-share:balance', { balance: '' }) },
            !!balance && { semiBold: true, textKey: balance },
          ]}
          commonTextStyle={styles.text}
        />
        <ZOVIcon name="chevron-right" size={24} style={styles.chevron} />
      </ZOVCard>
    </ZOVTouchable>
  </View>
);

/**
 * `space-between` keeps the chevron at the far end of the row, and `minHeight` rather than a fixed
 * height lets the card grow with its text.
 */
const styles = createStyles({
  title: { marginBottom: 12, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 58,
    paddingVertical: 8,
    paddingLeft: 16,
  },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  chevron: { color: accentColor },
});
