/*
 * Shows the numbers of the tracked order and a list of reasons as radio buttons, inside a floating
 * modal. Visibility, the chosen reason and the order are read from the store through
 * `selectMyOrders`, while closing, sending and the loading flag belong to the parent. Pressing a
 * reason dispatches `selectCancellationReason`; the new id comes back through the selector, marks
 * that reason and enables the send button. `onRequestCancellation` gets no arguments, so the
 * reason has to be in the store before it is called.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { spokenRadio } from '@/components/forms/spokenRadio';
import { ZOVFloatingModal } from '@/components/popups/ZOVFloatingModal';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { IS_KE } from '@/environments/brand';
import { styleText } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import { createStoreStyles } from '@/theme/storeColors';

import { selectCancellationReason } from '../actions';
import { CANCELLATION_REASONS_LIST } from '../CANCELLATION_REASONS_LIST';
import { selectMyOrders } from '../selectors';

interface Props {
  readonly onClose: () => void;
  readonly onRequestCancellation: () => void;
  /**
   * While true, the modal ignores requests to close, the reasons can't be changed and the button
   * shows its loading state.
   */
  readonly loading: boolean;
}

/**
 * Used twice: as the visible heading and, through `getText`, as the spoken label of the radio
 * group, so both say the same.
 */
const HEADING = 'order-tracking:request-cancellation-modal:select-cancellation-reason';

/**
 * A theme token picked once, when the module loads. It colours the chosen reason and also the
 * order numbers in the upper card.
 */
const choice = IS_KE ? '$secondaryColorV2Colors' : '$primaryColorV2Colors';

/** Asks for the reason and sends the cancellation request. */
export function RequestCancellationModal({ onClose, onRequestCancellation, loading }: Props) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The token has to be resolved to a real colour here, because an alpha suffix is added to it
  // below.
  const color = styleText(choice);
  // The suffix is a hexadecimal alpha: 1A is 26 of 255, about 10% opacity, so `#336699` would give
  // `#3366991A`. This works only if the token resolves to a six-digit hex colour.
  const chosen = { borderColor: color, backgroundColor: `${color}1A` };
  const { isRequestCancellationModalOpen, cancellationReasonId, trackedOrder } = useAppSelector(selectMyOrders);
  // Stays open while the request runs: the result is shown here.
  const close = () => {
    // The modal calls this to hide itself; during a request nothing happens, and the parent isn't
    // told.
    if (!loading) onClose();
  };
  return (
    <ZOVFloatingModal
      isFloatingModalVisible={isRequestCancellationModalOpen}
      hideFloatingModal={close}
      title="order-tracking:alert-order-cancel:title"
      textButton="order-tracking:request-cancellation-modal:request-cancellation"
      textButtonV4
      textButtonSemiBold
      textButtonStyle={styles.send}
      onPressButton={onRequestCancellation}
      disabled={!cancellationReasonId}
      isLoading={loading}
      fixedHeight={false}
      padding={16}
    >
      <View style={[styles.card, styles.numbers]}>
        <OrderNumber icon="order-paper" label="common:order" value={trackedOrder?.basketGroupBaseId} />
        <OrderNumber icon="delivery-truck" label="common:shipping" value={trackedOrder?.baseId} />
      </View>
      <View style={styles.card}>
        <ZOVText v4 semiBold accessibilityRole="header" textKey={HEADING} style={styles.heading} />
        <View role="radiogroup" aria-label={getText(HEADING)} style={styles.reasons}>
          {CANCELLATION_REASONS_LIST.map(({ value, label }) => {
            // Compared by strict equality, so the id in the store must have the same type as the
            // values of the list.
            const isChosen = value === cancellationReasonId;
            // The touchable carries the label and the chosen state for screen readers through
            // `spokenRadio`, so the text inside is kept out of accessibility and isn't a second
            // element to focus. `style` comes after the spread and therefore takes precedence over
            // a style in it.
            return (
              <ZOVTouchable
                key={value}
                activeOpacity={0.8}
                disabled={loading}
                onPress={() => dispatch(selectCancellationReason(value))}
                {...spokenRadio(label, isChosen)}
                style={[styles.reason, isChosen && chosen]}
              >
                <ZOVText v4 accessible={false} textKey={label} style={styles.text} />
              </ZOVTouchable>
            );
          })}
        </View>
      </View>
    </ZOVFloatingModal>
  );
}

interface OrderNumberProps {
  readonly icon: IconName;
  readonly label: string;
  /**
   * Nullish until a tracked order with this number is in the store, since the caller reads it with
   * `?.`.
   */
  readonly value: string | number | null | undefined;
}

/**
 * An icon with a caption above a number. The value goes through `textKey` like a caption does, so
 * plain numbers and text keys share one path.
 */
const OrderNumber = ({ icon, label, value }: OrderNumberProps) => {
  const styles = useStyles();
  return (
    <View style={styles.number}>
      <ZOVIcon name={icon} size={24} style={styles.icon} />
      <View style={styles.words}>
        <ZOVText v4 textKey={label} style={styles.label} />
        <ZOVText v4 semiBold textKey={value} style={styles.value} />
      </View>
    </View>
  );
};

/**
 * `reason` has its 2-wide border whether chosen or not, so choosing one changes only colours and
 * moves nothing. `numbers` wraps, which puts the second number below the first when both don't fit
 * in a row.
 */
const useStyles = createStoreStyles({
  card: {
    marginBottom: 16,
    padding: 16,
    borderRadius: '$defaultBorderRadiusV2Borders',
    borderWidth: 1,
    borderColor: '$aluminumV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  numbers: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  number: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { color: '$leadV2Colors' },
  words: { flexShrink: 1 },
  label: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  value: { fontSize: 16, lineHeight: 24, color: choice },
  heading: {
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: '$aluminumV2Colors',
    fontSize: 16,
    lineHeight: 24,
    color: '$graphiteV2Colors',
  },
  reasons: { gap: 8, marginTop: 12 },
  reason: {
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
    borderWidth: 2,
    borderColor: '$silverV2Colors',
  },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  send: { fontSize: 16 },
});
