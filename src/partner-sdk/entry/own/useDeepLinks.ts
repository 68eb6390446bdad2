import { getActionFromState, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import settings from '#settings';
import { getInitialLink, onLink } from '@/platform/links/systemLinks';

import { useApiConfig } from '../../providers/ApiConfigProvider';
import { navigate } from '../../services/navigation';

/** Which page each link opens, by the path behind the prefix. */
export const linkingConfig: Required<Pick<LinkingOptions<Record<string, any>>, 'config'>> = {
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

/** The page that a link opens; undefined for one that isn't the programme's. */
export function pageOf(link: string, prefix: string) {
  if (!link.startsWith(prefix)) return undefined;
  // The library would make params of the query, which pages take from the programme alone.
  const path = link.slice(prefix.length).replace(/[?#].*/s, '');
  const state = getStateFromPath(path, linkingConfig.config);
  const action = state && getActionFromState(state, linkingConfig.config);
  return action?.type === 'NAVIGATE' ? action.payload : undefined;
}

/** Opens the links that lead into the programme's own app, also the one that has started it. */
export function useDeepLinks() {
  const { prefixDeeplink } = useApiConfig().config;
  const prefix = `${prefixDeeplink || `${settings.URL_ORBY_SITE}/redirect`}/`;
  /** The configuration may still bring the prefix that it begins with. */
  const waiting = useRef<string>(undefined);

  const open = useEffectEvent((link: string | null | undefined) => {
    const page = link && pageOf(link, prefix);
    waiting.current = page ? undefined : (link ?? undefined);
    if (page) navigate(page.name, page.params);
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
