import { DEEP_LINK_MGM, type LinkPayload } from '@/core/links/actions';
import { pushToMGMCreateAndShareFromDeeplink } from '@/core/navigation/fidelityStack';
import { jumpToNurOpenBanking } from '@/core/navigation/rootNavigation';
import { SET_TOKEN_LOGIN } from '@/features/creditCard/openBanking/actions';

/** Where links lead whose areas are not built yet. An area that takes its action by itself leaves this list. */
export const areasToCome: Readonly<Record<string, ((link: LinkPayload) => unknown) | undefined>> = {
  [DEEP_LINK_MGM]: ({ detailUrl }) => detailUrl.startsWith('compartilhar') && pushToMGMCreateAndShareFromDeeplink(),
  [SET_TOKEN_LOGIN]: () => jumpToNurOpenBanking(),
};
