/*
 * Builds small navigators, each opened on a screen wrapped by withBaseScreen, to show the top bar
 * in many settings. The phone function turns a top bar description and optional content into a
 * component, and phones receives those components keyed by the name of the state. All of them
 * share one fixed store and one set of screen metrics. For the scrolling states the content is
 * Scrolled, which moves the screen's scroll view with timers after mounting, so their final look
 * comes up to a second later.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect } from 'react';
import { Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import type { ScreenParams, TopBarParams } from '@/components/screen/ScreenParams';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { OrderTrackingSectionConnected } from '@/features/home/homeModules/sections/OrderTrackingSection';
import { createStyles } from '@/theme/createStyles';

import { phones } from './Phones';

const ignore = () => {};
/**
 * The reducer ignores both state and action, so whatever is dispatched, the last order keeps the
 * id 4821.
 */
const store = createStore(() => ({ app: {}, appSettings: {}, myOrders: { lastOrder: { id: 4821 } } }));
const insets = { top: 44, right: 0, bottom: 34, left: 0 };
/**
 * Passing initial metrics lets SafeAreaProvider render its children at once, with fixed insets of
 * 44 above and 34 below, without waiting for a measurement.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets };

/**
 * Twelve cards make the content taller than the 844 frame. A card is at least 64 + 2 × 12 = 88
 * high, so the column takes 12 × 88, plus 11 gaps of 12, plus 32 of padding, or 1220.
 */
const Cards = () => (
  <View style={styles.cards}>
    {Array.from({ length: 12 }, (_, card) => (
      <View key={card} style={styles.card}>
        <View style={styles.picture} />
        <ZOVText v4 textKey="Café torrado e moído 500 g" style={styles.text} />
      </View>
    ))}
  </View>
);

/** A navigator with two screens, so that the upper one has a back button. */
function phone(topBar: TopBarParams, Content: ComponentType<ScreenProps> = Cards, layout: ScreenParams['layout'] = {}) {
  // The navigator and the wrapped screen are made once per call, outside the returned component.
  // Made inside it, they would be new component types on every render, and React would remount the
  // whole tree and lose the scroll position.
  const Stack = createNativeStackNavigator();
  const Screen = withBaseScreen(Content, { topBar, layout });
  // Index 1 starts on the second route with home already beneath it, so there is a screen to go
  // back to without any navigation taking place.
  const state = { index: 1, routes: [{ name: 'home' }, { name: 'screen' }] };
  return () => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <NavigationContainer initialState={state} documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="home" component={Cards} />
            <Stack.Screen name="screen" component={Screen} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>
  );
}

/**
 * The const assertion keeps the icon as the literal 'search' where a plain object would widen it
 * to string.
 */
const search = { icon: 'search', onPress: ignore, accessibilityLabel: 'Buscar' } as const;
/**
 * Spread after search into a new object, this colours the button for one state and leaves the
 * shared search button as it was.
 */
const white = { color: 'white' };

/** Scrolls step by step, as a customer does. */
function Scrolled({ to }: { to: readonly number[] }) {
  // The effect depends on the identity of the array, so pass a constant such as down or up. An
  // array written inline would be new on each render and would start the steps again.
  useEffect(() => {
    const list = document.querySelector('[data-testid="scrollBaseScreen"]');
    // Steps are 200 ms apart and the first waits too: down moves at 200, 400 and 600 ms, and up
    // ends at 1000 ms. If the list wasn't found, the timers do nothing.
    to.forEach((top, step) => setTimeout(() => list && (list.scrollTop = top), 200 * (step + 1)));
  }, [to]);
  return <Cards />;
}
const down = [30, 90, 200];
/**
 * Goes down as far as 200 and then back by 10 and 40, so the last movements are upward while the
 * list is still well away from its top.
 */
const up = [30, 90, 200, 190, 150];

/**
 * The phone calls run while the module loads, but the components they return read the styles below
 * only when rendered. The scrolling states pass an arrow function as content, which is also
 * created just once and so stays the same component.
 */
export const KitFrame = phones({
  default: phone({ title: { text: 'Meus endereços' } }),
  buttons: phone({
    title: { text: 'Ofertas da semana em todas as lojas da cidade' },
    rightButtons: [search, { component: () => <ZOVIcon name="cart" /> }],
  }),
  'no back': phone({ title: { text: 'Menu' }, hideBackButton: true }),
  store: phone({
    type: ZOVEcomTypeEnum.STORE,
    title: { text: 'Hortifruti' },
    rightButtons: [{ ...search, ...white }],
  }),
  adega: phone({ type: ZOVEcomTypeEnum.ADEGA, title: { text: 'Vinhos' }, rightButtons: [{ ...search, ...white }] }),
  'same hour': phone({ type: ZOVEcomTypeEnum.SAME_HOUR, title: { text: 'Entrega rápida' } }),
  cozivo: phone({ type: ZOVEcomTypeEnum.COZIVO_ORDERS, title: { text: 'Encomendas' }, backButtonIcon: 'close' }),
  panel: phone({
    title: { text: 'Compra guiada' },
    collapse: { component: () => <Text style={{ padding: 16 }}>Escolha a loja e a forma de entrega.</Text> },
  }),
  'order to follow': phone({ title: { text: 'Início' } }, OrderTrackingSectionConnected),
  'hides on scroll': phone({ title: { text: 'Ofertas' }, hideOnScroll: true }),
  'scrolled down': phone({ title: { text: 'Ofertas' }, hideOnScroll: true }, () => <Scrolled to={down} />),
  'scrolled up': phone({ title: { text: 'Ofertas' }, hideOnScroll: true }, () => <Scrolled to={up} />),
});

/**
 * Strings that begin with a dollar sign name theme values, which is why this goes through
 * createStyles and not the plain StyleSheet.
 */
const styles = createStyles({
  cards: { padding: 16, gap: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
  },
  picture: { width: 64, height: 64, borderRadius: 8, backgroundColor: '$silverV2Colors' },
  text: { fontSize: 14 },
});
