/*
 * Form for converting between points and coins: the member types an amount, picks a direction,
 * sees the fee and the result, and confirms. Amount, quote and error are derived on each render
 * from the typed text and from the balances, fees and price in the coin context. The price is
 * requested again every minute while this page is the one marked for refreshing. Confirming hands
 * the values to the order hook, and going back passes the mark to the coin home page.
 */
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';
import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';

import { LoadingSticks } from '../components/LoadingSticks';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { MessageBar } from '../design-system/MessageBar';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { TextField } from '../design-system/TextField';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBack, navigationRef, type PageProps } from '../services/navigation';
import { CONVERSION_TYPE, type ConversionType, isConvertible, validateAmount, quote } from './conversion';
import { ConversionSummary, CostLine } from './ConversionSummary';
import { ConversionTypes } from './ConversionTypes';
import { useCoinPage, useCoinNavigation } from './useCoinNavigation';
import { type ConversionParams, useOrder } from './useOrder';
import { useZovoZive } from './ZovoZiveProvider';

/**
 * Merges the params of this page into the shared interface. They are undefined when the page is
 * opened from the coin home page, and partial because a retry fills in only what it has.
 */
declare module '../services/navigation' {
  interface RouteParams {
    ZovoZiveConversion: Partial<ConversionParams> | undefined;
  }
}

const { backgrounds } = OrbyThemeDefault.colorsOrby;
const { ORBY_TO_QUON_COIN, QUON_COIN_TO_ORBY } = CONVERSION_TYPE;
const PRICE_LASTS_MS = 60_000;

const wholeNumber = { precision: 0, separator: ',', delimiter: '.', unit: '', suffixUnit: '' };
/**
 * The lengths count the dots too: 7 characters for points, up to 999.999, and 11 for coins, up to
 * 999.999.999.
 */
const fields = {
  [ORBY_TO_QUON_COIN]: { label: 'Orby', testID: 'orby', maxLength: '999.999'.length },
  [QUON_COIN_TO_ORBY]: { label: 'Zovozive', testID: 'quon', maxLength: '999.999.999'.length },
} as const;

/** Initial direction and amount: those of the refused conversion after a retry. */
function startOf({ conversionType, orbyInputValue, zovoZiveInputValue }: Partial<ConversionParams>) {
  // Each direction accepts only its own amount. Coins to points with the amount 50 starts with
  // exactly that; without an amount it falls through to the default, points to coins with an empty
  // field.
  if (conversionType === QUON_COIN_TO_ORBY && zovoZiveInputValue) return [conversionType, zovoZiveInputValue] as const;
  return [ORBY_TO_QUON_COIN, conversionType === ORBY_TO_QUON_COIN && orbyInputValue ? orbyInputValue : ''] as const;
}

/** Converts points to coins, or coins to points. */
export function ZovoZiveConversionPage({ route }: PageProps<'ZovoZiveConversion'>) {
  const coins = useZovoZive();
  // The initialiser runs once, so params that change later don't overwrite what the member has
  // typed.
  const [[firstType, firstAmount]] = useState(() => startOf(route.params ?? {}));
  const [type, setType] = useState<ConversionType>(firstType);
  const [typed, setTyped] = useState<string>(firstAmount);
  const [isChecked, setChecked] = useState(false);
  const order = useOrder();
  const leave = useBackNavigation();
  useCoinPage('/quon_coin_buy', backgrounds.lightDefault);
  const retryRates = useRates();

  // An empty field becomes 0 here, so quote and validation always get a number.
  const amount = Number(typed);
  const { fee, net, receivable } = quote(type, amount, coins);
  // A mistake is shown only after the field has lost focus, and disappears when it gets focus
  // again or another direction is chosen.
  const mistake = isChecked ? validateAmount(type, amount) : undefined;
  // The amount is cleared because its unit changes with the direction; 5000 points would otherwise
  // be read as 5000 coins.
  const choose = (next: ConversionType) => {
    setType(next);
    setTyped('');
    setChecked(false);
  };

  // This flag is set while the provider sends an order, so the button can't be pressed twice. The
  // typed amount survives, since its state belongs to this component and not to the form that is
  // replaced.
  if (coins.loading) {
    return (
      <View style={styles.page}>
        <LoadingSticks />
      </View>
    );
  }
  return (
    <KeyboardRoom style={styles.page}>
      <Header titleCenter="Converter" iconLeft={{ iconSource: 'chevron-left', onPress: leave }} />
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.room} contentContainerStyle={styles.content}>
        <Text bold type="h3" colorName="secondary" role="heading">
          Qual valor ?
        </Text>
        <TextField
          {...fields[type]}
          type="money"
          options={wholeNumber}
          includeRawValueInChangeText
          value={typed}
          onChangeText={(_, raw) => setTyped(Number.isNaN(raw) ? '' : String(raw))}
          onFocus={() => setChecked(false)}
          onBlur={() => setChecked(true)}
          status={mistake ? 'error' : 'default'}
          message={mistake}
        />
        <ConversionTypes type={type} onChoose={choose} />
        <CostLine type={type} net={net} fee={fee} />
        {retryRates && (
          <MessageBar
            status="warning"
            text="Não foi possível carregar a cotação. Toque para tentar novamente."
            onPress={retryRates}
          />
        )}
        <Separator />
        <ConversionSummary type={type} amount={amount} receivable={receivable} />
      </ScrollView>
      <View style={styles.action}>
        <Button
          text="Confirmar"
          iconLeft
          iconSource="check-circle"
          buttonBackgroundColor="green"
          disabled={!isConvertible(type, amount, coins, coins)}
          onPress={() => void order(type, amount, receivable)}
        />
      </View>
    </KeyboardRoom>
  );
}

/**
 * Loads the fees once, and the price repeatedly while the page is active. Returns a function to load both again if one
 * of them is missing, since nothing can be converted then.
 */
function useRates() {
  const { price, orbyFee, loadingRates, loadingPrices, getFees, getPrices, refreshRequestOnPage } = useZovoZive();
  const isShown = refreshRequestOnPage.zovoZiveConversion;
  // Becomes true when the first request for the fees has ended. Without it, the warning would
  // already show on the first render, when nothing has been requested yet.
  const [hasAsked, setAsked] = useState(false);
  // The void operator makes the effect return undefined; React would otherwise receive a promise
  // where it expects a cleanup function.
  useEffect(() => void getFees().then(() => setAsked(true)), [getFees]);
  // The price is requested on each run of this effect, even if the page isn't marked; only the
  // timer depends on the mark. The cleanup stops the old timer before a new one starts.
  useEffect(() => {
    void getPrices();
    if (!isShown) return undefined;
    const timer = setInterval(() => void getPrices(), PRICE_LASTS_MS);
    return () => clearInterval(timer);
  }, [isShown, getPrices]);

  // Undefined hides the warning. The provider turns a price or fee of 0 into null, so 0 counts as
  // missing here as well.
  if (!hasAsked || loadingRates || loadingPrices || (price && orbyFee)) return undefined;
  return () => {
    void getFees();
    void getPrices();
  };
}

/** Returns the handler for "back", also used for the phone's back button. It does nothing while an order is being sent. */
function useBackNavigation() {
  const { loading, updateRefreshRequestOnPage } = useZovoZive();
  const { goToStart } = useCoinNavigation();
  const leave = useCallback(() => {
    if (loading) return;
    if (!navigationRef.canGoBack()) return goToStart();
    // Moving the mark before going back ends the price timer of this page and makes the home page
    // request the coin balance again.
    updateRefreshRequestOnPage('ZovoZiveHome');
    goBack();
  }, [loading, updateRefreshRequestOnPage, goToStart]);
  useBackPress(leave);
  return leave;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  room: { flex: 1 },
  content: { gap: 16, padding: 16, paddingBottom: 24 },
  action: { padding: 16, paddingTop: 8 },
});
