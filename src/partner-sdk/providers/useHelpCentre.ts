import { useCallback } from 'react';

import { GrantRefused } from '@/platform/openId/openId';

import { isStandalone } from '../config/environments';
import { goBackOrHome, getCurrentVisit } from '../services/navigation';
import { refreshToken } from '../services/session';
import { useApiConfig } from './ApiConfigProvider';
import { useAuth } from './AuthProvider';
import { useMain } from './MainProvider';
import { useParams } from './ParamsProvider';

/**
 * Renews the session first, since the help centre needs a fresh token. If the session has ended, the renewal itself
 * opens a page for that.
 */
async function withFreshToken(visit: ReturnType<typeof getCurrentVisit>, open: (token: string) => void) {
  try {
    const session = await refreshToken();
    if (session) open(session.accessToken);
  } catch (error) {
    const isOffline = !(error instanceof GrantRefused);
    if (isOffline) visit.navigate('ErrorStatus', { headerVisible: true, redirect: goBackOrHome, goBack: goBackOrHome });
  }
}

/**
 * Returns `callRightNow`, which opens the help centre or the page of it at `url`. The address identifies the member.
 * The previous page's name is for analytics.
 */
export function useHelpCentre() {
  const { rightNowUrl } = useApiConfig().config;
  const { isLogged } = useAuth();
  const { memberNumberContext } = useMain();
  const { partner, jwtToken } = useParams();

  return useCallback(
    (analyticsPreviousPage?: string, url = rightNowUrl) => {
      const visit = getCurrentVisit();
      if (!url) return visit.navigate('ErrorStatus');
      const origin = `&OriginApp=${partner}&Entrada=${isStandalone ? 'App' : 'Embedded'}&timestamp=`;
      if (!isLogged) {
        return visit.navigate('WebView', { titlePage: 'Ajuda', uri: url + origin, requestPermissions: true });
      }
      const open = (token: string) =>
        visit.navigate('WebView', {
          titlePage: 'Central de Ajuda Orby',
          uri: `${url}&member=${memberNumberContext}&token=${encodeURIComponent(token.replace(/Bearer|\s/g, ''))}${origin}`,
          analyticsPreviousPage,
          requestPermissions: true,
        });
      return isStandalone ? void withFreshToken(visit, open) : open(jwtToken);
    },
    [rightNowUrl, isLogged, partner, memberNumberContext, jwtToken],
  );
}
