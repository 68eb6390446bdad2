/*
 * Puts a purchase number above its deliveries and draws one `OrderShipment` for each entry of
 * `groupedBaskets`. Each shipment is keyed by `baseId`, or by `id` when that is nullish.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

import type { OrderGroup } from '../groupOrdersByBasketGroup';
import { OrderShipment, type OrderShipmentProps } from './OrderShipment';

/**
 * Everything except `group` is passed on to each shipment unchanged, so a callback given to the
 * card is shared by all its deliveries.
 */
interface Props extends Omit<OrderShipmentProps, 'order' | 'isFirst'> {
  /**
   * Its `basketGroupId` may be nullish; the title is then formatted with an empty id.
   */
  readonly group: OrderGroup;
}

/** A purchase with all its deliveries. */
export const ZOVOrderCard = ({ group: { basketGroupId, groupedBaskets }, ...shipment }: Props) => (
  <View style={styles.card}>
    <ZOVText
      v4
      semiBold
      accessibilityRole="header"
      textKey="orders-list:order-card:title"
      textParams={{ id: basketGroupId ?? '' }}
      style={styles.title}
    />
    {groupedBaskets.map((order) => (
      <OrderShipment key={order.baseId ?? order.id} order={order} {...shipment} />
    ))}
  </View>
);

const styles = createStyles({
  card: {
    marginBottom: 16,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.08)',
  },
  title: { padding: 16, fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
});
