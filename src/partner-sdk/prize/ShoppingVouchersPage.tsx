/*
 * Lists the partners with shopping vouchers and leads to the vouchers of the one tapped. The list,
 * its loading state and the call for more come from one hook; the page asks for the first partners
 * on mount, for more near the end of the list, and again on a pull or a retry. Screen views and
 * card taps are reported from here.
 */
import { useEffect, useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { ErrorPrize } from '../components/ErrorPrize';
import { LoadingSticks } from '../components/LoadingSticks';
import { Header } from '../design-system/Header';
import { ImageCustom } from '../design-system/ImageCustom';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { goBackOrHome, navigate } from '../services/navigation';
import { useVoucherPartners, type VoucherPartner } from './useVoucherPartners';

/**
 * Shared by the screen view and the card taps, so that both are reported under the same screen.
 */
const SCREEN = '/orby/vale-compras';

/** Partners that offer shopping vouchers. */
export function ShoppingVouchersPage() {
  const { partners, state, loadMore } = useVoucherPartners();
  const { analyticsRDEvent, trackScreenView, trackLogEvent, sanitize } = useAnalytics();
  // Kept apart from `state`, so the pull indicator turns only for a pull and not while more
  // partners load during scrolling.
  const [isRefreshing, setRefreshing] = useState(false);

  // Depends on the two tracking functions; if either changes identity, the screen view is reported
  // again.
  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: SCREEN });
    trackScreenView('page-view', 'vale-compras');
  }, [analyticsRDEvent, trackScreenView]);
  // `void` makes the effect return undefined. Without it the promise would be returned, and React
  // accepts only a function there as cleanup.
  useEffect(() => void loadMore(), [loadMore]);

  const open = (partner: VoucherPartner) => {
    // A partner without a brand is still reported, with an empty label, and can still be opened.
    const { brand = '' } = partner;
    trackLogEvent('vale-compras', 'clique:card', brand);
    analyticsRDEvent('interaction', {
      screenName: SCREEN,
      eventCategory: 'selecionar_parceiro',
      eventAction: 'clicou',
      eventLabel: sanitize(brand),
    });
    // The whole partner is passed as the route's parameters, not just its id.
    navigate('PartnerVouchers', partner);
  };
  const refresh = async () => {
    // Set before the wait and cleared after it, so the indicator stays until the load has ended.
    setRefreshing(true);
    await loadMore();
    setRefreshing(false);
  };

  // What is drawn depends on both the state and the list. A failure replaces the list, even if
  // partners were loaded before. Loading with no partners shows the animation alone, while loading
  // with some keeps the list and puts the animation in its footer. The empty message needs the
  // state `ready`, so it does not flash up during the first load.
  return (
    <View style={styles.page}>
      <Header titleCenter="Vale-compras" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      {state === 'failed' && (
        <View style={styles.failure}>
          <ErrorApi
            title="Erro inesperado 😵"
            subtitle="Estamos com instabilidade em nossos sistemas da Orby, tente carregar novamente."
            hasButton
            buttonTitle="Tentar novamente"
            buttonAction={() => void loadMore()}
          />
        </View>
      )}
      {state === 'loading' && partners.length === 0 && <LoadingSticks />}
      {state !== 'failed' && (partners.length > 0 || state === 'ready') && (
        <FlatList
          data={partners}
          keyExtractor={({ id }) => id}
          onEndReachedThreshold={0.5}
          onEndReached={() => void loadMore()}
          refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
          ListHeaderComponent={
            <Text style={styles.intro}>Escolha uma loja parceira para trocar orby por vale-compra</Text>
          }
          ListEmptyComponent={<ErrorPrize label="Nenhum vale-compra disponível no momento." />}
          ListFooterComponent={state === 'loading' ? <LoadingSticks /> : undefined}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <VoucherPartnerCard partner={item} onPress={() => open(item)} />}
        />
      )}
    </View>
  );
}

interface VoucherPartnerCardProps {
  readonly partner: VoucherPartner;
  readonly onPress: () => void;
}

/**
 * The name below the seller is cut to one line, unless the member uses large text, where it may
 * wrap. The hook for this is called inside the JSX, which works because it runs on each render;
 * moving it into a condition would break the order of hooks.
 */
function VoucherPartnerCard({ partner, onPress }: VoucherPartnerCardProps) {
  // Logo and seller are taken from the first child SKU, so one SKU speaks for the whole partner.
  // Without child SKUs the card still shows the partner's display name.
  const first = partner.childSKUs?.[0];
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <ImageCustom imagePartner source={{ uri: first?.partnerImgUrl ?? '' }} resizeMode="contain" style={styles.logo} />
      <View style={styles.names}>
        <Text bold>{first?.orby_seller}</Text>
        <Text type="body2" colorName="grey5" numberOfLines={useHasLargeText() ? undefined : 1}>
          {partner.displayName}
        </Text>
      </View>
    </Touchable>
  );
}

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  failure: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  intro: { marginBottom: 4 },
  list: { gap: 12, paddingTop: 8, paddingBottom: 24, paddingHorizontal: 16 },
  card: {
    minHeight: 88,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 2,
    borderColor: greys.grey2,
    borderRadius: 8,
  },
  logo: { width: 72, height: 48 },
  names: { flex: 1 },
});
