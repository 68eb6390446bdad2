/*
 * Keeps the cart at hand over a shop screen, as a bar at the bottom that opens into a sheet. The
 * sheet reports when it moves and when it comes to rest; these two reports alone change the local
 * state, which the footer and the context inside the sheet receive. Requests from the store arrive
 * through a child without output, which calls the same open and close functions as the bar.
 * Setting off from the closed rest also dispatches `sync`.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { BackHandler, View } from 'react-native';
import { useStore } from 'react-redux';

import { CartAnalytics } from '@/analytics/events/CartAnalytics';
import { useFootButton } from '@/components/buttons/useFootButton';
import { ScreenErrorBoundary } from '@/components/screen/ScreenErrorBoundary';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { Sheet, type SheetHandle } from '@/platform/sheet/Sheet';
import { createStyles } from '@/theme/createStyles';

import { closeCartIfReadySuccess, openCartIfReadySuccess, sync } from '../actions';
import { CartBackdropContext } from '../contexts';
import { selectBasketGroup } from '../selectors';
import { CART_BUTTON_HEIGHT, CART_FOOTER_HEIGHT, useCartEdges } from './footerHeight';
import { ZOVCart } from './ZOVCart';
import { ZOVCartFooter } from './ZOVCartFooter';

interface Props {
  readonly onToggle?: (isOpen: boolean) => void;
}

const atRest = { isOpen: false, isSnapping: false };

interface RequestsProps {
  readonly isOpen: boolean;
  readonly onOpen: () => void;
  readonly onClose: () => void;
}

/** Opens and closes the sheet on request. Renders nothing, since each request reaches the sheets of all screens. */
function CartRequests({ isOpen, onOpen, onClose }: RequestsProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const willCartBeOpened = useAppSelector(({ cart }) => cart.willCartBeOpened);
  const willCartBeClosed = useAppSelector(({ cart }) => cart.willCartBeClosed);

  // Several screens of a stack have a sheet: the focused one opens, and any open one closes.
  useEffect(() => {
    // A request that finds the screen unfocused isn't dropped here: gaining focus runs the effect
    // again, and it opens the sheet if the flag is still set.
    if (!willCartBeOpened || !isFocused) return;
    dispatch(openCartIfReadySuccess());
    onOpen();
  }, [willCartBeOpened, isFocused, dispatch, onOpen]);
  useEffect(() => {
    // An opening request goes first; the closing one is taken up once that flag has dropped. The
    // answer is dispatched even if this sheet is already shut.
    if (!willCartBeClosed || willCartBeOpened) return;
    dispatch(closeCartIfReadySuccess());
    if (isOpen) onClose();
  }, [willCartBeClosed, willCartBeOpened, isOpen, dispatch, onClose]);

  // The back button closes the sheet before it leaves the screen.
  useEffect(() => {
    if (!isOpen || !isFocused) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onClose();
      // Marks the press as handled; otherwise it would go on to the navigation as well.
      return true;
    });
    return () => subscription.remove();
  }, [isOpen, isFocused, onClose]);
  return null;
}

/** The cart above a screen of the shop: a bar at the bottom that opens as a sheet. */
export const ZOVCartBackdropConnected = memo(function ZOVCartBackdropConnected({ onToggle }: Props) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const panel = useRef<SheetHandle>(null);
  const [state, setState] = useState(atRest);
  const { isOpen, isSnapping } = state;

  // Both functions read the ref when called and keep their identity, so neither the effects of the
  // requests nor the memoised content below run anew because of them.
  const openCart = useCallback(() => panel.current?.open(), []);
  const closeCart = useCallback(() => panel.current?.close(), []);
  // The condition lets only a move out of the closed rest through: the state then turns to
  // `isSnapping`, so further moves and the way back from open dispatch nothing.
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
      // Reads the store at this moment instead of subscribing to it, so changes of the baskets
      // don't redraw this component.
      CartAnalytics.closeCart({ baskets: selectBasketGroup(store.getState())?.baskets, appOrigin: undefined });
    },
    [store, onToggle],
  );

  // Each move and each rest change the state above. The unchanged element lets React skip the cart
  // then, and only readers of the context are redrawn.
  const content = useMemo(
    () => (
      <ScreenErrorBoundary screenName="cart">
        <ZOVCart closeCart={closeCart} />
      </ScreenErrorBoundary>
    ),
    [closeCart],
  );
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
        renderHead={(position) => (
          <ZOVCartFooter isOpen={isOpen} onPress={isOpen ? closeCart : openCart} position={position} />
        )}
      >
        <CartBackdropContext.Provider value={state}>{content}</CartBackdropContext.Provider>
      </Sheet>
      <CartRequests isOpen={isOpen} onOpen={openCart} onClose={closeCart} />
    </>
  );
});

const styles = createStyles({ sheet: { backgroundColor: '$pearlV2Colors' } });
