/*
 * Shows the back button of a top bar and, on a press, either calls the given handler or hides its
 * icon and goes back. The hidden state ends when the surrounding screen gets the focus again. The
 * icon's colour comes from the caller, the shop or the brand, in that order.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, type HostInstance, StyleSheet, type TextStyle } from 'react-native';

import { setInitialFocusAccessibility } from '@/core/accessibility/setInitialFocusAccessibility';
import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import { withTheme } from '@/theme/withTheme';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';

export interface ZOVHeaderBackButtonProps {
  navigation: { canGoBack: () => boolean; goBack: () => void };
  /** Shop whose top bar contains the button. */
  type: ZOVEcomTypeEnum | undefined;
  /** Replaces the default, which goes back. */
  onBackButtonPress?: ((event: GestureResponderEvent) => void) | undefined;
  accessibilityLabel?: string | undefined;
  testID?: string | undefined;
  iconName?: IconName | undefined;
  iconSize?: number | undefined;
  /**
   * Takes the place of the shop's colour, even for a shop that has one.
   */
  backButtonIconColor?: Pick<TextStyle, 'color'> | undefined;
}

export function ZOVHeaderBackButton({
  navigation,
  type,
  onBackButtonPress,
  accessibilityLabel = 'accessibility:back-button',
  testID,
  iconName = 'chevron-left',
  iconSize = 28,
  backButtonIconColor,
}: ZOVHeaderBackButtonProps) {
  // Gives the accessibility helper the host element to focus.
  const button = useRef<HostInstance>(null);
  const [isVisible, setVisible] = useState(true);

  // Runs once after mounting, when the ref is filled. `void` keeps the helper's result from being
  // taken for a cleanup function.
  useEffect(() => void setInitialFocusAccessibility(button), []);
  // A tab's screen stays mounted when the customer leaves it, and needs its button again.
  const screen = use(NavigationContext);
  // `addListener` returns the function that unsubscribes, which the effect passes on as its
  // cleanup. Outside a navigator there is no context, so nothing is subscribed.
  useEffect(() => screen?.addListener('focus', () => setVisible(true)), [screen]);

  // A custom handler returns early and leaves the icon visible, because it may keep the customer
  // on this screen, for example to ask a question first.
  const press = (event: GestureResponderEvent) => {
    if (onBackButtonPress) {
      onBackButtonPress(event);
      return;
    }
    // Hides the button immediately, since the bar stays for a moment after its screen has started to leave.
    setVisible(false);
    if (navigation.canGoBack()) navigation.goBack();
  };
  // A shop without an entry in `storeColors` gives undefined here, and the brand's colour then
  // remains.
  const storeColor = type && type in storeColors ? storeColors[type as keyof typeof storeColors] : undefined;

  // Later styles win, so the brand's colour must come first. The opacity hides only the icon, and
  // the box keeps its 55 by 55 points so that the title beside it doesn't move.
  return (
    <ZOVTouchable
      getRef={button}
      onPress={press}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={layout.box}
    >
      <ZOVIcon
        name={iconName}
        size={iconSize}
        style={[brandColor.icon, backButtonIconColor ?? storeColor, !isVisible && layout.invisible]}
      />
    </ZOVTouchable>
  );
}

const brandColor = withTheme(
  { icon: {} },
  { ru: { icon: { color: '$primaryColor' } }, ke: { icon: { color: '$primaryColorV2Colors' } } },
);

/**
 * The keys must equal the values of the shop type, since they are looked up by it.
 */
const storeColors = createStyles({
  ecom: { color: '$topBarEcom.textColor' },
  adega: { color: '$topBarAdega.textColor' },
  samehour: { color: '$tertiaryFontColor' },
  cozivo: { color: '$tertiaryFontColor' },
});

const layout = StyleSheet.create({
  box: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  invisible: { opacity: 0 },
});
