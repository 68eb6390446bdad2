/*
 * Combines a content pane that fills the free height with a bar beneath it. Shown picks the
 * content from menu.currentScreen, while the tabs only report presses through changeScanTab, so
 * the parent owns the current tab and must pass the new one back. In SCAN_GO mode another bar
 * takes the place of the three tabs. Because of memo, a render of the parent is skipped here
 * unless a prop has changed identity.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { ZOVFooter } from '@/components/screen/ZOVFooter';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVScanGoFooterEnum as Tab } from '@/core/enums/ZOVScanGoFooterEnum';
import type { ZOVScanGoMenuMessages } from '@/core/enums/ZOVScanGoMenuMessages';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import type { TextKey } from '@/core/getText';
import { ZOVScanCartFooterBar } from '@/features/scan/scanCart/bars/ZOVScanCartFooterBar';
import { ZOVScanFooterButton } from '@/features/scan/scanCart/bars/ZOVScanFooterButton';
import type { GroupedLines } from '@/features/scan/scanCart/CartReducer';
import type { CoffeeMenuByCategory } from '@/features/scan/scanMenuCoffee/actions';
import { CoffeeMenu } from '@/features/scan/scanMenuCoffee/components/CoffeeMenu';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import { EcomCartHelper } from '@/utils/EcomCartHelper';

import { Cart } from './Cart';
import { CartFinish } from './CartFinish';

interface Props {
  readonly menu: { readonly currentScreen: Tab };
  readonly changeScanTab: (tab: Tab) => void;
  readonly currentMode: ZOVScanGoModes | null;
  /**
   * Source of the count and the price on the last tab, passed to EcomCartHelper even when
   * undefined. The listed lines come from orderedCurrentCart instead, so both props must describe
   * the same cart.
   */
  readonly cart?: Parameters<typeof EcomCartHelper.getTotalPrice>[0];
  readonly orderedCurrentCart: GroupedLines;
  readonly isEmpty: boolean;
  readonly isLoading: boolean;
  readonly handleFinishNextScreen: (hasCoffee: boolean) => void;
  readonly coffeeProducts: CoffeeMenuByCategory;
  readonly hasVirtualMenu: boolean;
  readonly errorText: ZOVScanGoMenuMessages;
}

/**
 * Takes out the props that only some views need and spreads the rest, so a prop added to Props
 * reaches CoffeeMenu and CartFinish unless it is named here.
 */
function Shown({ menu, currentMode, orderedCurrentCart, isEmpty, ...others }: Props) {
  const cart = { orderedCurrentCart, isEmpty };
  switch (menu.currentScreen) {
    case Tab.MENU_COFFEE_TAB:
      return <CoffeeMenu {...others} />;
    case Tab.CART_FINISH_TAB:
      return <CartFinish {...cart} {...others} />;
    case Tab.CART_TAB:
      // The mode is handed on in this case only, so in SCAN_GO this tab shows the start picture
      // even when the cart has lines.
      return <Cart {...cart} currentMode={currentMode} />;
    default:
      // Covers the remaining tab values. Without a mode, isEmpty alone decides between the start
      // picture and the lines.
      return <Cart {...cart} />;
  }
}

/**
 * Icon over caption for a tab. The caption isn't accessible by itself, which keeps it from being a
 * separate stop for screen readers inside the button.
 */
const Content = ({ icon, size, text }: { readonly icon: IconName; readonly size: number; readonly text: TextKey }) => (
  <>
    <ZOVIcon name={icon} size={size} style={styles.ink} />
    <ZOVText v4 medium accessible={false} textKey={text} style={[styles.ink, styles.text]} />
  </>
);

/** Shows the scanned products, the coffee menu or the cart before payment, with the tabs to switch between them. */
export const ZOVScanGoFooter = memo(function ZOVScanGoFooter(props: Props) {
  const { menu, changeScanTab, currentMode, cart } = props;
  // Builds the props that the tab buttons share. With CART_TAB as the current screen,
  // tab(Tab.CART_TAB) is focused and the other two aren't. changeScanTab is passed on unbound,
  // next to the tab value it takes.
  const tab = (own: Tab) => ({ tab: own, focused: own === menu.currentScreen, onPress: changeScanTab });
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        <Shown {...props} />
      </View>
      {currentMode === ZOVScanGoModes.SCAN_GO ? (
        <ZOVScanCartFooterBar />
      ) : (
        <ZOVFooter style={styles.footer}>
          <ZOVScanFooterButton {...tab(Tab.CART_TAB)} disabled={currentMode === ZOVScanGoModes.VIRTUAL_MENU}>
            <Content icon="scan_add" size={19} text="scan-and-go:menu:footer:scan" />
          </ZOVScanFooterButton>
          <ZOVScanFooterButton {...tab(Tab.MENU_COFFEE_TAB)}>
            <Content icon="coffee" size={22} text="scan-and-go:menu:footer:menu-coffee" />
          </ZOVScanFooterButton>
          <ZOVScanFooterButton {...tab(Tab.CART_FINISH_TAB)}>
            <View>
              <ZOVIcon name="scanMenuBasket" size={22} style={styles.ink} />
              <View style={styles.badge}>
                <ZOVText
                  v4
                  bold
                  allowFontScaling={false}
                  textKey={EcomCartHelper.getTotalItens(cart)}
                  style={styles.count}
                />
              </View>
            </View>
            <ZOVText v4 medium textKey={EcomCartHelper.getTotalPrice(cart)} style={[styles.ink, styles.text]} />
          </ZOVScanFooterButton>
        </ZOVFooter>
      )}
    </View>
  );
});

/**
 * The badge is a circle, as its radius of 9 is half of 18, and the count's line height of 18 fills
 * that height. This fit is why the count doesn't follow the system's font scaling.
 */
const styles = createStyles({
  fill: { flex: 1 },
  footer: { height: 60 },
  ink: { color: '$tertiaryFontColor' },
  text: { fontSize: 12, lineHeight: 16 },
  badge: {
    position: 'absolute',
    top: -6,
    left: -12,
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    backgroundColor: '$secondaryBackgroundColor',
  },
  count: { fontSize: 11, lineHeight: 18, color: '$primaryDarkColorV2Colors' },
});
