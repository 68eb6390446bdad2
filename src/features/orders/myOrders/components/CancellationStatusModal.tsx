/*
 * Presents the outcome of a cancellation request in a modal. Whether it is open, and with which
 * status, comes from the orders state, while the actions come from the caller. The status picks
 * the accessible title, the actions passed to ZOVCancellationStatus and whether the confirming
 * button is drawn. Since no local state is involved, onClose has to change the store for the modal
 * to disappear.
 */
import { ScrollView, View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVOrderCancellationStatusEnum } from '@/core/enums/ZOVOrderCancellationStatusEnum';
import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { cancellationLook } from '../cancellationLooks';
import { selectMyOrders } from '../selectors';
import { ZOVCancellationStatus } from './ZOVCancellationStatus';

interface Props {
  /**
   * Called by the close icon and, after a success, by the confirming button too.
   */
  readonly onClose: () => void;
  /**
   * Withheld once the cancellation has succeeded.
   */
  readonly onHelp?: () => void;
  /**
   * Passed on only for a failed request, so no other status can send it again.
   */
  readonly onRetry?: () => void;
  readonly loading: boolean;
}

const { SUCCEEDED, FAILED } = ZOVOrderCancellationStatusEnum;

/** Shows the result of a cancellation request. */
export function CancellationStatusModal({ onClose, onHelp, onRetry, loading }: Props) {
  // With SUCCEEDED, neither help nor retry is passed and the confirming button appears. With
  // FAILED, both are passed. Any other status gets help alone. A status without a look falls back
  // to the general title.
  const { isStatusCancellationModalOpen, requestCancellationStatus: status } = useAppSelector(selectMyOrders);
  return (
    <ZOVModal
      isVisible={isStatusCancellationModalOpen}
      accessibilityLabel={getText(cancellationLook(status)?.title ?? 'order-tracking:alert-order-cancel:title')}
    >
      <View style={styles.card}>
        <View style={styles.head}>
          <ZOVTouchable accessibilityLabel="accessibility:close-button" onPress={onClose} style={styles.close}>
            <ZOVIcon name="close" size={16} style={styles.icon} />
          </ZOVTouchable>
        </View>
        {/* Scrolls large text, so that the buttons can be reached. */}
        <ScrollView style={styles.words}>
          <ZOVCancellationStatus
            status={status}
            onHelp={status === SUCCEEDED ? undefined : onHelp}
            onRetry={status === FAILED ? onRetry : undefined}
            loading={loading}
          />
          {status === SUCCEEDED && (
            <ZOVButton large text="common:ok-got-it" onPress={onClose} containerStyle={styles.button} />
          )}
        </ScrollView>
      </View>
    </ZOVModal>
  );
}

/**
 * The card is as tall as its content until space runs out; then `flexShrink` lets it shrink and
 * the words scroll. `overflow` clips the coloured head to the rounded corners. `close` gives the
 * icon of 16 a touch area of 48 by 48.
 */
const styles = createStyles({
  card: {
    width: '90%',
    maxWidth: 420,
    alignSelf: 'center',
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
  },
  words: { flexGrow: 0 },
  head: { alignItems: 'flex-end', backgroundColor: '$silverV2Colors' },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$leadV2Colors' },
  button: { margin: 16, marginTop: 0 },
});
