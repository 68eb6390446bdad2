/*
 * Lists the saved cards and leads to the details of a card or to the form for a new one. The list
 * is requested when the screen gains focus, and the saga's answer comes back through
 * `selectSavedCards`. Loading, failure and cards can overlap: cards already loaded stay visible
 * during a reload or above nothing but a failure notice, while the empty state needs a finished
 * load without failure.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { EmptyState } from '@/components/notices/EmptyState';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import type { SavedCard } from '@/core/models/SavedCard';
import { pushToAddNewCard, pushToCardDetails } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ZOVPaymentMethodCard } from '@/features/checkout/payment/methods/ZOVPaymentMethodCard';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { fetchCardsFromSafe, setCardInfo } from '../actions';
import { selectSavedCards } from '../selectors';

/** The customer's saved payment cards. */
function MyCardsScreen() {
  const dispatch = useAppDispatch();
  const { list, isLoading, hasFailed } = useAppSelector(selectSavedCards);
  // The function must stay the same between renders, because `useFocusEffect` runs again when it
  // gets a new one and would request the list repeatedly. `void` keeps the result of `dispatch`
  // from being returned as a cleanup function.
  const load = useCallback(() => void dispatch(fetchCardsFromSafe()), [dispatch]);
  // Runs on each focus and not just on mounting, so coming back from the form or the details
  // refreshes the list.
  useFocusEffect(load);

  // The saga puts the voucher in the same list, but it isn't a card the customer saved. A list
  // holding just the voucher therefore counts as empty here.
  const cards = list.filter(({ data }) => data.tokenId !== ZOVPaymentMethodTypeEnum.NUR_VOUCHER);

  // The card is stored before navigating because the details screen takes it from the state, not
  // from route parameters.
  const open = (card: SavedCard) => {
    dispatch(setCardInfo(card));
    pushToCardDetails();
  };

  // Without the two flags, the first load or a failed one would tell the customer that there are
  // no cards.
  if (cards.length === 0 && !isLoading && !hasFailed) {
    return (
      <EmptyState
        text="my-cards:none"
        button="my-cards:add-card"
        onPress={() => pushToAddNewCard(true)}
        testID="my-cards:add-new-card"
      />
    );
  }
  // The skeleton appears just while there is nothing to show: with two cards loaded, a reload
  // leaves both in place. The retry of a failed load uses the same `load` as the focus.
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <ZOVText v4 bold accessibilityRole="header" textKey="my-cards:cards-list-header" style={styles.title} />
      {isLoading && cards.length === 0 && <SkeletonCards picture={35} lines={['60%']} style={styles.opening} />}
      {hasFailed && <LoadFailed reason="error:connection" onRetry={load} />}
      {cards.map((card) => {
        // `attributes` is optional in the model; without it, number and expiry are undefined and
        // the card is still drawn.
        const { information, attributes = {}, data } = card;
        const { tokenId = '' } = data;
        const { number, expiry, expired } = attributes;
        return (
          <ZOVPaymentMethodCard
            key={tokenId}
            // The name is for screen readers only: the logo shows it.
            card={{
              identifier: tokenId,
              name: data.paymentOptionBrand,
              LogoComponent: information.Logo,
              number,
              expiry,
              expired,
            }}
            onPressCard={() => open(card)}
            wrapperStyle={styles.card}
            testID="my-cards:payment-card"
          />
        );
      })}
      <ZOVLink
        v4
        bold
        text="my-cards:add-card"
        onPress={() => pushToAddNewCard(true)}
        style={styles.link}
        testID="my-cards:add-new-card"
      />
    </ZOVScrollView>
  );
}

/**
 * A plain icon without a press handler, although it takes the place of a button in the top bar.
 */
const SafeSign = () => <ZOVIcon name="safe_enviroment" size={32} color={styleText('$ecommercePrimaryColor')} />;

export const MyCardsScreenConnected = withBaseScreen(MyCardsScreen, {
  reportsOpening: true,
  topBar: { title: { text: 'my-cards:my-cards-screen:title' }, rightButtons: [{ component: SafeSign }] },
  layout: { hasTabBar: false },
});

/**
 * The page fills a narrow screen and becomes a centred column of 600 on a wider one.
 */
const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingVertical: 24, paddingHorizontal: PAGE_MARGIN },
  title: { marginBottom: 16, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  card: { marginBottom: 12 },
  opening: { padding: 0, paddingBottom: 12 },
  link: {
    paddingVertical: 12,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: '$ecommercePrimaryColor',
  },
});
