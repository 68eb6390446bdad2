/*
 * Gathers what the areas of the programme contribute and merges it into one table of pages, one of
 * providers and one list of sagas. This happens on import, which also fills the shared `codes`
 * object.
 */
import { account } from '../account';
import { activation } from '../activation';
import { catalogue } from '../catalogue';
import { coins } from '../coins';
import { content } from '../content';
import { exchange } from '../exchange';
import { home } from '../home';
import { institutional } from '../institutional';
import { invitations } from '../invitations';
import type { Area, Page, Providers } from '../navigation/Area';
import { codes } from '../navigation/codes';
import type { RouteName } from '../navigation/routeNames';
import { points } from '../points';
import { prize } from '../prize';
import { standalone } from '../standalone';
import { status } from '../status';
import { vouchers } from '../vouchers';

/**
 * Order counts when names clash: `Object.assign` lets the later area win without a warning.
 */
const areas: readonly Area[] = [
  account,
  activation,
  catalogue,
  coins,
  content,
  exchange,
  home,
  institutional,
  invitations,
  points,
  prize,
  standalone,
  status,
  vouchers,
];

/**
 * Spreading the list makes the result `any`, so a route without a page still compiles.
 */
export const pages: Readonly<Record<RouteName, Page>> = Object.assign({}, ...areas.map(({ routes }) => routes));
export const providers: Providers = Object.assign({}, ...areas.map((area) => area.providers));
export const sagas = areas.flatMap((area) => area.sagas ?? []);
// Changes `codes` in place, so its entries are there only once this module has loaded.
for (const area of areas) Object.assign(codes, area.codes);
