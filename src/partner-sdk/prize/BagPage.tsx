import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

import { useSpendingPageGuard } from '@/platform/modal/DoubleTapGuard';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { isSoldOut, SoldOutBar } from '../components/SoldOutBar';
import { isStandalone } from '../config/environments';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { MessageBar } from '../design-system/MessageBar';
import { OrbyThemeDefault } from '../design-system/theme';
import { useMain } from '../providers/MainProvider';
import type { Sku } from '../providers/prizeRecord';
import { navigate, navigationRef, type PageProps, replace, resetTo } from '../services/navigation';
import { type BagItem, loadItemsBag, type Refusal, updateItemsFromCart } from '../store/bag';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch, useOrbySelector } from '../store/hooks';
import { orbyStore } from '../store/orbyStore';
import { BagFooter } from './BagFooter';
import { BagItemRow } from './BagItemRow';
import { RemovalDialog } from './RemovalDialog';

declare module '../services/navigation' {
  interface RouteParams {
    Bag: BagParams | undefined;
  }
}

interface BagParams {
  /** Name of the previous route. */
  readonly origin?: string;
  /** SKU that was just added to the bag. */
  readonly sku?: Sku;
}

const refusals: Readonly<Record<Refusal, string>> = {
  failed: 'Não foi possível alterar sua sacola. Tente novamente.',
  inPayment: 'A troca desta sacola ainda pode ser concluída. Espere um minuto antes de alterá-la.',
};

/** Height in points of an item whose name fits on one line. */
const ITEM_HEIGHT = 133;

const explore = () => navigate('Explore');

/** Replaces the bag with the catalogue, so that "back" doesn't return to a closed bag. */
function replaceWithExplore() {
  const isBelow = navigationRef.getRootState()?.routes.some(({ name }) => name === 'Explore');
  // In the standalone app "Explore" is a tab, so it always exists.
  if (isBelow || isStandalone) explore();
  else replace('Explore');
}

export function BagPage({ route }: PageProps<'Bag'>) {
  const { origin, sku } = route.params ?? {};
  const bag = useOrbySelector((state) => state.bag);
  const { data, loading, isUpdating, idItemUpdated, refreshing, error, refusal } = bag;
  const { memberNumberContext } = useMain();
  const { trackAdjustEvent } = useAnalytics();
  const dispatch = useOrbyDispatch();
  const isFocused = useIsFocused();
  const [itemToRemove, setItemToRemove] = useState<BagItem>();
  // Hides the old content until the prize that was just added is in the bag.
  const [isAdding, setAdding] = useState(!!sku);
  if (isAdding && !loading) setAdding(false);

  // A double tap on the button of the prize would skip this page.
  useSpendingPageGuard();
  useEffect(() => trackAdjustEvent('z9tdvc'), [trackAdjustEvent]);
  const load = useCallback(() => void dispatch(loadItemsBag()), [dispatch]);
  useFocusEffect(
    useCallback(() => {
      // While a prize is being added, the response to that request brings the whole bag.
      if (!orbyStore.getState().bag.loading) load();
      dispatch(loadBalance(memberNumberContext));
    }, [load, dispatch, memberNumberContext]),
  );
  useEffect(() => {
    // Read from the store, since the effect above may have started to load the bag.
    const now = orbyStore.getState().bag;
    const isBusy = now.loading || now.isUpdating || now.isDeleting;
    if (isFocused && !isBusy && !now.error && now.data.length === 0) replaceWithExplore();
  }, [isFocused, bag]);

  const hasContent = data.length > 0 && !isAdding;
  return (
    <View style={styles.page}>
      <Header
        titleCenter={isAdding ? 'Sacola' : `Sacola ${data.length}`}
        iconRight={{ iconSource: 'times', onPress: origin === 'Home' ? () => resetTo('Home') : replaceWithExplore }}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={load} />}
        style={styles.body}
        contentContainerStyle={styles.content}
      >
        {data.some(isSoldOut) && <SoldOutBar />}
        {refusal && (
          <View role="alert">
            <MessageBar status="warning" text={refusals[refusal]} />
          </View>
        )}
        {loading && !hasContent && (
          // Where the new prize will be, above those that are already in the bag.
          <View style={{ height: ITEM_HEIGHT, marginBottom: ITEM_HEIGHT * data.length }}>
            <LoadingSticks />
          </View>
        )}
        <View role="list">
          {(hasContent ? data : []).map((item) => (
            <BagItemRow
              key={item.commerceItemId}
              item={item}
              isBusy={isUpdating && idItemUpdated === item.commerceItemId}
              onQuantity={(quantity) => dispatch(updateItemsFromCart({ id: item.commerceItemId, quantity }))}
              onRemove={() => setItemToRemove(item)}
            />
          ))}
        </View>
        {error && !loading && (
          <View style={styles.failure}>
            <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={load} />
          </View>
        )}
        {(hasContent || loading) && (
          <Button
            small
            iconLeft
            iconSource="plus"
            buttonBackgroundColor="primaryLight"
            text="Adicionar zure itens"
            onPress={explore}
            style={styles.more}
          />
        )}
      </ScrollView>
      <BagFooter onConfirm={() => navigate('ExchangeMultiItems', { sku })} />
      <RemovalDialog item={itemToRemove} onClose={() => setItemToRemove(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  body: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 20 },
  failure: { padding: 16 },
  more: { width: 220, alignSelf: 'center', marginTop: 20 },
});
