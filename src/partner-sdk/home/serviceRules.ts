import { isStandalone } from '../config/environments';
import type { Service } from './service';

const EXCHANGES = 'MenuMyVouchersEnabled';
const COINS = 'MenuZovoZiveWelcomeEnabled';
const INVITATIONS = 'MGMEnabled';

interface Rules {
  readonly isLogged: boolean;
  /** From the remote configuration; empty until it is loaded. */
  readonly businessRules: readonly { readonly name: string; readonly value: unknown }[];
  /** Whether the coin programme is enabled. */
  readonly cripto: boolean;
}

/** Whether the home shows a service's card. Only the standalone app offers coins. */
export function isServiceVisible(name: string, { isLogged, businessRules, cripto }: Rules) {
  if (!isLogged || businessRules.length === 0) return name !== COINS;
  if (isStandalone && name === COINS) return cripto;
  // The standalone app has a tab for exchanges, and hosts have their own page for invitations.
  if (name === COINS || name === (isStandalone ? EXCHANGES : INVITATIONS)) return false;
  return businessRules.some((rule) => rule.name === name && !!rule.value);
}

const CARD_AND_GAP = 104;

/** Returns a card's accessibility label with its position in the row, which shows only a few cards at once. */
export function getAccessibilityHint(
  service: Service,
  all: readonly Service[],
  { isLogged }: Rules,
  windowWidth: number,
) {
  const perPage = Math.max(1, Math.floor(windowWidth / CARD_AND_GAP));
  const page = Math.floor(all.indexOf(service) / perPage) + 1;
  const end = isLogged || !service.notLoggedDisabled ? ' toque duas vezes para ativar' : '';
  return `${service.hint} [página ${page} de ${Math.ceil(all.length / perPage)}]${end}`;
}
