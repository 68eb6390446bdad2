/*
 * Confirms the exchange of a single prize and leads on to the member's exchanges or the start
 * page. The SKU comes from the route, the picture and brand from the product detail, and the
 * number, date and status from the outcome that `useExchangeSuccess` returns. The purchase is
 * reported in two ways: through the data handed to that hook, and through an event of its own on
 * mount.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { HelpBar } from '../components/HelpBar';
import { Button } from '../design-system/Button';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import type { Sku } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';
import type { PageProps } from '../services/navigation';
import { ExchangedPrize } from './ExchangedPrize';
import { SuccessHeader } from './SuccessHeader';
import { toAnalyticsItem, toHostItem } from './toAnalyticsItem';
import { useExchangeSuccess } from './useExchangeSuccess';

/**
 * The confirmation page passes the SKU along when it resets the navigation, so this page doesn't
 * depend on that page's state.
 */
declare module '../services/navigation' {
  interface RouteParams {
    SuccessExchangeNoCart: { readonly sku: Sku };
  }
}

/** Success page for a prize that was exchanged without the bag. */
export function SuccessExchangeNoCartPage({ route }: PageProps<'SuccessExchangeNoCart'>) {
  // Taken unchanged from the route, whereas the pages before the exchange pass it through
  // `useOfferedSku`. What is shown and reported here is thus the SKU that was sent.
  const { sku } = route.params;
  const { sanitize, analyticsRDEvent } = useAnalytics();
  const { productDetail } = useProductDetail();
  // For the analytics data below only. The mount event and the card use the unsanitized
  // `sku.seller`.
  const seller = sanitize(sku.seller);

  const { exchange, press, goToExchanges, goToStart } = useExchangeSuccess(() => {
    const item = toAnalyticsItem(sku, sanitize);
    // Copies the item without its price for the host, whose version gets the brand instead. `item`
    // itself keeps the price for the purchase event.
    const { price: _, ...ofHost } = item;
    return {
      purchase: { dimension4: seller, items: [item] },
      ofHost: { affiliation: seller, items: [{ ...ofHost, item_brand: productDetail.brand }] },
    };
  });
  // The empty dependency list ties the report to the mount, so `exchange.voucherNumber` is read
  // from the first render. Adding dependencies could report the same purchase again when the
  // product detail or the outcome changes.
  useEffect(() => {
    analyticsRDEvent('ecommerce_purchase', {
      screenName: '/orby/checkout/sucesso',
      items: toHostItem(sku, productDetail),
      transaction_id: exchange.voucherNumber,
      affiliation: sku.seller,
      currency: 'BRL',
      dimension6: 'pontos_orby',
    });
    // oxlint-disable-next-line react/exhaustive-deps -- an exchange is reported once
  }, []);

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <SuccessHeader text="O pedido foi confirmado pela Orby. Confira o status da sua troca." />
        <View style={styles.titles}>
          <Text bold type="h4" colorName="secondary" role="heading">
            Prêmio deste pedido
          </Text>
          <Text colorName="grey5">Acesse o prêmio para saber detalhes de como usá-lo</Text>
        </View>
        <ExchangedPrize
          sku={sku}
          picture={productDetail.primarySmallImageURL}
          exchange={exchange}
          onPress={press(sku.displayName ?? '', goToExchanges)}
        />
        <View style={styles.ways}>
          <Button text="Detalhes da Troca" onPress={press('detalhes-da-troca', goToExchanges)} />
          <Button
            text="Voltar para o Início"
            buttonBackgroundColor="primaryLight"
            onPress={press('ir-para-o-inicio', goToStart)}
          />
        </View>
      </ScrollView>
      <HelpBar isFoot onPress={press('precisa-de-ajuda', () => {})} />
    </View>
  );
}

/**
 * `page` fills the screen while the padding is on the scrolled content, so the help bar stays
 * below the scroll area instead of moving with it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { paddingBottom: 24 },
  titles: { gap: 4, padding: 16, paddingTop: 24 },
  ways: { gap: 12, padding: 16, paddingTop: 24 },
});
