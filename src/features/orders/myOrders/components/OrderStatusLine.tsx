/*
 * Shows the current status of an order as a round badge beside a short text. The order's code is
 * looked up through shownStatusCode and statusOf, and the flags of the result are reduced to one
 * `look`. Both the badge and the text follow that value, so their colours can't contradict each
 * other.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { isOrderDeliveryTypeDriveThru } from '@/core/models/delivery';
import type { OrderModel } from '@/core/models/OrderModel';
import { createStyles, styleText } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';

import { shownStatusCode, statusOf } from '../orderFacts';

interface Props {
  readonly order: OrderModel;
  readonly color: StyleVariable;
}

export function OrderStatusLine({ order, color }: Props) {
  // May be undefined for a code without an entry; then just an empty ring and the caption are
  // drawn.
  const status = statusOf(shownStatusCode(order));
  // Replaces the text alone: the icon and the look still come from `status`. Without a drive-thru
  // variant, the usual text is used.
  const driveThru = isOrderDeliveryTypeDriveThru(order.deliveryType) ? status?.driveThru : undefined;
  const own = color.startsWith('$') ? styleText(color) : color;
  // `alert` wins if both flags are set: the icon is then 28 instead of 20 and the badge keeps its
  // border. With neither flag, the colour given by the caller applies.
  const look = status?.alert ? 'alert' : status?.hasOrderStopped ? 'stopped' : undefined;
  return (
    <View style={styles.row}>
      <View
        style={[
          styles.badge,
          { borderColor: own },
          look === 'alert' && styles.alert,
          look === 'stopped' && styles.stopped,
        ]}
      >
        {status && (
          <ZOVIcon
            name={status.icon}
            size={look === 'alert' ? 28 : 20}
            color={look ? styleText(look === 'alert' ? '$supportColorNegativeV2Colors' : '$tertiaryFontColor') : own}
          />
        )}
      </View>
      <View style={styles.words}>
        <ZOVText v4 medium textKey="order-status:current-status" style={styles.caption} />
        {status && (
          <ZOVText
            v4
            semiBold
            textKey={(driveThru ?? status).trackingText}
            style={[styles.text, { color: own }, look && (look === 'alert' ? styles.alertText : styles.stoppedText)]}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `stopped` and `alert` override the caller's colour only because they come after it in the style
 * arrays. A radius of 20 on a box of 40 makes the badge round.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 16 },
  badge: { width: 40, height: 40, borderRadius: 20, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  stopped: { borderWidth: 0, backgroundColor: '$supportColorNegativeV2Colors' },
  alert: { borderColor: '$supportColorOfferV2Colors', backgroundColor: '$secondaryBackgroundColor' },
  words: { flex: 1 },
  caption: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  text: { fontSize: 14, lineHeight: 20 },
  stoppedText: { color: '$supportColorNegativeV2Colors' },
  alertText: { color: '$supportColorOfferV2Colors' },
});
