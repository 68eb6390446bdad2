/*
 * Draws the tracking view of one order from top to bottom: a `TrackingWarning`, notes that depend
 * on `NALToggleService`, a seller badge, and one `StatusItem` for each step. The steps come from
 * `stepsOf(orderData)`, and each carries its own texts, icon and flags, so this component only
 * picks the variant to show and hands it down. It keeps no state of its own: what appears follows
 * from the props, the toggle and the large-text setting.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { isOrderDeliveryTypeDriveThru } from '@/core/models/delivery';
import type { OrderModel } from '@/core/models/OrderModel';
import { NALToggleService } from '@/core/toggles/NALToggleService';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStoreStyles } from '@/theme/storeColors';
import type { StyleVariable } from '@/theme/styleVariables';

import { openHelp } from '../openHelp';
import { stepsOf } from '../orderStatusSorted';
import { StatusItem } from './StatusItem';
import { TrackingWarning } from './TrackingWarning';
import { ZOVCancellationStatus } from './ZOVCancellationStatus';

interface Props {
  readonly orderData: OrderModel;
  /**
   * Handed to the steps unchanged; a step flagged as a warning or an alert may replace it with its
   * own colour.
   */
  readonly mainColor: StyleVariable;
}

/** Progress of a delivery: warnings, order number, seller and steps. */
export function OrderStatusSection({ orderData, mainColor }: Props) {
  const styles = useStyles();
  const hasLargeText = useHasLargeText();
  const { deliveryType, sellerOut, statusCancel, orderInGroup, deliveryDescription } = orderData;
  const isDriveThru = isOrderDeliveryTypeDriveThru(deliveryType);
  // The order of this array is the order on screen, and its length tells which step is the last.
  // With 4 steps, the one at index 3 gets `isLastStep`, which stops the connecting line there.
  const steps = stepsOf(orderData);
  return (
    <View style={styles.section}>
      <TrackingWarning order={orderData} />
      {NALToggleService.isActive() && (
        <>
          {!!statusCancel?.status && (
            <View style={styles.note}>
              <ZOVCancellationStatus hasBorders status={statusCancel.status} onHelp={openHelp} />
            </View>
          )}
          {!!orderInGroup && (
            <ZOVText
              v4
              textKey="order-tracking:order-in-group"
              textParams={{ order: orderInGroup }}
              style={styles.inGroup}
            />
          )}
          {!!deliveryDescription && (
            <ZOVText v4 semiBold accessibilityRole="header" textKey={deliveryDescription} style={styles.description} />
          )}
        </>
      )}
      <View style={styles.seller}>
        <ZOVTextBlock
          v4
          texts={[
            { textKey: 'order-tracking:tracking-seller-badge:text' },
            { bold: true, textKey: sellerOut?.sellerName || 'common:brand' },
          ]}
          commonTextStyle={styles.sellerText}
          // Also sets the colour of the ellipsis.
          textContainerStyle={styles.sellerText}
          textContainerProps={hasLargeText ? undefined : oneLine}
        />
      </View>
      {steps.map(({ status, isCurrent, hasPassed }, at) => {
        // A drive-thru order takes the step's `driveThru` variant if it has one, and otherwise the
        // step itself. The variant replaces the step's icon and texts as a group: a text absent
        // from it stays undefined instead of falling back to the ordinary one. `warning` and
        // `alert` are still read from the step.
        const { icon, trackingText, passedTrackingText } = (isDriveThru && status.driveThru) || status;
        return (
          <StatusItem
            // The steps never change their order.
            // oxlint-disable-next-line react/no-array-index-key
            key={at}
            icon={icon}
            title={hasPassed ? passedTrackingText : trackingText}
            isCurrent={isCurrent}
            hasPassed={hasPassed}
            isLastStep={at === steps.length - 1}
            mainColor={mainColor}
            isWarning={status.warning}
            isAlert={status.alert}
          />
        );
      })}
    </View>
  );
}

/**
 * Limits the seller badge to one line at normal text sizes. With large text the limit is dropped,
 * so that a long seller name wraps instead of being cut.
 */
const oneLine = { numberOfLines: 1 };

/**
 * The badge is as wide as its text, up to 250. One line is 20 high plus 6 of padding above and
 * below, 32 in all, so a radius of 16 makes its ends fully round.
 */
const useStyles = createStoreStyles({
  section: { padding: 16, paddingTop: 24, borderBottomWidth: 8, borderBottomColor: '$silverV2Colors' },
  note: { marginBottom: 24 },
  inGroup: { fontSize: 12, lineHeight: 16, color: '$primaryColorV2Colors' },
  description: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors', textTransform: 'capitalize' },
  seller: {
    alignSelf: 'flex-start',
    maxWidth: 250,
    marginTop: 12,
    marginBottom: 24,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '$leadV2Colors',
  },
  sellerText: { fontSize: 12, lineHeight: 20, color: '$tertiaryFontColor' },
});
