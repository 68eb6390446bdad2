/*
 * Supplies the table from which the row of shortcuts is built. `MenuFastIcons` looks up the ids of
 * the home modules in it, so the enum values must equal those ids; the order of the entries here
 * has no effect. On a press it dispatches `actionBeforePress`, if there is one, then calls
 * `onPress` and reports the label. Handlers wrapped in `inFidelity` first switch to the loyalty
 * tab and share one timer with the main menu's handlers.
 */
import type { Action } from 'redux';

import settings from '#settings';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVMenuFastLinksEnum } from '@/core/enums/ZOVMenuFastLinksEnum';
import { getText } from '@/core/getText';
import { jumpToAdega } from '@/core/navigation/adegaStack';
import { pushToExpressCashier } from '@/core/navigation/fidelityStack';
import { jumpToGuidedPurchaseFidelity } from '@/core/navigation/guidedPurchaseFidelityStack';
import { pushToBrowser, pushToWebView } from '@/core/navigation/openPage';
import { navigateToEcom } from '@/core/shop/actions';
import { useAppDispatch } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { tryToNavigateToEcom } from '@/features/checkout/deliveryOptions/actions';
import { checkFlowUserToFastMenu } from '@/features/creditCard/offer/actions';
import type { IconName } from '@/theme/icons/iconList';

import { inFidelity } from '../inFidelity';

/**
 * `onPress` takes no arguments and its result is ignored, so a handler must deal with its own
 * failures.
 */
interface FastMenuIcon {
  readonly iconName: IconName;
  /** Text key or plain text. */
  readonly label: string;
  /** Creates an action that is dispatched before `onPress`. */
  readonly actionBeforePress?: () => Action;
  readonly onPress: () => void;
}

/** Icon, label and target of each shortcut that the home modules may name. Some icons exist in one brand only. */
export function useMenuIconsPropsList(): Readonly<Partial<Record<ZOVMenuFastLinksEnum, FastMenuIcon>>> {
  // The table is built anew at each render, which also evaluates the brand's icons and the
  // formatted label again.
  const dispatch = useAppDispatch();
  return {
    [ZOVMenuFastLinksEnum.EXPRESS_CASHIER]: {
      iconName: brandSelect<IconName>({ ru: 'express', ke: 'clock-plus' }),
      label: 'drawer-menu:fast-icons:express-cashier',
      onPress: inFidelity(pushToExpressCashier),
    },
    [ZOVMenuFastLinksEnum.BUY_ONLINE]: {
      iconName: 'shopping-cart',
      label: 'drawer-menu:fast-icons:buy-online',
      // A function rather than a finished action, so that the action is created at the press and
      // not while rendering.
      actionBeforePress: () => navigateToEcom(ZOVEcomTypeEnum.STORE),
      onPress: () => dispatch(tryToNavigateToEcom()),
    },
    [ZOVMenuFastLinksEnum.ADEGA]: {
      iconName: brandSelect<IconName>({ ru: 'adega', ke: 'grape' }),
      label: 'drawer-menu:fast-icons:wine-house',
      // Dispatched before `jumpToAdega` runs, so the action for the wine store precedes the jump
      // to its tab.
      actionBeforePress: () => navigateToEcom(ZOVEcomTypeEnum.ADEGA),
      onPress: jumpToAdega,
    },
    [ZOVMenuFastLinksEnum.WINE]: {
      iconName: brandSelect<IconName>({ ru: 'glass2', ke: 'glass' }),
      label: 'drawer-menu:fast-icons:vinorra',
      onPress: () => pushToWebView(settings.URL_VINORRA, 'wine-club-webview:title'),
    },
    [ZOVMenuFastLinksEnum.DIGITAL_BROCHURE]: {
      iconName: brandSelect<IconName>({ ru: 'digital-magazine', ke: 'folheteria' }),
      label: 'drawer-menu:fast-icons:digital-brochure',
      // `void` discards the result: the press doesn't wait for the browser.
      onPress: () => void pushToBrowser(settings.URL_DIGITAL_BROCHURE),
    },
    [ZOVMenuFastLinksEnum.MY_DISCOUNTS]: {
      iconName: 'discount',
      label: 'drawer-menu:fast-icons:guided-purchase',
      onPress: inFidelity(jumpToGuidedPurchaseFidelity),
    },
    [ZOVMenuFastLinksEnum.NUR]: {
      iconName: 'nur',
      label: getText('drawer-menu:fast-icons:nur', { name: getText('common:simple-brand') }),
      // This entry's label is finished text instead of a key, because it contains the brand's
      // name. Analytics therefore receives the formatted text.
      onPress: () => dispatch(checkFlowUserToFastMenu()),
    },
  };
}
