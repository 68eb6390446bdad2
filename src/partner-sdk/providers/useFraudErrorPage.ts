import { useCallback } from 'react';

import { isStandalone } from '../config/environments';
import { getCurrentVisit, resetTo } from '../services/navigation';
import { useAuth } from './AuthProvider';
import { useHelpCentre } from './useHelpCentre';

/**
 * Returns a function that opens the error page for members blocked by the fraud check. With `hasHelp` the page leads to
 * the help centre, and in the standalone app its back button signs the member out.
 */
export function useFraudErrorPage(hasHelp = isStandalone) {
  const { logout } = useAuth();
  const callRightNow = useHelpCentre();

  return useCallback(
    (visit = getCurrentVisit()) => {
      const goHome = () => resetTo('Home');
      visit.navigate('ErrorStatus', {
        headerVisible: true,
        ...(hasHelp && {
          subtitle:
            'Para continuar a usar a Orby será necessário confirmar alguns dados com a Central de Ajuda da Orby.',
          buttonText: 'Abrir Central de Ajuda',
          redirect: () => callRightNow(),
          goBack: () => (isStandalone ? void logout(goHome) : goHome()),
        }),
      });
    },
    [hasHelp, logout, callRightNow],
  );
}
