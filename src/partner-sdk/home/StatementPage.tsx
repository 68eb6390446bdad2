/*
 * Shows the member's statement and picks one of several views from the transaction provider's
 * state: loading, no activities, or the header with the list. Mounting the page starts the loads,
 * and unmounting it clears the list and the paging position, because both live in the provider and
 * outlast the page. The list's footer reads the same provider to fetch further pages.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { Images } from '../design-system/images/Images';
import { Link } from '../design-system/Link';
import { PaginationItems } from '../design-system/PaginationItems';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useAuth } from '../providers/AuthProvider';
import { useMain } from '../providers/MainProvider';
import { useStatusBarColor } from '../providers/StatusBarProvider';
import { goBackOrHome, navigate, resetTo } from '../services/navigation';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch } from '../store/hooks';
import { ValuePx } from '../utils/ValuePx';
import { ActivityRow } from './ActivityRow';
import { GoBackButton, StatementHeader } from './StatementHeader';
import { type Activity, useTransaction } from './TransactionProvider';

const { backgrounds, brands } = OrbyThemeDefault.colorsOrby;
/**
 * Paging position that is restored when the page is left, so the next visit counts from the first
 * page again.
 */
const FIRST_PAGE = 12;
/**
 * Used for the device's back button. It resets navigation to the home page, whereas the arrow on
 * the screen goes through goBackOrHome.
 */
const goHome = () => resetTo('Home');

/** Balance and activities of the member. */
export function StatementPage() {
  const { loading, noTransactions } = useTransaction();
  useStatementVisit();

  if (loading) {
    return (
      <View style={styles.page}>
        <Bar />
        <LoadingSticks />
      </View>
    );
  }
  // Checked after loading, so the invitation to start collecting can't appear while a request is
  // still running.
  if (noTransactions) return <NoActivities />;
  return (
    <View style={styles.page}>
      <StatementHeader onGoBack={goBackOrHome} />
      <Activities />
    </View>
  );
}

function useStatementVisit() {
  const { isLogged } = useAuth();
  const { memberNumberContext } = useMain();
  const { getTransaction, getPointsToExpire, setTransactionData, setOffset } = useTransaction();
  const dispatch = useOrbyDispatch();

  // An effect event reads the current values when it is called, which lets the effect below keep
  // an empty dependency list and run once per mount. The three loads start side by side and none
  // waits for another, so the balance can arrive before or after the activities.
  const begin = useEffectEvent(() => {
    if (!isLogged) navigate('Welcome');
    void getTransaction();
    void getPointsToExpire();
    dispatch(loadBalance(memberNumberContext));
  });
  // A layout effect, so that the first frame doesn't show the previous visit's list.
  useLayoutEffect(() => begin(), []);

  // After a visit that paged on to an offset of 36, this puts it back to 12 and empties the list.
  // Without it the next visit would start with old rows and a count that doesn't match the first
  // page.
  const forget = useEffectEvent(() => {
    setTransactionData([]);
    setOffset(FIRST_PAGE);
  });
  // The effect does nothing on mount. It only returns the cleanup, which runs on unmount because
  // the dependency list is empty.
  useEffect(() => () => forget(), []);

  useStatusBarColor('rgba(32, 180, 254, 1)');
  useBackPress(goHome);
}

/** Header shown without a balance. */
const Bar = () => (
  <View style={styles.bar}>
    <GoBackButton onPress={goBackOrHome} />
  </View>
);

function NoActivities() {
  return (
    <View style={styles.page}>
      <Bar />
      <View style={styles.middle}>
        <Images.emptyStatement width={ValuePx(270)} height={ValuePx(216)} />
        <Text align="center" colorName="grey5">
          As transações que você fizer em orby aparecerão aqui.
        </Text>
        <Link text="Comece a juntar pontos" iconRight icon="chevron-right" onPress={() => navigate('JoinOrby')} />
      </View>
    </View>
  );
}

const renderActivity = ({ item }: { item: Activity }) => <ActivityRow activity={item} />;
/**
 * Defined outside the list component so that its identity is stable. FlatList uses it as a
 * component type, and a new function on each render would remount every separator.
 */
const Line = () => <Separator style={styles.line} />;

function Activities() {
  const { transaction, getTransaction } = useTransaction();
  // The provider's value has distinct meanings here: null stands for a failed load and leads to
  // the retry view below, while an empty array renders nothing. The optional chaining lets null
  // pass this check and reach the next one.
  if (transaction?.length === 0) return null;
  if (transaction === null) {
    return (
      <ScrollView contentContainerStyle={styles.noList}>
        <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={() => void getTransaction()} />
      </ScrollView>
    );
  }
  // The footer is passed as a component rather than an element and takes its state from the
  // provider, so paging needs no props from here.
  return (
    <FlatList
      data={transaction}
      keyExtractor={(_, at) => String(at)}
      renderItem={renderActivity}
      ItemSeparatorComponent={Line}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <Text bold type="h4" role="heading" colorName="secondary" style={styles.title}>
          Histórico de atividades
        </Text>
      }
      ListFooterComponent={MoreActivities}
    />
  );
}

function MoreActivities() {
  const { hasMore, hasMoreFailed, offset, total, loadingGetMore, getMore } = useTransaction();
  // With nothing left to load, the list ends without a footer.
  if (!hasMore) return null;
  const more = () => void getMore();
  // A failed page replaces only the footer, so the rows already loaded stay on screen. Its button
  // calls the same function as the normal one.
  if (hasMoreFailed) {
    return (
      <View style={styles.failed}>
        <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={more} />
      </View>
    );
  }
  return (
    <PaginationItems viewedItems={offset} totalItems={total} label="itens" loading={loadingGetMore} onPress={more} />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  bar: { height: ValuePx(64), justifyContent: 'center', backgroundColor: brands.primary },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  noList: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 28 },
  list: { paddingTop: 28, paddingBottom: 24 },
  title: { marginHorizontal: 16 },
  line: { marginLeft: 16 },
  failed: { paddingHorizontal: 16, paddingVertical: 24 },
});
