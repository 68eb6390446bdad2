import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Avatar } from '../account/Avatar';
import { CommerceContent } from '../content/CommerceContent';
import { useContentPage } from '../content/ProductOptionsProvider';
import { Button } from '../design-system/Button';
import { OrbyThemeDefault } from '../design-system/theme';
import { useParams } from '../entry/ParamsProvider';
import { BagBottomMenu } from '../prize/BagBottomMenu';
import { useMain } from '../providers/MainProvider';
import { useStatusBar } from '../providers/StatusBarProvider';
import { useUser } from '../providers/UserProvider';
import { navigate } from '../services/navigation';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch, useOrbySelector } from '../store/hooks';
import { contentPage } from '../utils/content';
import { BalanceCardEmb } from './BalanceCardEmb';
import { HeaderDynamic } from './HeaderDynamic';
import { ServiceMenu } from './ServiceMenu';

/** Where members arrive. */
export function HomePage() {
  const { onGoBack } = useParams();
  const { memberNumberContext } = useMain();
  const { getUser } = useUser();
  const { setStatusBarColor } = useStatusBar();
  const { balanceFormated, error, loading } = useOrbySelector((state) => state.balance);
  const hasBag = useOrbySelector(({ bag }) => bag.cartAmount > 0);
  const dispatch = useOrbyDispatch();
  const { productOptions, loading: isContentLoading } = useContentPage(contentPage.HOME);

  const reloadBalance = useCallback(() => {
    if (memberNumberContext) dispatch(loadBalance(memberNumberContext));
  }, [dispatch, memberNumberContext]);

  useFocusEffect(
    useCallback(() => {
      void setStatusBarColor('rgba(0, 0, 0, 0.0)');
      reloadBalance();
      void getUser();
    }, [setStatusBarColor, reloadBalance, getUser]),
  );

  return (
    <View style={styles.page}>
      <HeaderDynamic onPress={onGoBack} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.avatar}>
          <Avatar />
        </View>
        <BalanceCardEmb
          balance={balanceFormated}
          onRetry={error && !loading ? reloadBalance : undefined}
          handleNavigateToExtract={() => navigate('Extract')}
        />
        <ServiceMenu />
        <CommerceContent productOptions={productOptions} isLoading={isContentLoading} contentPage={contentPage.HOME} />
        <View style={styles.action}>
          <Button text="Explorar prêmios" iconRight iconSource="chevron-right" onPress={() => navigate('Explore')} />
        </View>
      </ScrollView>
      {hasBag && <BagBottomMenu origin="Home" />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { paddingBottom: 8 },
  avatar: { marginHorizontal: 16, marginTop: 4, marginBottom: 16 },
  action: { padding: 16 },
});
