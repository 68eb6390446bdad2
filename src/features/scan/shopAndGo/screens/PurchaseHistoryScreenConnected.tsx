/*
 * Requests the tickets on mount and lists them in one card, where a press on a row opens its
 * details. The tickets slice decides what appears: the loader first, then an error if there is
 * nothing to list, and otherwise the page. With no tickets, the page changes its title and leaves
 * out the card.
 */
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { pushToShopAndGoPurchaseHistoryDetails } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { dayjs } from '@/utils/dayjs';

import { shopAndGoFrame } from '../frame';
import { selectTickets } from '../selectors';
import { fetchTickets, type Ticket } from '../ticketActions';
import { dayOf, orderNumber } from '../ticketTexts';

/** Today's deliveries. */
function PurchaseHistory() {
  const dispatch = useAppDispatch();
  // The QR code screen reads the same slice but has its own flag for a failed creation, so that
  // failure doesn't turn this list into an error.
  const { tickets, isLoading, hasListFailed } = useAppSelector(selectTickets);
  // Serves both the effect and the retry button. Its stable identity keeps the effect from running
  // after each render, and the void keeps the result of dispatch from being taken for a cleanup
  // function.
  const load = useCallback(() => void dispatch(fetchTickets()), [dispatch]);
  useEffect(load, [load]);

  // Covers the whole page during a reload as well, even if tickets from an earlier request are
  // still there. This and the next return stay below the hooks, which have to run on every render.
  if (isLoading) return <ZOVLoader color="$primaryColorV2Colors" style={styles.loader} />;
  // Tickets that are already known outweigh a failed reload: with two in the store the list still
  // appears, without an error. With none, the error takes the page's place, so a lost connection
  // doesn't look like a day without deliveries.
  if (hasListFailed && tickets.length === 0) return <LoadFailed reason="error:connection" onRetry={load} />;
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <ZOVText
        v4
        semiBold
        accessibilityRole="header"
        textKey={
          tickets.length > 0 ? 'shop-and-go:purchase-history:current:date' : 'shop-and-go:purchase-history:no-cards'
        }
        textParams={{ date: dayjs().format('DD/MM/YYYY') }}
        style={styles.title}
      />
      <ZOVText v4 textKey="shop-and-go:purchase-history:day:purchase" style={styles.note} />
      {tickets.length > 0 && (
        <ZOVCard base style={styles.card}>
          {tickets.map((ticket, place) => (
            <View key={ticket.id} style={place > 0 && styles.line}>
              <Row ticket={ticket} />
            </View>
          ))}
        </ZOVCard>
      )}
    </ZOVScrollView>
  );
}

/**
 * Hands the whole ticket to the details screen, which looks nothing up itself.
 */
function Row({ ticket }: { readonly ticket: Ticket }) {
  // Resolved here and not by the text component, because the same words are needed twice: on
  // screen and, joined with the day, in the row's spoken label. The visible texts are marked as
  // not accessible so that they aren't read again.
  const number = getText('shop-and-go:purchase-history:ticket-number', { ticketNumber: orderNumber(ticket) });
  const day = getText('shop-and-go:purchase-history:delivery-day', { date: dayOf(ticket.createdDate) });
  return (
    <ZOVTouchable
      onPress={() => pushToShopAndGoPurchaseHistoryDetails(ticket)}
      accessibilityLabel={`${number}, ${day}`}
      style={styles.row}
    >
      <View style={styles.texts}>
        <ZOVText v4 semiBold accessible={false} textKey={number} style={styles.number} />
        <ZOVText v4 accessible={false} textKey={day} style={styles.day} />
      </View>
      <ZOVIcon name="chevron-right" size={24} style={styles.chevron} />
    </ZOVTouchable>
  );
}

export const PurchaseHistoryScreenConnected = withBaseScreen(
  PurchaseHistory,
  shopAndGoFrame('shop-and-go:purchase-history:title'),
);

/**
 * The line belongs to rows after the first, so three tickets get two dividers, above the second
 * and the third.
 */
const styles = createStyles({
  loader: { flex: 1 },
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  note: { marginTop: 4, marginBottom: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  card: { paddingVertical: 0, paddingHorizontal: 16 },
  line: { borderTopWidth: 1, borderTopColor: '$aluminumV2Colors' },
  row: { minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  texts: { flex: 1 },
  number: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  day: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  chevron: { color: '$primaryColorV2Colors' },
});
