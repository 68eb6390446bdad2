/*
 * Header of a seller's card: the name with a chevron to expand the card, a link back to the shop
 * and the summary of the delivery. It holds no state of its own; the parent passes in what to show
 * and the callbacks to run.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

import { useStoreColor } from '../useStoreColor';
import { AddMoreProducts } from './AddMoreProducts';
import { SellerDeliverySummaryCard } from './SellerDeliverySummaryCard';
import { sellerStyles as common } from './sellerStyles';

interface Props {
  readonly sellerName: string;
  readonly basketId: string | number;
  /**
   * The parent owns this state. The header only shows it and asks for a change through
   * `toggleExpand`.
   */
  readonly cardIsExpanded: boolean;
  readonly isReadOnly: boolean;
  readonly toggleExpand: () => void;
  readonly closeCart: () => void;
  /**
   * Handed on to the summary, which shows the alert only while the slot is missing.
   */
  readonly isShowingDeliveryScheduleInfoMissingAlert: boolean;
  readonly wrapperStyle?: StyleProp<ViewStyle>;
}

/** Name of the seller, and the delivery estimate. */
export function SellerHeaderCard({
  sellerName,
  basketId,
  cardIsExpanded,
  isReadOnly,
  toggleExpand,
  closeCart,
  isShowingDeliveryScheduleInfoMissingAlert,
  wrapperStyle,
}: Props) {
  const color = useStoreColor();
  // Read-only mode removes the chevron and the link to the shop here, and the slot button in the
  // summary.
  return (
    <View style={wrapperStyle}>
      <ZOVText v4 textKey="cart:seller-card:sold-and-delivered-by" style={common.small} />
      <View style={common.row}>
        <ZOVText v4 semiBold textKey={sellerName} style={styles.name} />
        {!isReadOnly && (
          <ZOVTouchable
            onPress={toggleExpand}
            accessibilityLabel={sellerName}
            accessibilityState={{ expanded: cardIsExpanded }}
            style={styles.chevron}
          >
            <ZOVIcon name={cardIsExpanded ? 'chevron-up' : 'chevron-down'} size={30} style={{ color }} />
          </ZOVTouchable>
        )}
      </View>
      {!isReadOnly && <AddMoreProducts closeCart={closeCart} />}
      <SellerDeliverySummaryCard
        basketId={basketId}
        isReadOnly={isReadOnly}
        cardIsExpanded={cardIsExpanded}
        isShowingAlert={isShowingDeliveryScheduleInfoMissingAlert}
      />
    </View>
  );
}

/**
 * The chevron's touch area is 44 by 44, but margins of -10 above and below leave 24 in the layout,
 * the line height of the name, so it doesn't stretch the row.
 */
const styles = createStyles({
  name: { flexShrink: 1, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  chevron: {
    width: 44,
    height: 44,
    marginVertical: -10,
    marginRight: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
