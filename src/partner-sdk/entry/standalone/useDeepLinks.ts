import {
  getActionFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigatorScreenParams,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import settings from '#settings';
import { getInitialLink, onLink } from '@/platform/links/systemLinks';

import type { RouteName } from '../../navigation/routeNames';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { navigate } from '../../services/navigation';

/** Maps the path of a deep link to its page. */
export const linkingConfig: Required<
  Pick<LinkingOptions<Record<string, NavigatorScreenParams<ParamListBase>>>, 'config'>
> = {
  config: {
    screens: {
      Home: { screens: { HomePage: 'app', MyExchanges: 'vouchers', Explore: 'explore' } },
      ProductDetail: 'product/:id',
      P2PPresentation: 'p2p',
      MGM: 'invitefriends',
      Extract: 'extract',
      MyAccount: 'myaccount',
      JoinOrby: 'joinorby',
      Login: 'iam',
      Catalog: 'catalog',
      PartnerDetail: 'brivo',
      Search: 'categories/:rootCategory',
    },
  },
};

/** Returns the page that a link opens; undefined if the link doesn't belong to the programme. */
export function pageOf(link: string, prefix: string) {
  if (!link.startsWith(prefix)) return undefined;
  // React Navigation would turn the query into params, some of which only the programme itself may set.
  const path = link.slice(prefix.length).replace(/[?#].*/s, '');
  const state = getStateFromPath(path, linkingConfig.config);
  const action = state && getActionFromState(state, linkingConfig.config);
  return action?.type === 'NAVIGATE' ? action.payload : undefined;
}

/** Opens deep links into the standalone app, including the one that started it. */
export function useDeepLinks() {
  const { prefixDeeplink } = useApiConfig().config;
  const prefix = `${prefixDeeplink || `${settings.URL_ORBY_SITE}/redirect`}/`;
  /** Link that matched no page. Tried again when the configuration changes the prefix. */
  const waiting = useRef<string>(undefined);

  const open = useEffectEvent((link: string | null | undefined) => {
    const page = link && pageOf(link, prefix);
    waiting.current = page ? undefined : (link ?? undefined);
    if (page) navigate(page.name as RouteName, page.params as never);
  });
  useEffect(() => {
    getInitialLink().then(
      (link) => open(link),
      () => {},
    );
    return onLink((link) => open(link));
  }, []);
  useEffect(() => open(waiting.current), [prefix]);
}
