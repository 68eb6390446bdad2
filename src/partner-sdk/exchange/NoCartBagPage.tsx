/*
 * Shows the summary of a single prize before its exchange: picture, seller, name and price, with a
 * notice that it is exchanged apart from the bag. Nothing is exchanged here, since the button of
 * the foot only navigates to `ExchangeNoCart` with the same SKU. Opening the page reports the
 * start of the checkout, and each time the page gains focus the balance is loaded again, which the
 * confirmation page then reads from the store.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSpendingPageGuard } from '@/platform/modal/DoubleTapGuard';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { TotalFoot } from '../components/TotalFoot';
import { Header } from '../design-system/Header';
import { ImageCustom } from '../design-system/ImageCustom';
import { MessageBar } from '../design-system/MessageBar';
import { ScrollArea } from '../design-system/ScrollArea';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useMain } from '../providers/MainProvider';
import type { Sku } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';
import { goBackOrHome, navigate, type PageProps } from '../services/navigation';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch } from '../store/hooks';
import { formatToThousand } from '../utils/formatToThousand';
import { skuPrice } from '../utils/skuPrice';
import { toAnalyticsItem, toHostItem } from './toAnalyticsItem';
import { useOfferedSku } from './useOfferedSku';

/**
 * Declares the SKU as a required parameter of this route, so the page can read `route.params.sku`
 * without a check.
 */
declare module '../services/navigation' {
  interface RouteParams {
    NoCartBag: { readonly sku: Sku };
  }
}

/**
 * `as const` keeps the literal types, so the names of the icon and colour aren't widened to
 * `string` when the object is passed to `TotalFoot`. Outside the component it also stays the same
 * object across renders.
 */
const look = { iconLeft: true, iconSource: 'check-circle', buttonBackgroundColor: 'green' } as const;

/** Summary of a prize that is exchanged without the bag. */
export function NoCartBagPage({ route }: PageProps<'NoCartBag'>) {
  const sku = useOfferedSku(route.params.sku);
  const { trackLogExtraEvent, trackLogEvent, trackScreenView, trackAdjustEvent, analyticsRDEvent, sanitize } =
    useAnalytics();
  const { productDetail } = useProductDetail();
  const { primarySmallImageURL } = productDetail;
  const { productsUrl } = useApiConfig().config;
  const { memberNumberContext } = useMain();
  const dispatch = useOrbyDispatch();
  // Computed once for both the price line and the total of the foot, so the two amounts can't
  // differ within a render.
  const points = skuPrice(sku);

  // A double tap on the button of the prize would skip this page, the only one that names prize and price.
  useSpendingPageGuard();
  // Runs on mount only, so neither a changed SKU nor a return from the confirmation page repeats
  // the reports. The two checkout events use different item formats: one is built with `sanitize`,
  // the other from the SKU together with the product detail.
  useEffect(() => {
    trackLogExtraEvent('begin_checkout', { currency: 'BRL', quantity: 1, items: [toAnalyticsItem(sku, sanitize)] });
    const item = toHostItem(sku, productDetail);
    analyticsRDEvent('begin_checkout', { screenName: '/orby/carrinho', items: [item], checkout_step: 1 });
    trackScreenView('page_view', 'resumo');
    trackAdjustEvent('z9tdvc');
    // oxlint-disable-next-line react/exhaustive-deps -- reported once per visit of the page
  }, []);

  // Focus also returns when the member comes back from a later page, which a mount effect would
  // miss. `useCallback` is required, because a new function on each render would run the effect
  // again while the page is focused. `void` makes the callback return undefined, as a returned
  // value would be taken for a cleanup function.
  useFocusEffect(useCallback(() => void dispatch(loadBalance(memberNumberContext)), [dispatch, memberNumberContext]));

  const close = () => {
    trackAdjustEvent('ki7fbe');
    goBackOrHome();
  };
  // Passes on the SKU that this page displays, as returned by `useOfferedSku`, rather than the one
  // from its own route parameters.
  const proceed = () => {
    trackLogEvent('resumo', 'clique:botao', 'ir-para-confirmaçao');
    navigate('ExchangeNoCart', { sku });
  };

  return (
    <View style={styles.page}>
      <Header titleCenter="Confirmar troca" iconRight={{ iconSource: 'times', onPress: close }} />
      <ScrollArea style={styles.room}>
        <View style={styles.prize}>
          <ImageCustom
            imagePartner
            source={{ uri: primarySmallImageURL && productsUrl + primarySmallImageURL }}
            resizeMode="contain"
            style={styles.picture}
          />
          <View style={styles.texts}>
            {sku.seller ? <Text type="cap1" colorName="grey5">{`Por ${sku.seller}`}</Text> : null}
            <Text numberOfLines={2}>{sku.displayName}</Text>
          </View>
        </View>
        <Text bold type="h4" align="right" style={styles.price}>{`${formatToThousand(points)} orby`}</Text>
        <Separator />
        <MessageBar text="Atenção, esse item é trocado separadamente do restante dos itens da sua sacola. Você só poderá trocar um item por vez." />
      </ScrollArea>
      <TotalFoot total={points} button={look} onConfirm={proceed} />
    </View>
  );
}

const { backgrounds } = OrbyThemeDefault.colorsOrby;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  room: { flexGrow: 1 },
  prize: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  picture: { width: 64, height: 40, borderRadius: 8 },
  texts: { flex: 1 },
  price: { marginHorizontal: 16, marginBottom: 16 },
});
