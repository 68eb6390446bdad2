/*
 * Builds the home of the bank card: the card itself, its limit with a link to the invoice, and
 * round buttons to the help and the benefits. On mount it requests the card data and fills the top
 * bar with a title and the logout menu. The card and limit blocks get no data from here.
 */
import { useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { getText } from '@/core/getText';
import { pushToAttendance, pushToBenefits } from '@/core/navigation/nurOpenBankingStack';
import { useAppDispatch } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { fetchCardData } from '../actions';
import { MyCard } from '../card/MyCard';
import { MyLimit } from '../card/MyLimit';
import { RoundButton } from '../card/RoundButton';
import { LogoutOpenBanking } from './LogoutOpenBanking';

function CardHome({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  // `void` drops what dispatch returns, since React would take an effect's return value for a
  // cleanup function.
  useEffect(() => void dispatch(fetchCardData()), [dispatch]);
  // A layout effect runs before the screen is painted, so the title and the menu are requested
  // ahead of the first frame.
  useLayoutEffect(() => {
    // The text has places for a name and a brand. Both are filled with nothing, and `trim` removes
    // the spaces this may leave at the ends.
    const title = getText('nur-card:name:variant', { name: '', brand: '' }).trim();
    navigation.setParams({ topBar: { title: { text: title }, rightButtons: [{ component: LogoutOpenBanking }] } });
  }, [navigation]);

  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <ZOVCard base style={styles.card}>
        <MyCard />
      </ZOVCard>
      <MyLimit hasLinkToInvoice />
      <View style={styles.buttons}>
        <RoundButton icon="faq" text="attendance:page-name" onPress={pushToAttendance} />
        <RoundButton icon="starOutline" text="benefits:page:title" onPress={pushToBenefits} />
      </View>
    </ZOVScrollView>
  );
}

export const HomeScreenConnected = withBaseScreen(CardHome, {
  layout: { hasTabBar: false },
  reportsOpening: { screenName: 'cartoes:gestao:home', pageType: 'cartoes-gestao' },
});

const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, gap: 12 },
  card: { padding: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginTop: 12 },
});
