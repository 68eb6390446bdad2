/*
 * Shows the balances of coins and points, and below them either the button to convert or a message
 * that there is too little to convert. The coin balance is requested on mount and then at the
 * interval held by the provider, as long as this page is the one marked for refreshing. A spinner
 * takes the place of the button until coins and points have been loaded once. Opening the
 * conversion page moves the mark there, which stops the timer here.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { IconButton } from '../design-system/IconButton';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { navigate } from '../services/navigation';
import { useOrbySelector } from '../store/hooks';
import { formatToThousand } from '../utils/formatToThousand';
import { ValuePx } from '../utils/ValuePx';
import { CoinBalanceCard } from './CoinBalanceCard';
import { useCoinPage, useCoinNavigation } from './useCoinNavigation';
import { useZovoZive } from './ZovoZiveProvider';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

/** The member's coins, with the button to convert. */
export function ZovoZiveHomePage() {
  const { finalBalance } = useZovoZive();
  const hasLoaded = useFreshBalance();
  useCoinPage('/quon_coin_home', brands.yellow);
  useBackPress(useCoinNavigation().goToStart);
  return (
    <View style={styles.page}>
      <Header titleCenter="Zovozive" ComponentLeft={BackButton} style={styles.header} />
      <ScrollView contentContainerStyle={styles.content}>
        <CoinBalanceCard />
        <Text align="center">
          Saldo orby <Text bold>{formatToThousand(finalBalance)} pts</Text>
        </Text>
        {hasLoaded ? <Ways /> : <ActivityIndicator size="small" color={brands.secondary} aria-label="Carregando" />}
      </ScrollView>
    </View>
  );
}

/** Loads the balance now and at the interval that the back-end sends. Returns true once coins and points are loaded. */
function useFreshBalance() {
  const { getZovoZiveBalance, millisecondsToRefresh, refreshRequestOnPage } = useZovoZive();
  const isLoadingPoints = useOrbySelector(({ balance }) => balance.loading);
  const [isFetched, setFetched] = useState(false);
  const isShown = refreshRequestOnPage.zovoZiveHome;

  // The mark is a dependency so that the balance is requested again when the member comes back
  // from the conversion page, even if this page stayed mounted. The flag is set once the request
  // has ended and is not reset by later ones.
  useEffect(() => {
    void getZovoZiveBalance().then(() => setFetched(true));
  }, [isShown, getZovoZiveBalance]);
  // A new interval triggers no request itself: an interval that changes with each response would cause an endless loop.
  useEffect(() => {
    if (!isShown) return undefined;
    // When a response brings a different interval, the effect runs again and the new timer counts
    // from that moment.
    const timer = setInterval(() => void getZovoZiveBalance(), millisecondsToRefresh);
    return () => clearInterval(timer);
  }, [isShown, getZovoZiveBalance, millisecondsToRefresh]);

  // Waits for the points too: until they are loaded, the balance seems too low.
  const [hasLoaded, setLoaded] = useState(false);
  // Setting state during rendering is allowed here because the condition is false as soon as
  // hasLoaded is true. The value never returns to false, so later refreshes don't replace the
  // button with the spinner.
  if (!hasLoaded && isFetched && !isLoadingPoints) setLoaded(true);
  return hasLoaded;
}

function Ways() {
  const { buyDisabled, updateRefreshRequestOnPage } = useZovoZive();
  // A single coin is enough to get the button, even with too few points, because it can be
  // converted in the other direction.
  if (buyDisabled) {
    return (
      <View style={styles.none}>
        <Images.coinsMissing width={ValuePx(225)} height={ValuePx(180)} />
        <Text type="cap1" align="center">
          {'Que pena, você ainda não possui\nsaldo orby o suficiente.'}
        </Text>
        <Text bold align="center">
          {'Alcance 1.000 orby e comece\na converter em Dididirid.'}
        </Text>
      </View>
    );
  }
  // The mark has to move together with the navigation: without it the conversion page would not
  // renew its price, and this page would go on requesting the balance.
  const open = () => {
    updateRefreshRequestOnPage('ZovoZiveConversion');
    navigate('ZovoZiveConversion');
  };
  return <Button text="Converter" onPress={open} style={styles.convert} />;
}

/**
 * Defined at module level so that the header receives the same component on each render; one
 * created inside the page would be mounted anew every time.
 */
function BackButton() {
  const { goToStart } = useCoinNavigation();
  return (
    <View style={styles.back}>
      <IconButton
        iconSource="chevron-left"
        accessibilityLabel="Voltar"
        accessibilityHint="Voltar"
        testID="Voltar"
        onPress={goToStart}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brands.yellow },
  header: { backgroundColor: brands.yellow },
  back: { width: ValuePx(32) },
  content: { gap: 24, padding: 16, paddingBottom: 32 },
  convert: { backgroundColor: greys.white },
  none: { alignItems: 'center', gap: 12 },
});
