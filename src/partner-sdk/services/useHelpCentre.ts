import { useCallback } from 'react';

import { useParams } from '../entry/ParamsProvider';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useAuth } from '../providers/AuthProvider';
import { navigate } from './navigation';

/**
 * Gives `callRightNow`, which opens the help centre, or another of its pages; it knows who asks by the address. The page that is left may be named
 * for the reports.
 */
export function useHelpCentre() {
  const { rightNowUrl } = useApiConfig().config;
  const { isLogged } = useAuth();
  const { partner, member, jwtToken } = useParams();

  return useCallback(
    (analyticsPreviousPage?: string, url = rightNowUrl) => {
      if (!url) return navigate('ErrorStatus');
      const origin = `&OriginApp=${partner}&Entrada=Embedded&timestamp=`;
      if (!isLogged) {
        return navigate('WebView', { titlePage: 'Ajuda', uri: url + origin, requestPermissions: true });
      }
      const token = encodeURIComponent(jwtToken.replace(/Bearer|\s/g, ''));
      return navigate('WebView', {
        titlePage: 'Central de Ajuda Orby',
        uri: `${url}&member=${member}&token=${token}${origin}`,
        analyticsPreviousPage,
        requestPermissions: true,
      });
    },
    [rightNowUrl, isLogged, partner, member, jwtToken],
  );
}
