/*
 * Lists the buttons of the tab bar, looked up by route name.
 */
import type { TextKey } from '@/core/getText';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { TAB } from '@/core/navigation/rootRoutes';
import type { IconName } from '@/theme/icons/iconList';

interface FooterTab {
  /**
   * Position of the button, counted from 0 without gaps. Must follow the order in which `TabBar`
   * declares these tabs: the buttons are laid out in that order, while the line above them is
   * placed by this number.
   */
  readonly index: number;
  readonly label: TextKey;
  readonly icon: IconName;
  /**
   * Replaces the visible label for screen readers, and the tests find the buttons by its text.
   */
  readonly accessibilityLabel: TextKey;
}

/** The tabs with a button in the tab bar, by route name. Menus and links open the other tabs. */
export const footerTabs: Readonly<Record<string, FooterTab | undefined>> = {
  [TAB.TAB_FIDELITY]: {
    index: 0,
    label: 'footer-tab:home',
    icon: 'home',
    accessibilityLabel: 'footer-tab:home:accessibility',
  },
  [TAB.TAB_GUIDED_PURCHASE]: {
    index: 1,
    label: 'footer-tab:guided-purchase',
    icon: 'discount',
    accessibilityLabel: 'footer-tab:guided-purchase:accessibility',
  },
  [ECOM_STACK.TAB_NAME]: {
    index: 2,
    label: 'footer-tab:ecom',
    icon: 'shopping-cart',
    accessibilityLabel: 'footer-tab:ecom:accessibility',
  },
  [TAB.TAB_MY_ORDERS]: {
    index: 3,
    label: 'footer-tab:my-orders',
    icon: 'my-order',
    accessibilityLabel: 'footer-tab:my-orders:accessibility',
  },
  [TAB.TAB_MENU]: {
    index: 4,
    label: 'footer-tab:menu',
    icon: 'menu2',
    accessibilityLabel: 'footer-tab:menu:accessibility',
  },
};

/**
 * Counted from the table, so a new entry narrows the line to match the buttons.
 */
export const NUMBER_OF_TABS = Object.keys(footerTabs).length;
