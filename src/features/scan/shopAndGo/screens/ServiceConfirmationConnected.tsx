/*
 * Closes the shop and go visit with a message of success and, if the state holds a ticket, a card
 * with its number, delivery time, address and freight. The ticket comes straight from the store's
 * state, so the screen needs no route params and starts no request. The page button, the back
 * press and the back button of the top bar share one handler, which replaces the screen with home.
 */
import { images } from '#images';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { useAppSelector } from '@/core/state';
import { useBackPress } from '@/platform/backButton/useBackPress';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { Fact } from '../components/Fact';
import { ShopAndGoPage } from '../components/ShopAndGoPage';
import { shopAndGoFrame } from '../frame';
import { selectTickets } from '../selectors';
import { addressLine, orderNumber, timeOf } from '../ticketTexts';

/**
 * Drops whatever arguments a press handler receives, so that replaceToHome is called without any.
 * It stands outside the component because the screen options below need it too, and so it also
 * stays the same function between renders.
 */
const goHome = () => replaceToHome();

/** Shown when the store has taken the cart. There is no way back to the ticket. */
function ServiceConfirmationScreen() {
  // Without a ticket the card is left out, while the title and the way home stay.
  const { ticket } = useAppSelector(selectTickets);
  useBackPress(goHome);
  return (
    <ShopAndGoPage
      button={{ text: 'shop-and-go:service:confirmation:back:home', onPress: goHome }}
      contentStyle={styles.page}
    >
      <ZOVText
        v4
        bold
        center
        accessibilityRole="header"
        textKey="shop-and-go:service:confirmation:title"
        style={styles.title}
      />
      <ZOVText v4 center textKey="shop-and-go:service:confirmation:subtitle" style={styles.subtitle} />
      <ZOVImage source={images.SHOP} resizeMode="contain" style={styles.picture} />
      {ticket && (
        <ZOVCard base style={styles.card}>
          <Fact name="shop-and-go:qr-code:number" value={orderNumber(ticket)} />
          <Fact name="shop-and-go:qr-code:delivery:date" value={timeOf(ticket.estimatedDelivery)} />
          <Fact name="shop-and-go:qr-code:delivery" value={addressLine(ticket.address)} />
          <Fact name="shop-and-go:qr-code:frete" value={Money.reais(ticket.freight.price)} />
        </ZOVCard>
      )}
    </ShopAndGoPage>
  );
}

/**
 * The spread comes first, so this topBar replaces one from the frame as a whole. The two aren't
 * merged, which is why visibility and title are given here along with the handler.
 */
export const ServiceConfirmationConnected = withBaseScreen(ServiceConfirmationScreen, {
  ...shopAndGoFrame('shop-and-go:header:title'),
  topBar: { visible: true, title: { text: 'shop-and-go:header:title' }, onBackButtonPress: goHome },
});

const styles = createStyles({
  page: { justifyContent: 'center' },
  title: { fontSize: 26, lineHeight: 32, color: '$primaryColorV2Colors' },
  subtitle: { marginBottom: 12, fontSize: 18, lineHeight: 24, color: '$leadV2Colors' },
  picture: { width: '100%', maxWidth: 280, alignSelf: 'center', aspectRatio: 21 / 16 },
  card: { marginTop: 16, padding: 16, gap: 8 },
});
