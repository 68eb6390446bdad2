import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { requireValue } from '@/core/http/requireValue';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchCardsFromSafe, setCardInfo } from '@/features/checkout/myCards/actions';
import { selectSavedCards } from '@/features/checkout/myCards/selectors';
import { fetchJourney } from '@/features/creditCard/offer/actions';
import { selectHasFirstPurchaseOffer } from '@/features/creditCard/offer/selectors';

import {
  addPaymentTypes,
  fetchPaymentMethodOptions,
  navigateToCreditCardFormScreen,
  navigateToOrderSummaryScreen,
  navigateToPaymentSummaryScreenIfHasCardFromSafe,
  resetInstallment,
  resetPaymentMethodOptions,
  resetPayments,
  resetPaymentTypes,
} from '../actions';
import { selectIsPaymentBusy, selectPaymentOptions } from '../selectors';
import type { PaymentMethodCardProps } from './PaymentMethodCardProps';
import type { CardType } from './PaymentOption';
import { type NamedMethod, usePaymentMethods } from './usePaymentMethods';

const { CREDIT_CARD, FOOD_CARD, FOOD_CARD_PLUS_CREDIT_CARD, NUR_VOUCHER, PIX, SAFE_CARD, VALE_COMPRAS } =
  ZOVPaymentMethodTypeEnum;
const LONGEST_WAIT_MS = 4000;

/** Loads the payment options and the saved cards. Returns a function that loads them again. */
function useOffer() {
  const dispatch = useAppDispatch();
  const hasFirstPurchaseOffer = useAppSelector(selectHasFirstPurchaseOffer);
  const loadCards = useCallback(() => void dispatch(fetchCardsFromSafe()), [dispatch]);
  const load = useCallback(() => {
    dispatch(fetchPaymentMethodOptions());
    dispatch(fetchJourney());
  }, [dispatch]);
  // In a layout effect, or the screen would show "nothing offered" first.
  useLayoutEffect(load, [load]);
  // Reloads the saved cards once the offer is known: it brings a card that pays until the real one arrives.
  useLayoutEffect(loadCards, [loadCards, hasFirstPurchaseOffer]);
  return () => {
    load();
    loadCards();
  };
}

/** Starts each visit without a selection, and leaves none behind. */
function useFreshSelection(clearChoice: () => void) {
  const dispatch = useAppDispatch();
  const clear = useRef(clearChoice);
  useFocusEffect(
    useCallback(() => {
      clear.current();
      dispatch(resetPaymentTypes());
      dispatch(resetPayments());
    }, [dispatch]),
  );
  useEffect(
    () => () => {
      dispatch(resetPaymentMethodOptions());
      dispatch(resetPayments());
      dispatch(resetInstallment());
    },
    [dispatch],
  );
}

/**
 * Whether the list can be shown: once the saved cards are loaded, or take too long. They stand first, so adding them
 * later would move what the customer is about to press.
 */
function useIsComplete(hasOptions: boolean) {
  const { isLoading } = useAppSelector(selectSavedCards);
  const [isComplete, setComplete] = useState(false);
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  const isNowComplete = hasOptions && (isComplete || isLate || !isLoading);
  if (isNowComplete !== isComplete) setComplete(isNowComplete);
  return isNowComplete;
}

/**
 * Returns a handler for presses on the busy button: it submits the choice once that is ready, unless the customer has
 * changed it or left.
 */
function useSubmitWhenReady(isBusy: boolean, choice: string | undefined, submit: () => void) {
  const navigation = useNavigation();
  const submitted = useRef<string>(undefined);
  const goOn = useEffectEvent(() => {
    const isWanted = !!choice && submitted.current === choice && navigation.isFocused();
    submitted.current = undefined;
    if (isWanted) submit();
  });
  useEffect(() => {
    if (!isBusy) goOn();
  }, [isBusy]);
  return () => {
    submitted.current = choice;
  };
}

/** The payment's first step: what is offered, what the customer selects, and where it leads. */
export function usePaymentMethodSelection() {
  const dispatch = useAppDispatch();
  const options = useAppSelector(selectPaymentOptions);
  const isFetching = useAppSelector(selectIsPaymentBusy);
  const isProcessingOffer = useAppSelector(({ payment }) => payment.isProcessingOffer);
  const isFetchingInstallmentOptions = useAppSelector(({ payment }) => payment.isFetchingInstallmentOptions);
  const methods = usePaymentMethods({ isSplitPayment: false });
  const choice = methods.selectedPaymentMethodIdentifier;
  const reload = useOffer();
  useFreshSelection(methods.resetSelectedPaymentMethodIdentifier);

  const savedCards = methods.getCardsFromSafePaymentMethodCardComponentsProps();
  const rows: Readonly<Record<NamedMethod, PaymentMethodCardProps | undefined>> = {
    [PIX]: methods.getAddPixPaymentMethodComponentProps(),
    [CREDIT_CARD]: methods.getAddCreditCardPaymentMethodCardComponentProps(),
    [FOOD_CARD]: methods.getAddFoodCardPaymentMethodCardComponentProps(),
    [FOOD_CARD_PLUS_CREDIT_CARD]: methods.getAddFoodCardPlusCreditCardPaymentMethodCardComponentProps(),
  };
  const others = Object.values(rows).filter((row) => row !== undefined);
  const isEmpty = savedCards.length + others.length === 0;
  const isComplete = useIsComplete(!isEmpty);
  const { hasFailed: haveCardsFailed } = useAppSelector(selectSavedCards);

  const openForm = (cardType: CardType) => {
    dispatch(resetPayments({ paymentType: cardType }));
    dispatch(addPaymentTypes([cardType]));
    dispatch(navigateToCreditCardFormScreen(cardType));
  };
  const openSummary = (type: typeof NUR_VOUCHER | typeof PIX) => {
    dispatch(addPaymentTypes([type]));
    dispatch(navigateToOrderSummaryScreen());
  };
  const submit = () =>
    methods.submitSelectedPaymentMethod({
      submitHandlerPerPaymentMethodType: {
        [SAFE_CARD]() {
          const { card, cardType = CREDIT_CARD } = requireValue(methods.selectedSafeCard, 'saved card');
          dispatch(addPaymentTypes([cardType]));
          dispatch(setCardInfo(card));
          dispatch(navigateToCreditCardFormScreen(cardType));
        },
        [CREDIT_CARD]: () => openForm(CREDIT_CARD),
        [FOOD_CARD]: () => openForm(FOOD_CARD),
        [FOOD_CARD_PLUS_CREDIT_CARD]() {
          dispatch(resetPayments());
          dispatch(addPaymentTypes([FOOD_CARD, CREDIT_CARD]));
          dispatch(navigateToPaymentSummaryScreenIfHasCardFromSafe());
        },
        [NUR_VOUCHER]: () => openSummary(NUR_VOUCHER),
        [PIX]: () => openSummary(PIX),
      } satisfies Record<NamedMethod | typeof NUR_VOUCHER | typeof SAFE_CARD, () => void>,
    });

  const isBusy = isFetching || isProcessingOffer || isFetchingInstallmentOptions;
  const submitWhenReady = useSubmitWhenReady(isBusy, choice, submit);

  return {
    savedCards,
    others,
    isComplete,
    hasFailed: isEmpty && !isFetching,
    /** The saved cards are missing from the list. */
    haveCardsFailed,
    reload,
    hasChoice: methods.hasPaymentMethodSelected,
    /** Saved card whose discount is being calculated, which changes the amounts below. */
    cardInProgress: isProcessingOffer && methods.isSelectedPaymentMethodCardFromSafe ? choice : undefined,
    /** Whether the selected method rules out the customer's voucher. */
    hasVoucherToLose: !!options[VALE_COMPRAS] && (choice === PIX || choice === FOOD_CARD_PLUS_CREDIT_CARD),
    isBusy,
    submit,
    /** For a press on the busy button. */
    submitWhenReady,
  };
}
