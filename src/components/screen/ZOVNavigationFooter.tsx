/*
 * Draws a bar of five buttons over a tinted background image and passes each press to a handler
 * from the caller. The three `pushTo` buttons share one lock, which the first of them closes and
 * the return of the focus opens. Home and menu work without the lock.
 */
import { useEffect, useRef } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { images } from '#images';
import { createStyles } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';

import { NavigationFooterButton } from './NavigationFooterButton';

type Open = (() => void) | undefined;

export interface ZOVNavigationFooterProps {
  onHomePress: Open;
  openMenu: Open;
  pushToMyDiscout: Open;
  pushToQRCodeReader: Open;
  pushToEcom: Open;
  /**
   * Removes the handler of the shop button, whatever `pushToEcom` is.
   */
  isEcomDisabled: boolean;
  /**
   * Must turn false and then true again to release the lock, so the caller has to keep it up to
   * date.
   */
  isScreenFocused: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Colours that are left out are passed on as undefined.
   */
  theme?: {
    readonly footer?: {
      readonly backgroundColor?: string;
      readonly defaultIconsColor?: StyleVariable;
      readonly selectedIconColor?: StyleVariable;
      readonly storeButtonColor?: StyleVariable;
      readonly storeButtonIconColor?: StyleVariable;
    };
  };
}

/**
 * Footer for screens outside the tab bar. Further taps are ignored until the screen has the focus again, so that quick
 * taps open one screen.
 */
export function ZOVNavigationFooter({
  onHomePress,
  openMenu,
  pushToMyDiscout,
  pushToQRCodeReader,
  pushToEcom,
  isEcomDisabled,
  isScreenFocused,
  containerStyle,
  theme,
}: ZOVNavigationFooterProps) {
  // A ref changes at once, so a second tap sees it even before the next render. State would still
  // have its old value then.
  const isNavigating = useRef(false);
  // Runs on mounting and when the focus changes, not after each render. A handler wrapped in
  // `once` must therefore take the focus from this screen, or the lock stays closed.
  useEffect(() => {
    if (isScreenFocused) isNavigating.current = false;
  }, [isScreenFocused]);

  // The lock is common to the wrapped buttons: a tap on the discount and a quick one on the QR
  // code open only the discount. Handlers are wrapped only if they exist, so a missing one stays
  // undefined instead of becoming a function that fails when called.
  const once = (open: () => void) => () => {
    if (isNavigating.current) return;
    isNavigating.current = true;
    open();
  };
  // The empty object lets a footer without a theme pass through. The row then keeps the background
  // from its own style.
  const { backgroundColor, defaultIconsColor, selectedIconColor, storeButtonColor, storeButtonIconColor } =
    theme?.footer ?? {};

  return (
    <View style={[styles.footer, containerStyle]}>
      <Image
        source={images.BACKGROUND_NAVIGATION_FOOTER}
        resizeMode="cover"
        tintColor={backgroundColor}
        style={layout.ground}
      />
      <View style={[styles.row, !!backgroundColor && { backgroundColor }]}>
        <NavigationFooterButton
          icon="home"
          label="navigation-footer:home"
          onPress={onHomePress}
          isSelected
          color={selectedIconColor}
        />
        <NavigationFooterButton
          icon="discount"
          label="navigation-footer:discount"
          onPress={pushToMyDiscout && once(pushToMyDiscout)}
          color={defaultIconsColor}
          testID="icon-my-discount"
        />
        <NavigationFooterButton
          icon="shopping-cart"
          label="navigation-footer:ecom"
          accessibilityLabel="home-screen:footer:buy-button:accessibility"
          onPress={isEcomDisabled ? undefined : pushToEcom && once(pushToEcom)}
          isRound
          color={storeButtonIconColor}
          ground={storeButtonColor}
          testID="iconBuy"
        />
        <NavigationFooterButton
          icon="qr-code"
          label="navigation-footer:qr-code"
          accessibilityLabel="home-screen:footer:qr-code-button:accessibility"
          onPress={pushToQRCodeReader && once(pushToQRCodeReader)}
          color={defaultIconsColor}
          testID="icon-qr-code"
        />
        <NavigationFooterButton
          icon="menu2"
          label="navigation-footer:menu"
          onPress={openMenu}
          color={defaultIconsColor}
          testID="Menu"
        />
      </View>
    </View>
  );
}

/**
 * Takes the image out of the layout and stretches it over the whole footer. Being the first child,
 * it lies behind the row.
 */
const layout = StyleSheet.create({ ground: { position: 'absolute', width: '100%', height: '100%' } });

/**
 * The row gets 72 − 22 = 50 points of the height. The 22 points above it show only the background
 * image and whatever rises out of the row.
 */
const styles = createStyles({
  footer: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 72 },
  row: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: 22,
    backgroundColor: '$secondaryBackgroundColor',
  },
});
