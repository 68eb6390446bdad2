/*
 * Lists the customer's saved cards, with a way to open one or to add another. Gaining focus
 * requests both the payment options and the cards; the answers arrive through the state, which
 * switches the page between loader, list and retry notice. The notice runs the same load again,
 * and is held back while a load is running.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToScanCardDetail, pushToScanCreditCardForm } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getPaymentOptions } from '@/features/scan/scanPayment/actions';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { getMyCards } from '../actions';
import { RetryNotice } from '../RetryNotice';
import { selectScanMyCards } from '../selectors';
import { ZOVPaymentCardComponent } from '../ZOVPaymentCardComponent';

function ScanAndGoMyCards() {
  const dispatch = useAppDispatch();
  // The list is drawn only when isCardLoading is false, so cards from an earlier load are hidden
  // during a reload.
  const { cards, isCardLoading, hasFailed } = useAppSelector(selectScanMyCards);
  // Must keep its identity between renders: useFocusEffect runs again whenever its callback
  // changes, so a new function on each render would request the cards again after every state
  // update, without end.
  const load = useCallback(() => {
    dispatch(getPaymentOptions());
    dispatch(getMyCards());
  }, [dispatch]);
  // Runs on each return to the screen and not just on mount, so the list is requested again after
  // the customer comes back from the form or a card's details.
  useFocusEffect(load);

  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <ZOVText v4 bold accessibilityRole="header" textKey="mycards:content:title" style={styles.title} />
      {isCardLoading ? (
        <ZOVLoader color="$primaryColorV2Colors" />
      ) : (
        cards.map((card) => (
          <ZOVPaymentCardComponent
            key={card.tokenId}
            showDetailIcon
            card={card}
            onPress={() => pushToScanCardDetail(card)}
          />
        ))
      )}
      {hasFailed && !isCardLoading && <RetryNotice onRetry={load} />}
      <ZOVLink
        v4
        bold
        text="mycards:content:my-cards-footer"
        accessibilityRole="button"
        onPress={() => pushToScanCreditCardForm(true, false)}
        style={styles.add}
      />
    </ZOVScrollView>
  );
}

/** Shows that the page is secure. */
const Lock = () => <ZOVIcon name="safe_enviroment" size={32} color={styleText('$ecommercePrimaryColor')} />;

export const ScanAndGoMyCardsConnected = withBaseScreen(ScanAndGoMyCards, {
  topBar: { title: { text: 'mycards:title' }, rightButtons: [{ component: Lock }] },
  layout: { hasTabBar: true },
});

const styles = createStyles({
  page: { width: '100%', maxWidth: 640, alignSelf: 'center', gap: 8, padding: PAGE_MARGIN },
  title: { marginVertical: 8, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  add: {
    padding: 12,
    textAlign: 'center',
    textDecorationLine: 'underline',
    fontSize: 16,
    lineHeight: 24,
    color: '$ecommercePrimaryColor',
  },
});
