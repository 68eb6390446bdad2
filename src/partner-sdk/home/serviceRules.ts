import { isAlone } from '../config/environments';
import type { Service } from './service';

const EXCHANGES = 'MenuMyVouchersEnabled';
const COINS = 'MenuZovoZiveWelcomeEnabled';
const INVITATIONS = 'MGMEnabled';

interface Rules {
  readonly isLogged: boolean;
  /** From the remote configuration; none while it isn't known. */
  readonly businessRules: readonly { readonly name: string; readonly value: unknown }[];
  /** The coin programme is switched on. */
  readonly cripto: boolean;
}

/** Whether the home shows a service's card. Coins exist in the programme's own app only. */
export function isServiceVisible(name: string, { isLogged, businessRules, cripto }: Rules) {
  if (!isLogged || businessRules.length === 0) return name !== COINS;
  if (isAlone && name === COINS) return cripto;
  // The own app has a tab for exchanges; a host invites friends elsewhere.
  if (name === COINS || name === (isAlone ? EXCHANGES : INVITATIONS)) return false;
  return businessRules.some((rule) => rule.name === name && !!rule.value);
}

const CARD_AND_GAP = 104;

/** What a screen reader says of a card: also where it stands, as the row shows only a few at once. */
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
