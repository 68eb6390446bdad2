/*
 * Turns options, settings and saved cards into props for the payment cards, and tracks which one
 * the customer has chosen. The choice is local state. Pressing a saved card or Pix also puts the
 * payment into the store at once, while new cards and the food-and-credit pair leave the next step
 * to the handlers given on submit. Security codes go both to the hook that lists the saved cards
 * and to the store.
 */
import { useCallback, useState } from 'react';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { getStoreColor } from '@/core/shop/storeTheme';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { Drawing } from '@/platform/vector/drawing';
import { styleText } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { selectPayment, unselectPayment, updatePayment } from '../actions';
import { selectPaymentOptions, selectPaymentSettings, selectSelectedPayments } from '../selectors';
import type { PaymentMethodCardProps } from './PaymentMethodCardProps';
import type { CardType } from './PaymentOption';
import type { SelectedPayment, SelectedPayments } from './SelectedPayment';
import { useCardsFromSafePaymentMethods } from './useCardsFromSafePaymentMethods';

const { CREDIT_CARD, FOOD_CARD, FOOD_CARD_PLUS_CREDIT_CARD, NUR_VOUCHER, PIX, SAFE_CARD, VALE_COMPRAS } =
  ZOVPaymentMethodTypeEnum;

/** The methods that customers select by name. */
export type NamedMethod = Exclude<
  ZOVPaymentMethodTypeEnum,
  typeof NUR_VOUCHER | typeof SAFE_CARD | typeof VALE_COMPRAS
>;

const none: SelectedPayments = {};

/**
 * Returns a component because the colour comes from a hook. It is called at module level, so each
 * logo keeps its identity; one created during a render would be remounted every time.
 */
const iconLogo = (name: IconName) =>
  function MethodIcon() {
    const color = styleText(getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined));
    return <ZOVIcon name={name} size={36} color={color} />;
  };
const logos: Readonly<Record<NamedMethod, Drawing>> = {
  [CREDIT_CARD]: iconLogo('credit-card-payment-method'),
  [FOOD_CARD]: iconLogo('food-card-payment-method'),
  [FOOD_CARD_PLUS_CREDIT_CARD]: iconLogo('two-credit-cards-payment-method'),
  [PIX]: iconLogo('pix'),
};
/**
 * Choices with a submit handler of their own; any other choice is a saved card's token.
 * NUR_VOUCHER is added by hand because it has no logo here: it arrives as the token of a saved
 * card.
 */
const ownKeys: readonly string[] = [...Object.keys(logos), NUR_VOUCHER];

/**
 * The identifier is passed separately because saved cards are identified here by card type, not by
 * token.
 */
const cardOf = (identifier: string, { information, attributes, data }: SelectedPayment) => ({
  identifier,
  code: data?.paymentOptionCode,
  tokenId: data?.tokenId,
  LogoComponent: information?.Logo,
  number: attributes?.number,
  securityCode: attributes?.cvc,
  expirationDate: data?.expirationDate,
  limit: data?.limit,
  transactionLimit: data?.transactionLimit,
});

/**
 * Returns the props of the payment methods' cards and manages the selection. In a split payment the customer selects a
 * food card and a credit card.
 */
export function usePaymentMethods({ isSplitPayment }: { readonly isSplitPayment: boolean }) {
  const dispatch = useAppDispatch();
  const options = useAppSelector(selectPaymentOptions);
  const settings = useAppSelector(selectPaymentSettings);
  const selected = useAppSelector(selectSelectedPayments);
  // Selection when the screen opened. The first step starts without one, whatever an earlier visit left.
  const [before] = useState(isSplitPayment ? selected : none);
  // A saved card's token or a method's name. The store's keys are card types instead, so two saved
  // credit cards share one entry there, and this value tells which of them has the focus.
  const [choice, setChoice] = useState<string>();
  // Gets the selection from before, not the current one. Otherwise a card pressed here would count
  // as already chosen, and cards that can't be combined with it would vanish from the list.
  const { cardsFromSafePaymentMethods, handleChangeCardFromSafeSecurityCode, validateCardSecurityCode } =
    useCardsFromSafePaymentMethods({ selectedPaymentMethods: before, isSplitPayment });
  // Keeps its identity between renders, so a caller may hold on to the first one it got.
  const clearChoice = useCallback(() => setChoice(undefined), []);
  // Undefined for a named method, and also when the chosen card is no longer in the list.
  const safeCard = choice ? cardsFromSafePaymentMethods.get(choice) : undefined;

  const method = (identifier: NamedMethod, name: string, onPressCard: () => void): PaymentMethodCardProps => ({
    card: { identifier, name, LogoComponent: logos[identifier] },
    isFocused: choice === identifier,
    onPressCard,
  });

  /** In a split payment, unselects a saved card of this type. Otherwise the screen resets the selection itself. */
  const chooseNewCard = (cardType: CardType) => {
    if (isSplitPayment) dispatch(unselectPayment({ cardType }));
    // The card type is also the name of the method for a new card, so this focuses that row.
    setChoice(cardType);
  };

  return {
    selectedPaymentMethodIdentifier: choice,
    hasPaymentMethodSelected: !!choice,
    isSelectedPaymentMethodCardFromSafe: !!safeCard,
    selectedSafeCard: safeCard,
    resetSelectedPaymentMethodIdentifier: clearChoice,
    // Only a saved card needs the code check, and NUR_VOUCHER is exempt from it. The check also
    // marks an incomplete code as a side effect.
    validateSelectedPaymentMethod: () =>
      !safeCard || !choice || choice === NUR_VOUCHER || validateCardSecurityCode(choice),

    submitSelectedPaymentMethod({
      submitHandlerPerPaymentMethodType: handlers,
    }: {
      readonly submitHandlerPerPaymentMethodType: Readonly<Record<string, (() => void) | undefined>>;
    }) {
      // PIX runs its own handler, whereas a token that isn't in `ownKeys` runs the one for
      // SAFE_CARD. Without a choice or a matching handler nothing happens.
      if (choice) handlers[ownKeys.includes(choice) ? choice : SAFE_CARD]?.();
    },

    /** Cards of the payments that were selected before this screen opened. */
    paymentMethodCardPropsPerSelectedPaymentMethod: Object.fromEntries(
      Object.entries(before)
        .filter(([identifier]) => identifier !== VALE_COMPRAS)
        .map(([identifier, payment]): [string, PaymentMethodCardProps] => [
          identifier,
          {
            isFocused: true,
            requiresInstallmentOptionSelection: payment.cardType === CREDIT_CARD,
            card: cardOf(identifier, payment),
          },
        ]),
    ),

    getCardsFromSafePaymentMethodCardComponentsProps({
      filteredCardTypes = [CREDIT_CARD, FOOD_CARD],
    }: { readonly filteredCardTypes?: readonly CardType[] } = {}): PaymentMethodCardProps[] {
      return Array.from(cardsFromSafePaymentMethods).flatMap(([tokenId, payment]) => {
        const { type, cardType, information, attributes, data, option, cvcIsInvalid } = payment;
        // The empty list makes `flatMap` drop the card. This also leaves out cards whose option
        // has no card type.
        if (!cardType || !filteredCardTypes.includes(cardType)) return [];
        const entry: PaymentMethodCardProps = {
          isFocused: choice === tokenId,
          requiresSecurityCodeFulfillment: true,
          requiresInstallmentOptionSelection: cardType === CREDIT_CARD,
          card: {
            ...cardOf(cardType, payment),
            expired: attributes?.expired,
            expiry: attributes?.expiry,
            securityCodeLength: option.securityCodeSize,
            securityCodeInvalid: cvcIsInvalid,
          },
          onChangeSecurityCode(code) {
            handleChangeCardFromSafeSecurityCode({ identifier: tokenId, securityCode: code });
            // Sends the code alone: the saga merges it into the payment stored under this card
            // type and keeps the rest.
            dispatch(updatePayment({ identifier: cardType, paymentMethod: { attributes: { cvc: code } } }));
          },
          onPressCard() {
            setChoice(tokenId);
            // `attributes` brings along a code typed before the press. The null leaves the payment
            // without an installment option.
            const paymentMethod = {
              type,
              cardType,
              information,
              attributes,
              data: { ...data, installmentOptionId: null },
            };
            // Stored by card type, so pressing another credit card replaces the first rather than
            // adding to it.
            dispatch(selectPayment({ identifier: cardType, paymentMethod }));
          },
        };
        return [entry];
      });
    },

    getAddCreditCardPaymentMethodCardComponentProps: () =>
      settings.canUseCreditCard
        ? method(CREDIT_CARD, 'payment:payment-method:credit-card', () => chooseNewCard(CREDIT_CARD))
        : undefined,
    // Outside a split payment the food card would have to pay alone, which needs a setting of its
    // own.
    getAddFoodCardPaymentMethodCardComponentProps: () =>
      settings.canUseFoodCard && (isSplitPayment || settings.canUseFoodCardOnly)
        ? method(FOOD_CARD, 'payment:payment-method:food-card', () => chooseNewCard(FOOD_CARD))
        : undefined,
    // Needs both card types as well as double payment. The press changes just the local choice,
    // since the two cards aren't known yet.
    getAddFoodCardPlusCreditCardPaymentMethodCardComponentProps: () =>
      settings.canUseDoublePayment && settings.canUseCreditCard && settings.canUseFoodCard
        ? method(FOOD_CARD_PLUS_CREDIT_CARD, 'payment:payment-method:food-card-plus-credit-card', () =>
            setChoice(FOOD_CARD_PLUS_CREDIT_CARD),
          )
        : undefined,
    // Depends on its option alone, not on a setting. Pix needs no further input, so the press can
    // store the complete payment.
    getAddPixPaymentMethodComponentProps: () =>
      options[PIX] && {
        ...method(PIX, options[PIX].name, () => {
          setChoice(PIX);
          dispatch(selectPayment({ identifier: PIX, paymentMethod: { data: { name: PIX, paymentOptionCode: PIX } } }));
        }),
        hideSecurityCode: true,
      },
  };
}
