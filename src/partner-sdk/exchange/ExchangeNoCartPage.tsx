/*
 * Asks the member to confirm the exchange of one SKU and then sends it. Opening the page reports
 * checkout step 2, the step after the one that `NoCartBagPage` reports. Confirming runs
 * `exchange`, which passes the SKU and an optional verification code to `getVoucher`. A completed
 * exchange resets navigation to the success page with the same SKU, while a refusal for the daily
 * limit leads to its own error page. The balance from the store is shown as it is now and as it
 * would be after the exchange.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Images } from '../design-system/images/Images';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import type { Sku } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';
import { navigate, type PageProps, reset } from '../services/navigation';
import { useOrbySelector } from '../store/hooks';
import { formatToThousand } from '../utils/formatToThousand';
import { skuPrice } from '../utils/skuPrice';
import { ValuePx } from '../utils/ValuePx';
import { ConfirmPage } from './ConfirmPage';
import { failure, limit, unknown } from './outcomeTexts';
import { Steps } from './Steps';
import { toHostItem } from './toAnalyticsItem';
import { useOfferedSku } from './useOfferedSku';
import { useOperation } from './useOperation';
import { useVoucher } from './VoucherProvider';

/**
 * Merges this route's parameters into the shared `RouteParams` interface, which is how
 * `PageProps<'ExchangeNoCart'>` knows that `route.params` holds a `sku`.
 */
declare module '../services/navigation' {
  interface RouteParams {
    ExchangeNoCart: { readonly sku: Sku };
  }
}

/** Response code: the daily limit of exchanges at this partner is reached. */
const DAILY_LIMIT = 'OB0100';

/** Confirmation for a prize that is exchanged without the bag. */
export function ExchangeNoCartPage({ route }: PageProps<'ExchangeNoCart'>) {
  const sku = useOfferedSku(route.params.sku);
  const { trackScreenView, trackLogEvent, trackAdjustEvent, analyticsRDEvent } = useAnalytics();
  const { productDetail } = useProductDetail();
  const { getVoucher } = useVoucher();
  // The number is needed for the subtraction below, the formatted text for display. With a balance
  // of 12345 and a price of 490, the second amount is computed as 11855.
  const { balance, balanceFormated } = useOrbySelector((state) => state.balance);

  useEffect(() => {
    analyticsRDEvent('checkout_progress', {
      screenView: '/orby/checkout/confirmar',
      items: toHostItem(sku, productDetail),
      checkout_step: 2,
    });
    trackScreenView('page_view', `confirmar-troca/${sku.displayName}`);
    trackAdjustEvent('q3mzr7');
    // oxlint-disable-next-line react/exhaustive-deps -- reported once per visit of the page
  }, []);

  const exchange = useOperation({
    origin: 'redemption',
    // `entered` is optional, so an exchange sent without a code passes four undefined values.
    // `getVoucher` collects them by position in its rest parameter, so their order must stay that
    // of `Code`.
    send: (entered) =>
      getVoucher(sku.repositoryId, entered?.code, entered?.token, entered?.transactionId, entered?.capability),
    onDone: () => {
      // Resetting to a single route removes this confirmation from the history, so going back from
      // the success page can't return to it.
      reset({ routes: [{ name: 'SuccessExchangeNoCart', params: { sku } }] });
    },
    goBack: () => navigate('ExchangeNoCart', { sku }),
    // Returns true only after it has navigated to the limit page itself. Any other code yields
    // false, which marks the refusal as not handled here.
    onRefused: ({ code }) => {
      if (code !== DAILY_LIMIT) return false;
      navigate('LimitChangeError', limit);
      return true;
    },
    failure,
    unknown,
  });
  const confirm = () => {
    trackLogEvent('confirmar-troca', 'clique:botao', 'confirmar-troca');
    void exchange();
  };

  return (
    <ConfirmPage title="Confirmar troca" sku={sku} onConfirm={confirm}>
      <Images.almostYours width="100%" height={ValuePx(320)} />
      <Text bold type="h1" align="center" colorName="secondary" role="heading" style={styles.title}>
        Já é quase seu!
      </Text>
      <Steps
        texts={[
          'Após concluir a troca, você pode acompanhar o status do pedido em ”Minhas trocas”.',
          'Cada item do seu pedido vale 1 prêmio, ele estará vinculado ao seu CPF.',
          'Nos detalhes do pedido você sabe quais são os próximos passos para pegar seu prêmio.',
        ]}
      />
      <View style={styles.box}>
        <Amount label="Saldo Orby disponível:" points={balanceFormated} />
        <Separator style={styles.line} />
        <Amount label="Saldo Orby após esta troca:" points={formatToThousand(balance - skuPrice(sku))} />
      </View>
    </ConfirmPage>
  );
}

/**
 * Expects points that are already formatted and only appends the unit. As a `const` below the page
 * it still works, because the page reads it while rendering, after the module has loaded.
 */
const Amount = ({ label, points }: { readonly label: string; readonly points: string }) => (
  <View style={styles.amount}>
    <Text style={styles.label}>{label}</Text>
    <Text bold>{`${points} orby`}</Text>
  </View>
);

const { backgrounds, brands } = OrbyThemeDefault.colorsOrby;

const styles = StyleSheet.create({
  title: { marginTop: 32, marginBottom: 24 },
  box: { gap: 16, margin: 16, marginTop: 28, padding: 16, borderRadius: 12, backgroundColor: backgrounds.sky },
  line: { backgroundColor: brands.primaryLight },
  amount: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  label: { flexShrink: 1 },
});
