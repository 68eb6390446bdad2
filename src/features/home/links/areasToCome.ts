import { DEEP_LINK_MGM, type LinkPayload } from '@/core/links/actions';
import { pushToMGMCreateAndShareFromDeeplink } from '@/core/navigation/fidelityStack';

/** Where links lead whose areas are not built yet. An area that takes its action by itself leaves this list. */
export const areasToCome: Readonly<Record<string, ((link: LinkPayload) => unknown) | undefined>> = {
  [DEEP_LINK_MGM]: ({ detailUrl }) => detailUrl.startsWith('compartilhar') && pushToMGMCreateAndShareFromDeeplink(),
};
