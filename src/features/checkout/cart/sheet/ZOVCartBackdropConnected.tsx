import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { BackHandler, View } from 'react-native';
import { useStore } from 'react-redux';

import { CartAnalytics } from '@/analytics/events/CartAnalytics';
import { useFootButton } from '@/components/popups/useFootButton';
import { ScreenErrorBoundary } from '@/components/screen/ScreenErrorBoundary';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { Sheet, type SheetHandle } from '@/platform/sheet/Sheet';
import { sheet } from '@/theme/sheet';

import { closeCartIfReadySuccess, openCartIfReadySuccess, sync } from '../actions';
import { CartBackdropContext } from '../contexts';
import { selectBasketGroup } from '../selectors';
import { CART_BUTTON_HEIGHT, CART_FOOTER_HEIGHT, useCartEdges } from './footerHeight';
import { ZOVCart } from './ZOVCart';
import { ZOVCartFooter } from './ZOVCartFooter';

const atRest = { isOpen: false, isSnapping: false };

/** The cart above a screen of the shop: a bar at the bottom that opens as a sheet. */
export function ZOVCartBackdropConnected({ onToggle }: { readonly onToggle?: (isOpen: boolean) => void }) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const { willCartBeOpened, willCartBeClosed } = useAppSelector(({ cart }) => cart);
  const panel = useRef<SheetHandle>(null);
  const [state, setState] = useState(atRest);
  const { isOpen, isSnapping } = state;

  const closeCart = useCallback(() => panel.current?.close(), []);
  const move = useCallback(() => {
    setState((last) => ({ ...last, isSnapping: true }));
    // Applies the app's coupon before the customer can go on to the payment: it changes the total.
    if (!isOpen && !isSnapping) dispatch(sync());
  }, [dispatch, isOpen, isSnapping]);
  const rest = useCallback(
    (isNowOpen: boolean) => {
      setState({ isOpen: isNowOpen, isSnapping: false });
      onToggle?.(isNowOpen);
      if (isNowOpen) return;
      CartAnalytics.closeCart({ baskets: selectBasketGroup(store.getState())?.baskets, appOrigin: undefined });
    },
    [store, onToggle],
  );

  // Several screens of a stack have a sheet: the focused one opens, and any open one closes.
  useEffect(() => {
    if (!willCartBeOpened || !isFocused) return;
    dispatch(openCartIfReadySuccess());
    panel.current?.open();
  }, [willCartBeOpened, isFocused, dispatch]);
  useEffect(() => {
    if (!willCartBeClosed || willCartBeOpened) return;
    dispatch(closeCartIfReadySuccess());
    if (isOpen) panel.current?.close();
  }, [willCartBeClosed, willCartBeOpened, isOpen, dispatch]);

  // The back button closes the sheet before it leaves the screen.
  useEffect(() => {
    if (!isOpen || !isFocused) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      closeCart();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen, isFocused, closeCart]);

  const toggle = useCallback(() => (isOpen ? panel.current?.close() : panel.current?.open()), [isOpen]);
  const context = useMemo(() => state, [state]);
  const { top, bottom } = useCartEdges();
  const barHeight = CART_FOOTER_HEIGHT + bottom;
  useFootButton(isOpen ? CART_BUTTON_HEIGHT + bottom : barHeight);
  return (
    <>
      <View style={{ height: barHeight }} />
      <Sheet
        ref={panel}
        headHeight={barHeight}
        top={top}
        onMove={move}
        onRest={rest}
        style={styles.sheet}
        renderHead={(position) => <ZOVCartFooter isOpen={isOpen} onPress={toggle} position={position} />}
      >
        <CartBackdropContext.Provider value={context}>
          <ScreenErrorBoundary screenName="cart">
            <ZOVCart closeCart={closeCart} />
          </ScreenErrorBoundary>
        </CartBackdropContext.Provider>
      </Sheet>
    </>
  );
}

const styles = sheet({ sheet: { backgroundColor: '$pearlV2Colors' } });
