/*
 * Joins what the areas export into one table each of pages, providers and code handlers, and one
 * list of sagas. An area takes part only once it is in the list below.
 */
import type { ComponentType } from 'react';

import { account } from '../account';
import { activation } from '../activation';
import { alone } from '../alone';
import { catalogue } from '../catalogue';
import { coins } from '../coins';
import { content } from '../content';
import { exchange } from '../exchange';
import { home } from '../home';
import { institutional } from '../institutional';
import { invitations } from '../invitations';
import { points } from '../points';
import { prize } from '../prize';
import { status } from '../status';
import { vouchers } from '../vouchers';
import type { Area, HeldUp, Providers, UseCode } from './Area';
import type { RouteName } from './routeNames';

const areas: readonly Area[] = [
  account,
  activation,
  alone,
  catalogue,
  coins,
  content,
  exchange,
  home,
  institutional,
  invitations,
  points,
  prize,
  status,
  vouchers,
];

/**
 * Areas without routes add nothing, since Object.assign skips undefined. If two areas name the
 * same route, the later one in the list wins.
 */
export const pages: Readonly<Record<RouteName, ComponentType<any>>> = Object.assign(
  {},
  ...areas.map(({ routes }) => routes),
);
/**
 * Only collects the components by name; the nesting order is given by providerNames.
 */
export const providers: Providers = Object.assign({}, ...areas.map((area) => area.providers));
export const sagas = areas.flatMap((area) => area.sagas ?? []);
/** What follows a code that the member has typed, by what was held up. */
export const codes: Partial<Record<HeldUp, UseCode>> = Object.assign({}, ...areas.map((area) => area.codes));
