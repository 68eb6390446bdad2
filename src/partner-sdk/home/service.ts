/*
 * Holds the home's service cards as plain data, which serviceRules.ts interprets. isServiceVisible
 * matches a card's name with the remote rules, and getAccessibilityHint turns its place in the
 * displayed list into a page number, so the order here affects both the screen and the spoken
 * labels.
 */
import type { IconName } from '../design-system/icons/Icon';
import { OrbyThemeDefault } from '../design-system/theme';
import type { RouteName } from '../navigation/routeNames';

/**
 * The hint has to read well with more text after it, since the position is appended: "Enviar orby,
 * [botão]" becomes "Enviar orby, [botão] [página 2 de 3]".
 */
export interface Service {
  /** Rule in the remote configuration that enables the card. */
  readonly name: string;
  /**
   * May contain line breaks that fix where the label wraps; the spoken text comes from hint
   * instead.
   */
  readonly title: string;
  readonly icon: IconName;
  readonly color: string;
  /**
   * Typed as RouteName, so a route that does not exist fails to compile.
   */
  readonly navigateTo: RouteName;
  /** Whether visitors see the card disabled. */
  readonly notLoggedDisabled: boolean;
  /** Accessibility label. */
  readonly hint: string;
  /**
   * Left out for cards that are not new, so undefined means false.
   */
  readonly isNew?: boolean;
}

const { brands, greys } = OrbyThemeDefault.colorsOrby;

/** Service cards of the home, in order. */
export const service: readonly Service[] = [
  {
    name: 'MenuAccrualOrbyEnabled',
    title: 'Juntar\n orby',
    icon: 'wallet',
    color: brands.green,
    navigateTo: 'JoinOrby',
    notLoggedDisabled: false,
    hint: 'Juntar orby, [botão]',
  },
  {
    name: 'MenuZovoZiveWelcomeEnabled',
    title: 'Converter \n em QUON',
    icon: 'coins',
    color: brands.yellowDark,
    navigateTo: 'ZovoZiveWelcome',
    notLoggedDisabled: true,
    hint: 'Converter em quon, [botão]',
  },
  {
    name: 'MenuRedempOrbyEnabled',
    title: 'Trocar\n orby',
    icon: 'gift',
    color: brands.primary,
    navigateTo: 'Catalog',
    notLoggedDisabled: false,
    hint: 'Trocar orby, [botão]',
  },
  {
    name: 'MenuMyVouchersEnabled',
    title: 'Minhas Trocas',
    icon: 'box-open',
    color: greys.grey5,
    navigateTo: 'MyExchanges',
    notLoggedDisabled: true,
    hint: 'Minhas trocas, [botão]',
  },
  {
    name: 'MenuP2PEnabled',
    title: 'Enviar\n orby',
    icon: 'paper-plane',
    color: greys.grey5,
    navigateTo: 'P2PPresentation',
    notLoggedDisabled: true,
    hint: 'Enviar orby, [botão]',
  },
  {
    name: 'MenuVeziPointsTransferEnabled',
    title: 'Transferir pontos Vezi',
    icon: 'exchange-alt',
    color: greys.grey5,
    navigateTo: 'PartnerDetail',
    notLoggedDisabled: true,
    hint: 'Transferir pontos Vezi, [botão]',
  },
  {
    name: 'MenuOrbyPDVEnabled',
    title: 'Orby no\n Caixa',
    icon: 'store',
    color: greys.grey5,
    navigateTo: 'PDV',
    notLoggedDisabled: true,
    hint: 'Orby no Caixa, [botão]',
    isNew: true,
  },
  {
    name: 'MenuRequestVoucherEnabled',
    title: 'Pegar\n vale-\ncompra',
    icon: 'money-check-alt',
    color: greys.grey5,
    navigateTo: 'ShoppingVouchers',
    notLoggedDisabled: true,
    hint: 'Pegar vale-compras, [botão]',
  },
  {
    name: 'MGMEnabled',
    title: 'Indicar amigos',
    icon: 'users',
    color: greys.grey5,
    navigateTo: 'MGM',
    notLoggedDisabled: true,
    hint: 'Indicar amigos, [botão]',
  },
];
