/*
 * Draws one delivery of a purchase, from its name and seller down to its buttons. The status code
 * and the wording of the estimate come from orderFacts; estimateOf chooses which fields the
 * estimate is built from. Presses hand the baseId to the parent's callbacks, and nothing is
 * dispatched here. Since the component is memoised with a shallow comparison, it skips a redraw
 * only if the parent passes the same order object and the same callbacks.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import type { OrderModel } from '@/core/models/OrderModel';
import { IS_KE } from '@/environments/brand';
import { createStoreStyles } from '@/theme/storeColors';
import type { StyleVariable } from '@/theme/styleVariables';
import { Money } from '@/utils/Money';

import { deliveryEstimate, shownStatusCode } from '../orderFacts';
import { OrderStatusLine } from './OrderStatusLine';
import { ZOVCancellationStatusInfo } from './ZOVCancellationStatusInfo';

export interface OrderShipmentProps {
  readonly order: OrderModel;
  /**
   * Keep this function stable between renders; a new one each time would defeat the memo.
   */
  readonly onPress: (baseId: OrderModel['baseId']) => void;
  /**
   * sellerId is missing when the order has no sellerInfo, so the receiver must accept null and
   * undefined.
   */
  readonly onPressRedoPurchase: (baseId: OrderModel['baseId'], sellerId: string | number | null | undefined) => void;
  readonly statusColor: StyleVariable;
  readonly buttonBackgroundColor: StyleVariable;
  readonly hideRedoPurchaseButton?: boolean;
}

/**
 * Chooses the source of the estimate, and the order of the checks matters: if both flags are set,
 * fromSeller wins and the seller's own number of days counts. Only an order with neither flag uses
 * the chosen day with its hours.
 */
function estimateOf({ fromSeller, fromCdNal, sellerInfo, ...order }: OrderModel) {
  const { deliveryEstimateBusinessDays, dayChosen, initialHour, finalHour } = order;
  if (fromSeller) return deliveryEstimate({ businessDays: sellerInfo?.sellerDeliveryEstimateDays });
  if (fromCdNal) return deliveryEstimate({ businessDays: deliveryEstimateBusinessDays });
  return deliveryEstimate({ day: dayChosen, ini: initialHour, end: finalHour });
}

/** Name of the delivery, and order number. */
function Heading({ order: { deliveryDescription, baseId } }: Pick<OrderShipmentProps, 'order'>) {
  // The styles come from a hook, so each component that needs them calls it itself.
  const styles = useStyles();
  // 'A - B' gives part 'A' and name 'B', drawn on two lines with the order number after the name.
  // A null or empty description leaves `part` falsy, and a single line with the delivery number is
  // drawn instead. The separator includes its spaces, so 'A-B' isn't split.
  const [part, name] = deliveryDescription?.split(' - ') ?? [];
  // Shared by both forms of the heading, so the number is bold in either.
  const number = { bold: true, textKey: baseId };
  return (
    <>
      {!!part && <ZOVText v4 semiBold textKey={part} style={styles.part} />}
      <ZOVTextBlock
        v4
        texts={
          part
            ? [{ textKey: name }, { textKey: 'orders-list:order-card:order-number' }, number]
            : [{ textKey: 'orders-list:order-card:delivery-number' }, number]
        }
        commonTextStyle={styles.name}
      />
    </>
  );
}

/** A delivery within the card of its purchase. Memoised: an order that opens changes a single one of the list. */
export const OrderShipment = memo(function OrderShipment({
  order,
  onPress,
  onPressRedoPurchase,
  statusColor,
  buttonBackgroundColor,
  hideRedoPurchaseButton = false,
}: OrderShipmentProps) {
  const styles = useStyles();
  // An empty sellerName is replaced by 'common:brand' just like a missing one, because `||` is
  // used below.
  const { baseId, sellerInfo, soldPrice, statusCancel } = order;
  // Changes only the wording of the main button; pressing it calls the same onPress with the
  // baseId, so the receiver has to tell the cases apart.
  const mustReschedule = shownStatusCode(order) === 'NRSC';
  // May be empty. An empty View then fills the first column, so the row keeps its two children and
  // the amount stays on the right.
  const estimate = estimateOf(order);
  return (
    <View style={styles.shipment}>
      <Heading order={order} />
      <ZOVTextBlock
        v4
        texts={[
          { textKey: 'orders-list:order-card:seller-name' },
          { bold: true, textKey: sellerInfo?.sellerName || 'common:brand' },
        ]}
        commonTextStyle={styles.seller}
      />
      <OrderStatusLine order={order} color={statusColor} />
      <View style={styles.columns}>
        {estimate ? (
          <ZOVTextBlock
            v4
            texts={[
              { textKey: 'orders-list:order-card:delivery-date' },
              { bold: true, textKey: estimate, style: styles.value },
            ]}
            commonTextStyle={styles.caption}
            textContainerStyle={styles.estimate}
          />
        ) : (
          <View />
        )}
        <ZOVTextBlock
          v4
          texts={[
            { textKey: 'orders-list:order-card:delivery-total-value' },
            { bold: true, textKey: Money.reais(soldPrice), style: styles.value },
          ]}
          commonTextStyle={styles.caption}
          textContainerStyle={styles.amount}
        />
      </View>
      {statusCancel && <ZOVCancellationStatusInfo status={statusCancel.status} date={statusCancel.createDate} />}
      <ZOVButton
        color={buttonBackgroundColor}
        text={mustReschedule ? 'order-details:reschedule-delivery' : 'common:show-details-button'}
        onPress={() => onPress(baseId)}
        containerStyle={styles.button}
        testID={`orders:details:${baseId}`}
      />
      {!hideRedoPurchaseButton && (
        <ZOVButton
          secondary
          color={buttonBackgroundColor}
          text="orders-list:button:redo-purchase"
          onPress={() => onPressRedoPurchase(baseId, sellerInfo?.sellerId)}
          containerStyle={styles.secondButton}
          testID={`orders:redo:${baseId}`}
        />
      )}
    </View>
  );
});

/**
 * `marginLeft: 'auto'` keeps the amount at the right even after it wraps to a row of its own,
 * where `space-between` would put it at the left. Tabular figures give all digits the same width,
 * so amounts line up from one delivery to the next. The colour of `part` is chosen once, when the
 * module loads.
 */
const useStyles = createStoreStyles({
  shipment: { padding: 16, borderTopWidth: 1, borderTopColor: '$aluminumV2Colors' },
  part: {
    fontSize: 12,
    lineHeight: 16,
    color: IS_KE ? '$secondaryColorV2Colors' : '$primaryColorV2Colors',
  },
  name: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  seller: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  // On narrow screens the amount wraps below the estimate.
  columns: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16, rowGap: 8 },
  estimate: { flexShrink: 1 },
  amount: { flexShrink: 0, maxWidth: '100%', marginLeft: 'auto', textAlign: 'right' },
  caption: { fontSize: 12, lineHeight: 20, color: '$leadV2Colors' },
  value: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
  button: { minHeight: 44, margin: 0, marginTop: 16 },
  secondButton: { minHeight: 44, margin: 0, marginTop: 8 },
});
