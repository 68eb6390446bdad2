/*
 * Shows one ticket that arrives whole in the route params, so it sends no request and doesn't
 * follow later changes in the store. Order number and day go through the same helpers as in the
 * history list, which keeps the two screens in agreement.
 */
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import type { PurchaseHistoryDetailsParams } from '@/core/navigation/fidelityStack';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { Money } from '@/utils/Money';

import { shopAndGoFrame } from '../frame';
import { dayOf, orderNumber } from '../ticketTexts';

function PurchaseHistoryDetails({ route }: ScreenProps<PurchaseHistoryDetailsParams>) {
  // The params are optional, and without a ticket the screen stays empty instead of failing on the
  // address below. A hook added to this component has to go above this return, or the order of
  // hooks would change between renders.
  const ticket = route.params?.ticket;
  if (!ticket) return null;
  // Only the complement may be left out of the text: 'Rua A', '10' and 'Apto 2' give 'Rua A, 10,
  // Apto 2,', and without the complement 'Rua A, 10,'. The closing comma leads on to the
  // neighborhood on the next line, followed by city and state as 'Santos/SP'.
  const { street, locationNumber, complement, neighborhood, city, state } = ticket.address;
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <ZOVCard base style={styles.card}>
        <ZOVText
          v4
          semiBold
          textKey="shop-and-go:purchase-history:ticket-number"
          textParams={{ ticketNumber: orderNumber(ticket) }}
          style={styles.number}
        />
        <ZOVText
          v4
          textKey="shop-and-go:purchase-history:delivery-day"
          textParams={{ date: dayOf(ticket.createdDate) }}
          style={styles.text}
        />
        <View style={styles.line} />
        <ZOVText v4 semiBold textKey="shop-and-go:purchase-history:address-subtitle" style={styles.number} />
        <ZOVText
          v4
          textKey={`${street}, ${locationNumber}${complement ? `, ${complement}` : ''},`}
          style={styles.text}
        />
        <ZOVText v4 textKey={`${neighborhood},`} style={styles.text} />
        <ZOVText v4 textKey={`${city}/${state}`} style={styles.text} />
        <View style={styles.line} />
        <ZOVText
          v4
          semiBold
          textKey="shop-and-go:qr-code:frete-detail"
          textParams={{ freight: Money.reais(ticket.freight.price) }}
          style={styles.number}
        />
      </ZOVCard>
    </ZOVScrollView>
  );
}

export const PurchaseHistoryDetailsScreen = withBaseScreen(
  PurchaseHistoryDetails,
  shopAndGoFrame('shop-and-go:purchase-history:title-details'),
);

/**
 * The line is an empty view, 1 high, that divides the card into order, address and freight.
 */
const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN },
  card: { padding: 16 },
  number: { fontSize: 16, lineHeight: 26, color: '$graphiteV2Colors' },
  text: { fontSize: 16, lineHeight: 26, color: '$leadV2Colors' },
  line: { height: 1, marginVertical: 12, backgroundColor: '$aluminumV2Colors' },
});
