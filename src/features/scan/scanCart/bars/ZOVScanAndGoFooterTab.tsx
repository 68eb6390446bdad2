/*
 * Draws the footer of a bottom tab navigator, one button per route. The route's options give the
 * button's text and icon, while the cart's route shows the live count and total from `useCartSum`
 * instead. A press first goes out as a `tabPress` event and then, unless it is prevented, becomes
 * a navigation action. The footer lies over the screens, so their content needs `FooterRoom` at
 * its end to stay reachable.
 */
import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFootButton } from '@/components/buttons/useFootButton';
import { ZOVFooter } from '@/components/screen/ZOVFooter';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVScanGoFooterEnum } from '@/core/enums/ZOVScanGoFooterEnum';
import type { TextKey } from '@/core/getText';
import { getText } from '@/core/getText';
import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { CartCount } from './CartCount';
import { useCartSum } from './useCartSum';
import { CART_FOOTER_HEIGHT } from './ZOVScanCartFooterBar';
import { ZOVScanFooterButton } from './ZOVScanFooterButton';

/** Options of a tab's route that define its button. */
export interface ScanTabOptions extends BottomTabNavigationOptions {
  readonly name?: TextKey;
  readonly icon?: IconName;
}

/** Spacer as high as the footer, which covers the bottom of every tab. */
export function FooterRoom() {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: CART_FOOTER_HEIGHT + bottom }} />;
}

/** Footer of a visit that combines scan and go with the coffee menu. */
export function ZOVScanAndGoFooterTab({ state, navigation, descriptors }: BottomTabBarProps) {
  // The inset is added to the height and taken off again as padding, so the buttons keep their 70
  // points. With an inset of 34 the footer is 104 high, and its lowest 34 stay empty.
  const { bottom } = useSafeAreaInsets();
  const { amount, total, spoken } = useCartSum();
  useFootButton(CART_FOOTER_HEIGHT + bottom);

  // The event is sent for the focused tab too, so that its screen can react to a second press. A
  // listener that calls `preventDefault` stops the change of tab.
  const press = ({ key, name }: { readonly key: string; readonly name: string }, isFocused: boolean) => {
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!isFocused && !defaultPrevented) {
      // The target is this navigator's own state key, so the action is handled here and not by
      // another navigator that has a route of the same name.
      navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
    }
  };

  return (
    <ZOVFooter
      role="navigation"
      style={[styles.footer, { height: CART_FOOTER_HEIGHT + bottom, paddingBottom: bottom }]}
    >
      {state.routes.map((route, at) => {
        // The library types the options without `name` and `icon`, hence the cast. A route without
        // a descriptor gets an empty object, so destructuring still works, and the icon falls back
        // to the cart.
        const { name, icon = 'shopping-cart' } = (descriptors[route.key]?.options ?? {}) as ScanTabOptions;
        const isFocused = at === state.index;
        // The cart's button shows the total as its text, so its name is heard only through the
        // label, followed by the units and the total.
        const isCart = route.name === SCAN_AND_GO_STACK.SCREEN.CART;
        return (
          <ZOVScanFooterButton
            key={route.key}
            onPress={() => press(route, isFocused)}
            tab={ZOVScanGoFooterEnum.CART_TAB}
            focused={isFocused}
            accessibilityLabel={isCart ? `${getText(name)}, ${spoken}` : name}
          >
            {isCart ? <CartCount isSmall count={amount} /> : <ZOVIcon name={icon} size={22} style={styles.icon} />}
            <ZOVText
              v4
              medium={!isCart}
              semiBold={isCart}
              accessible={false}
              numberOfLines={1}
              allowFontScaling={false}
              textKey={isCart ? total : name}
              style={styles.text}
            />
          </ZOVScanFooterButton>
        );
      })}
    </ZOVFooter>
  );
}

const styles = createStyles({
  footer: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: '$primaryColorV2Colors' },
  icon: { color: '$tertiaryFontColor' },
  text: {
    marginTop: 4,
    fontSize: 14,
    lineHeight: 20,
    color: '$tertiaryFontColor',
    fontVariant: ['tabular-nums'],
  },
});
