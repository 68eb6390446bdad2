/*
 * Confirms a paid bag, reports the purchase and lists what was exchanged. `useExchangeSuccess`
 * receives two callbacks, one that turns the outcome into analytics data and one that renews the
 * bag, and returns the outcome with the handlers for the buttons. Amount and prizes are read from
 * the outcome and not from the store, so they stay visible after the bag has been cleared.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Payment } from '../components/Payment';
import { Button } from '../design-system/Button';
import { Separator } from '../design-system/Separator';
import { OrbyThemeDefault } from '../design-system/theme';
import { type BagItem, clearCart, loadItemsBag } from '../store/bag';
import { useOrbyDispatch } from '../store/hooks';
import { formatedStringDateShort } from '../utils/dates';
import { BagSummary } from './BagSummary';
import { Steps } from './Steps';
import { SuccessHeader } from './SuccessHeader';
import { useExchangeSuccess } from './useExchangeSuccess';

/** Success page for an exchange of the whole bag. */
export function SuccessExchangeMultiItemsPage() {
  const { sanitize } = useAnalytics();
  const dispatch = useOrbyDispatch();

  const { exchange, press, goToExchanges, goToStart } = useExchangeSuccess(
    ({ items = [] }) => {
      const prizes = items as readonly BagItem[];
      // Leaves out the price because the host's event doesn't carry it. The purchase event adds it
      // again by index, which works because `named` keeps the order and length of `prizes`.
      const named = prizes.map(({ catRefId, displayName }) => ({
        item_category: 'produto',
        item_name: sanitize(displayName),
        item_id: catRefId,
      }));
      return {
        purchase: { dimension4: '', items: named.map((item, i) => ({ ...item, price: prizes[i]!.amount })) },
        // The host expects a single item.
        ofHost: { affiliation: sanitize(prizes[0]?.partnerName), items: named.slice(0, 1) },
      };
    },
    () => {
      // Empties the local bag at once, then loads the back-end's bag, so the paid items don't
      // linger in the store until the response arrives.
      dispatch(clearCart());
      dispatch(loadItemsBag());
    },
  );
  // The defaults cover an outcome without bag data, which then shows zero points and an empty
  // summary.
  const { Order, OrderDate, items = [], cartAmount = 0 } = exchange;
  // A response without an order number still gives a complete sentence, starting with "O pedido
  // foi confirmado".
  const order = Order ? `O pedido nº ${Order}` : 'O pedido';

  return (
    <ScrollView style={styles.page}>
      <SuccessHeader text={`${order} foi confirmado pela Orby. Confira o status de cada prêmio.`} />
      <View style={styles.ways}>
        <Button text="Ir para minhas trocas" onPress={press('ir-para-minhas-trocas', goToExchanges)} />
        <Button
          text="Voltar para o início"
          buttonBackgroundColor="primaryLight"
          onPress={press('voltar-para-o-inicio', goToStart)}
        />
      </View>
      <Steps
        texts={[
          'Acompanhe o status de cada item do seu pedido em ”Minhas trocas”.',
          'Cada item vale 1 prêmio. Os prêmios estão vinculados ao seu CPF.',
          'Nos detalhes do pedido você sabe quais são os próximos passos para pegar seu prêmio.',
        ]}
      />
      <Separator big style={styles.line} />
      <Payment points={cartAmount} details={['Utilizando saldo Orby', formatedStringDateShort(OrderDate)]} />
      <Separator big />
      <BagSummary items={items} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  ways: { gap: 12, padding: 16, paddingVertical: 24 },
  line: { marginTop: 28 },
});
