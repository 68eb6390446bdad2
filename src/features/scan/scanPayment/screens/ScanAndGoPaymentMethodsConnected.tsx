/*
 * Offers the ways to pay: saved cards, further methods that the back-end lists, and the form for a
 * new card. Opening the screen requests the payment options and the cards together, and both
 * results arrive through the store. A saved card is put into the state before the screen for its
 * security code opens, while Pix dispatches an action and leaves the rest to its worker. If either
 * request fails, the page stays usable and adds a notice that repeats both.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import type { Action } from 'redux';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVAnalyticsCheckoutStepEnum } from '@/core/enums/ZOVAnalyticsCheckoutStepEnum';
import { ZOVPaymentFormGroup } from '@/core/enums/ZOVPaymentFormGroup';
import type { TextKey } from '@/core/getText';
import type { SafeCard } from '@/core/models/SafeCard';
import { pushToInputSecurityCode, pushToMyCards, pushToScanCreditCardForm } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getMyCards, resetSecurityCode, saveSelectedCard } from '@/features/scan/scanMyCards/actions';
import { RetryNotice } from '@/features/scan/scanMyCards/RetryNotice';
import { selectScanMyCards } from '@/features/scan/scanMyCards/selectors';
import { ZOVPaymentCardComponent } from '@/features/scan/scanMyCards/ZOVPaymentCardComponent';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { getPaymentOptions, type PaymentForm, type PaymentOptions, selectPixPayment } from '../actions';
import type { ScanPaymentMethod } from '../paymentMethods';
import { selectScanPayment } from '../selectors';
import { useCheckoutReport } from './checkoutReports';

/**
 * One row of the list: `icon` and `text` are passed on to the card component as they are, while
 * `select` is split off and called with the id of the offered form.
 */
interface OtherMethod {
  readonly icon: IconName;
  readonly text: string;
  /** Creates an action whose worker selects the method and opens the summary, as `selectPix` does. */
  readonly select: (id: PaymentForm['id']) => Action;
}

/** The payment methods below the saved cards, by the code of the back-end. */
const otherMethods: Readonly<Record<Exclude<ScanPaymentMethod, 'credit-card'>, OtherMethod>> = {
  PIX: { icon: 'pix', text: 'Pix', select: selectPixPayment },
};

/**
 * Gives an empty list when the groups are undefined, the group for other forms is absent or it has
 * no forms. Until the options have loaded, or after they failed, the page therefore shows no such
 * row instead of breaking.
 */
const findOtherForms = ({ paymentFormGroupList = [] }: PaymentOptions) =>
  paymentFormGroupList.find(({ code }) => code === ZOVPaymentFormGroup.OTHER_PAYMENT_FORMS)?.paymentFormList ?? [];

const Heading = ({ text }: { readonly text: TextKey }) => (
  <ZOVText v4 semiBold accessibilityRole="header" textKey={text} style={styles.heading} />
);

function ScanAndGoPaymentMethods({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const { cards, isLoadingCards, hasFailed } = useAppSelector(selectScanMyCards);
  const { paymentOptions, hasOptionsFailed } = useAppSelector(selectScanPayment);
  // Also serves as the retry, so both requests are repeated even if only one has failed.
  // useCallback keeps it stable; a new function on each render would make the effect below load
  // without end.
  const load = useCallback(() => {
    dispatch(getPaymentOptions());
    dispatch(getMyCards());
  }, [dispatch]);
  // A layout effect dispatches the requests before the first frame is painted.
  useLayoutEffect(load, [load]);
  // Hides the list of the last visit: a press in it would be lost once the cards are loaded again.
  const [isOpen, setOpen] = useState(false);
  // Runs on every focus, not just the first. Coming back from the security code leaves isOpen
  // true, so the list stays in place, but the code entered there is cleared again.
  useFocusEffect(
    useCallback(() => {
      setOpen(true);
      // Removes the security code that was entered before.
      dispatch(resetSecurityCode());
    }, [dispatch]),
  );
  const sendReport = useCheckoutReport(sendToAnalytics);
  // As an effect event it may use the latest sendReport, while the empty dependency list keeps the
  // report to one per mount.
  const report = useEffectEvent(() => sendReport(ZOVAnalyticsCheckoutStepEnum.PAYMENT));
  useEffect(() => report(), []);

  // This early return has to stay below the hooks, which must run in the same order on each
  // render. It waits for the cards only: options that arrive later add their rows to a list
  // already visible.
  if (!isOpen || isLoadingCards) return <SkeletonCards count={5} picture={50} lines={['45%']} />;
  const otherForms = findOtherForms(paymentOptions);
  // Dispatching is synchronous, so the chosen card has been handed to the store before the next
  // screen opens. Expired cards don't get here, as their rows are disabled.
  const selectSavedCard = (card: SafeCard) => {
    dispatch(saveSelectedCard(card));
    pushToInputSecurityCode();
  };
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <ZOVText
        v4
        semiBold
        accessibilityRole="header"
        textKey="payment-methods:content:title"
        style={[styles.heading, styles.title]}
      />
      <Heading text="payment-methods:content:saved-cards" />
      <View style={styles.list}>
        {cards.map((card) => (
          <ZOVPaymentCardComponent
            key={card.tokenId}
            showDetailIcon={!card.expired}
            disabled={card.expired}
            card={card}
            onPress={() => selectSavedCard(card)}
          />
        ))}
      </View>
      <Heading text="payment-methods:content:other-methods" />
      <View style={styles.list}>
        {Object.entries(otherMethods).map(([code, { select, ...look }]) => {
          // A method needs both an entry in otherMethods and an offer from the back-end. With an
          // offered form of code PIX and id 7, the row appears and a press dispatches
          // selectPixPayment(7); without that form the row is left out. A code known only to the
          // back-end isn't shown either.
          const form = otherForms.find((offered) => offered.code === code);
          if (!form) return null;
          return (
            <ZOVPaymentCardComponent key={code} {...look} showDetailIcon onPress={() => dispatch(select(form.id))} />
          );
        })}
        <ZOVPaymentCardComponent
          showDetailIcon
          icon="credit-card"
          text="payment-methods:content:new-credit-cart"
          onPress={() => pushToScanCreditCardForm(true, true)}
        />
      </View>
      {(hasFailed || hasOptionsFailed) && <RetryNotice onRetry={load} />}
      <ZOVLink
        v4
        semiBold
        text="payment-methods:content:my-cards-footer"
        onPress={pushToMyCards}
        style={styles.manage}
      />
    </ZOVScrollView>
  );
}

export const ScanAndGoPaymentMethodsConnected = withBaseScreen(ScanAndGoPaymentMethods, { hasFlagSecure: true });

/**
 * The first heading combines `heading` and `title`, and the later style wins: its font size is 18
 * instead of 16 and its bottom margin 24 instead of 8, while line height and colour still come
 * from `heading`.
 */
const styles = createStyles({
  page: { width: '100%', maxWidth: 640, alignSelf: 'center', padding: PAGE_MARGIN, paddingTop: 24 },
  heading: { marginBottom: 8, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  title: { marginBottom: 24, fontSize: 18, textTransform: 'uppercase' },
  list: { gap: 8, marginBottom: 24 },
  manage: {
    padding: 12,
    textAlign: 'center',
    textDecorationLine: 'underline',
    fontSize: 16,
    lineHeight: 24,
    color: '$primaryColorV2Colors',
  },
});
