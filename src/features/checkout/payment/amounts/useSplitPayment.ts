import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { goBack } from '@/core/navigation/navigate';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';

import {
  navigateToCreditCardFormScreen,
  navigateToOrderSummaryScreen,
  navigateToPaymentSummaryScreen,
  refuseTypedAmount,
  sendTypedAmount,
  unselectPayment,
} from '../actions';
import type { PaymentMethodCardProps } from '../methods/PaymentMethodCardProps';
import type { CardType } from '../methods/PaymentOption';
import { usePaymentMethods } from '../methods/usePaymentMethods';
import { selectIsPaymentBusy, selectPaymentMethod } from '../selectors';
import { selectIsSplitFetching, useIsSplitFetching } from './installmentHooks';

const { CREDIT_CARD, FOOD_CARD, NUR_VOUCHER, SAFE_CARD } = ZOVPaymentMethodTypeEnum;
const isCardType = (type: string): type is CardType => type === CREDIT_CARD || type === FOOD_CARD;

/** The credit cards or the food cards of a purchase. */
export interface CardSection {
  readonly type: CardType;
  /** Whether this screen asks for the card; false if it was selected before. */
  readonly isOpen: boolean;
  readonly entries: readonly PaymentMethodCardProps[];
}

/**
 * Leads through the cards of a purchase, one screen for each. On the last screen the customer divides the amount and
 * selects the installments.
 */
export function useSplitPayment() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { types, selected } = useAppSelector(selectPaymentMethod);
  const isSplitFetching = useIsSplitFetching();
  const isBusy = useAppSelector(selectIsPaymentBusy) || isSplitFetching;
  const methods = usePaymentMethods({ isSplitPayment: true });
  const { resetSelectedPaymentMethodIdentifier: clearChoice } = methods;
  const isWaiting = useRef(false);

  /** The cards as they were when the screen opened. */
  const [slots] = useState(() =>
    types.filter(isCardType).map((type) => ({
      type,
      identifier: Object.keys(selected).find((key) => selected[key]?.cardType === type),
    })),
  );
  const openType = slots.find(({ identifier }) => !identifier)?.type;
  const isLast = !openType;

  // Back from a later screen, the customer selects this card again.
  useFocusEffect(
    useCallback(() => {
      const chosen = Object.values(selectPaymentMethod(store.getState()).selected);
      if (openType && chosen.some(({ cardType }) => cardType === openType)) {
        dispatch(unselectPayment({ cardType: openType }));
      }
      clearChoice();
    }, [store, dispatch, openType, clearChoice]),
  );
  const leave = useCallback(() => {
    if (openType) dispatch(unselectPayment({ cardType: openType }));
    goBack();
  }, [dispatch, openType]);

  function proceed() {
    if (isLast) {
      dispatch(navigateToOrderSummaryScreen());
      return;
    }
    methods.submitSelectedPaymentMethod({
      submitHandlerPerPaymentMethodType: {
        [SAFE_CARD]: () => dispatch(navigateToPaymentSummaryScreen()),
        [NUR_VOUCHER]: () => dispatch(navigateToPaymentSummaryScreen()),
        [CREDIT_CARD]: () => dispatch(navigateToCreditCardFormScreen(CREDIT_CARD)),
        [FOOD_CARD]: () => dispatch(navigateToCreditCardFormScreen(FOOD_CARD)),
      },
    });
  }
  const proceedIfWaiting = useEffectEvent(() => {
    if (!isWaiting.current) return;
    isWaiting.current = false;
    proceed();
  });
  useEffect(() => {
    if (!isBusy) proceedIfWaiting();
  }, [isBusy]);

  const entriesOf = ({ type, identifier }: (typeof slots)[number]): PaymentMethodCardProps[] => {
    if (identifier) {
      const chosen = methods.paymentMethodCardPropsPerSelectedPaymentMethod[identifier];
      return chosen ? [chosen] : [];
    }
    const add =
      type === CREDIT_CARD
        ? methods.getAddCreditCardPaymentMethodCardComponentProps()
        : methods.getAddFoodCardPaymentMethodCardComponentProps();
    return [
      ...methods.getCardsFromSafePaymentMethodCardComponentsProps({ filteredCardTypes: [type] }),
      ...(add ? [add] : []),
    ];
  };
  return {
    /** Food card first. */
    sections: slots
      .toSorted((one, other) => Number(other.type === FOOD_CARD) - Number(one.type === FOOD_CARD))
      .map((slot): CardSection => ({ type: slot.type, isOpen: !slot.identifier, entries: entriesOf(slot) })),
    isLast,
    isBusy,
    isChosen: isLast || methods.hasPaymentMethodSelected,
    leave,
    /**
     * Opens the next screen. Returns false if the selected card's security code or the entered amount is missing or
     * invalid.
     */
    submit() {
      if (!methods.validateSelectedPaymentMethod()) return false;
      if (store.getState().payment.typedAmount?.error) {
        dispatch(refuseTypedAmount());
        return false;
      }
      // An amount entered last changes the others: the next screen waits for them.
      dispatch(sendTypedAmount());
      const state = store.getState();
      if (selectIsPaymentBusy(state) || selectIsSplitFetching(state)) isWaiting.current = true;
      else proceed();
      return true;
    },
  };
}
