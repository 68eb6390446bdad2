/*
 * Lists the shopping vouchers of one partner in a grid, cheapest first, and opens the prize page
 * with the tapped value already selected. The name, logo and seller come from the route's
 * parameters, so they are visible while the vouchers themselves are being requested. A failed
 * request shows an error with a retry button in place of the grid. The view and each tap are
 * reported to analytics, the tap before the navigation.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { Header } from '../design-system/Header';
import { ImageCustom } from '../design-system/ImageCustom';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import type { PrizeRecord } from '../providers/prizeRecord';
import { apiClient } from '../services/clients';
import { goBackOrHome, navigate, type PageProps } from '../services/navigation';
import { useFetch } from '../services/useFetch';
import { useOrbySelector } from '../store/hooks';
import { pruneNulls } from '../utils/pruneNulls';
import { skuPrice } from '../utils/skuPrice';
import type { VoucherPartner } from './useVoucherPartners';
import { Voucher } from './Voucher';
import { preselectionOf, type VoucherSku, getVoucherValue } from './voucherValues';

/**
 * Adds this route to the shared parameter list, which is what gives `route.params` its type here
 * and checks the callers of `navigate`.
 */
declare module '../services/navigation' {
  interface RouteParams {
    PartnerVouchers: VoucherPartner;
  }
}

const MARGIN = 16;
const GAP = 12;

/** Shopping vouchers of one partner, by value. */
export function PartnerVouchersPage({ route }: PageProps<'PartnerVouchers'>) {
  const { id, displayName, childSKUs = [] } = route.params;
  // Seller and logo are read from the first SKU only, as all of them belong to one partner. The
  // defaults keep an empty list from throwing.
  const { partnerImgUrl = '', orby_seller: seller = '' } = childSKUs[0] ?? {};
  const { analyticsRDEvent, trackScreenView, trackLogEvent, sanitize } = useAnalytics();
  const points = useOrbySelector(({ balance }) => balance.balanceFormated);
  // On a window 360 points wide the room is 360 - 2 * 16 = 328, and two columns get (328 - 12) / 2
  // = 158 each. With large text a voucher takes the full 328. The grid uses the same `GAP`, since
  // a wider one would push the second column onto its own line.
  const room = useWindowDimensions().width - 2 * MARGIN;
  const width = useHasLargeText() ? room : (room - GAP) / 2;

  // Memoised so that `useFetch` gets the same function until `id` changes, not a new one on each
  // render.
  const ask = useCallback(async () => {
    // Encoding keeps the id within one path segment: 'a/b' is sent as 'a%2Fb'.
    const { data } = await apiClient.get<PrizeRecord | undefined>(`product/detail/${encodeURIComponent(id)}`);
    // A response without a body would otherwise count as success and leave the page with neither
    // vouchers nor an error.
    if (!data) throw new Error('no vouchers');
    return pruneNulls(data);
  }, [id]);
  const { data: prize, error, loading, retry } = useFetch(ask);

  const screenName = `/orby/vale_compras/${sanitize(seller)}`;
  // An effect event reads the current `screenName` without being a dependency, so the view is
  // reported on mount and not again when the name changes.
  const reportView = useEffectEvent(() => {
    trackScreenView('page-view', 'lista-cupons');
    analyticsRDEvent('screenView', { screenName });
  });
  useEffect(() => reportView(), []);

  // `sort` works in place, so the copy protects the array inside the fetched record. Prices of
  // 5000, 1000 and 2500 are shown as 1000, 2500, 5000.
  const vouchers = ((prize?.childSKUs ?? []) as readonly VoucherSku[]).slice();
  vouchers.sort((a, b) => skuPrice(a) - skuPrice(b));
  // `index` is the position in the sorted grid, counted from 0, not the position in the response.
  const open = (sku: VoucherSku, index: number) => {
    trackLogEvent('lista-cupons', 'clique:card', `${sku.seller}:${sku.listPrices?.orbyPriceGroupReais}`);
    analyticsRDEvent('interaction', {
      screenName,
      eventCategory: `vitrine_${sanitize(seller)}`,
      eventAction: 'clicou',
      eventLabel: 'vale_compras',
    });
    analyticsRDEvent('select_item', {
      screenName,
      item_id: sku.partnerProductId,
      item_name: sku.displayName,
      item_category: '',
      item_brand: sku.seller,
      index,
      dimension3: '',
      dimension4: sku.benefitType,
      item_list_name: 'pegar vales compras',
    });
    // The fallbacks to an empty record only satisfy the types: a card can be tapped only after
    // `prize` has loaded.
    navigate('ProductDetail', {
      id,
      itemSelected: preselectionOf(prize ?? {}, sku),
      // The page shows the price below the field for the value.
      preview: { prize: prize ?? {}, prices: undefined },
    });
  };

  return (
    <View style={styles.page}>
      <Header titleCenter={seller} iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView contentContainerStyle={styles.content}>
        {points !== '' && (
          <Text>
            {'Você tem '}
            <Text bold>{`${points} orby`}</Text>
          </Text>
        )}
        <View style={styles.partner}>
          <View style={styles.frame}>
            <ImageCustom imagePartner source={{ uri: partnerImgUrl }} resizeMode="contain" style={styles.logo} />
          </View>
          <Text bold type="h4" style={styles.name}>
            {displayName}
          </Text>
        </View>
        {loading && <LoadingSticks />}
        {!loading && error !== undefined && <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={retry} />}
        {vouchers.length > 0 && (
          <>
            <Text bold type="h4" colorName="secondary" role="heading">
              Escolha o valor do vale-compras:
            </Text>
            <View style={styles.grid}>
              {vouchers.map((sku, index) => (
                <Voucher
                  key={sku.repositoryId}
                  worth={getVoucherValue(sku)}
                  points={skuPrice(sku)}
                  width={width}
                  onPress={() => open(sku, index)}
                />
              ))}
            </View>
          </>
        )}
      </ScrollView>
    </View>
  );
}

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { flexGrow: 1, gap: 20, paddingTop: 8, paddingBottom: 24, paddingHorizontal: MARGIN },
  partner: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  frame: {
    width: 88,
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: greys.grey2,
    borderRadius: 8,
  },
  logo: { width: 68, height: 68 },
  name: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
});
