/*
 * Shows two alerts over the card form, both driven by the state. One explains why the entered card
 * can't be used and hands control back through `onRefusalRead`; the other asks whether to save the
 * card, and its answer is logged and dispatched. The component holds no state of its own, so an
 * alert closes only when the state behind it changes.
 */
import { BaseAnalytics } from '@/analytics/events/BaseAnalytics';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVAnalyticsInteractionEnum } from '@/core/enums/ZOVAnalyticsInteractionEnum';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { selectCard } from '@/features/checkout/myCards/selectors';

import { statePaymentCardSaveDesire } from '../actions';
import { selectIsAskingToSaveCard } from '../selectors';

const ERRORS = 'credit-card-form-screen:error-informative-alert';
const SAVE = 'credit-card-form-screen:save-card-for-future-payments-alert';
const { ACTION, CATEGORY, LABEL } = ZOVAnalyticsInteractionEnum;

/**
 * Flags of the card in the state, each with its text. The order sets the priority: if several
 * flags are set, `find` picks the first, so only one reason is shown.
 */
const refusals = [
  ['isBlackListed', `${ERRORS}:card-not-supported`],
  ['hasRestrictedPaymentProperties', `${ERRORS}:invalid-card-for-selected-payment-method`],
  ['isAnInvalidPaymentOption', `${ERRORS}:invalid-card-payment-option`],
  ['isAnIncompatiblePaymentOption', `${ERRORS}:incompatible-card-payment-option`],
] as const;

interface Props {
  /** A resolved colour. */
  readonly color: string;
  /** Called when the customer closes the alert about a card that can't be used. */
  readonly onRefusalRead: () => void;
}

/** The alert about a card that can't be used, and the dialog that offers to save a card. */
export function CardFormAlerts({ color, onRefusalRead }: Props) {
  const dispatch = useAppDispatch();
  const card = useAppSelector(selectCard);
  const isAskingToSave = useAppSelector(selectIsAskingToSaveCard);
  const name = useAppSelector(selectUser)?.firstName;
  const refusal = refusals.find(([flag]) => card[flag]);

  // Declining is dispatched too, not just accepting: STATE_PAYMENT_CARD_SAVE_DESIRE is what clears
  // `isSolicitingPaymentCardSaveDesire` and `isPaymentFlowFetching`, so without an answer the
  // payment flow would stay busy.
  const answer = (isWanted: boolean) => {
    BaseAnalytics.interaction({
      category: CATEGORY.SAVE_CARD,
      label: isWanted ? LABEL.ACCEPT : LABEL.DECLINE,
      action: ACTION.CLICK_ITEM,
    });
    dispatch(statePaymentCardSaveDesire(isWanted));
  };

  return (
    <>
      <ZOVAlert
        v4
        isVisible={!!refusal}
        title={getText(`${ERRORS}:title`, { name })}
        text={refusal?.[1]}
        onConfirmText={`${ERRORS}:confirm`}
        onConfirm={onRefusalRead}
        color={color}
      />
      <ZOVAlert
        v4
        isVisible={isAskingToSave}
        title={`${SAVE}:title`}
        text={`${SAVE}:text`}
        onConfirm={() => answer(true)}
        onCancel={() => answer(false)}
        color={color}
      />
    </>
  );
}
