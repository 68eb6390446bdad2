/*
 * Shows a maintenance notice and leaves it by itself once the back-end answers again. The texts
 * come from the programme's configuration, then the host's, then the constants below. On each
 * return to the foreground the page asks for the user, and the answer decides which page replaces
 * this one.
 */
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { isStandalone } from '../config/environments';
import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useParams } from '../providers/ParamsProvider';
import { useUser } from '../providers/UserProvider';
import { resetTo, getCurrentVisit } from '../services/navigation';
import { NoticePage } from './NoticePage';

const TITLE = 'Sistema em manutenção';
const MESSAGE = 'Nossos sistemas estão sendo atualizados para melhorar sua experiência na Orby';

const NOT_FOUND = 404;
const ACTIVE = 'ORA_MEM_STATUS_ACTIVE';

/** Shown while the back-end is unavailable. Checks again when the app returns to the foreground. */
export function MaintenancePage() {
  const { onGoBack, remoteConfig } = useParams();
  const { config } = useApiConfig();
  const { getUser } = useUser();
  const { trackScreenView } = useAnalytics();
  // A ref, so that the listener sees the latest state without a new subscription or render.
  const lastState = useRef(AppState.currentState);

  // The host's remote configuration may be unavailable, too.
  const ofHost = (name: string): string | undefined => remoteConfig?.getValue(name).asString();
  const ofProgramme = config.businessMessages.find(({ type }) => type === 'Availability');
  // With `||` an empty text falls through to the next source as well.
  const title = ofProgramme?.title || ofHost('maintenanceTitle') || TITLE;
  const message = ofProgramme?.message || ofHost('maintenanceMessage') || MESSAGE;

  useEffect(() => trackScreenView('page_view', `erro-${title}`), [trackScreenView, title]);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', async (state) => {
      // Must be computed before the ref is overwritten. 'background' followed by 'active' counts
      // as a return, 'active' followed by 'active' doesn't.
      const hasReturned = state === 'active' && lastState.current !== 'active';
      lastState.current = state;
      if (!hasReturned) return;
      // Taken before the request, so that a late answer can't reset the navigation after the
      // member has left this visit.
      const visit = getCurrentVisit();
      const answer = await getUser();
      if (visit.hasEnded()) return;
      // Errors other than a 404 match neither branch: the page stays, and the next return to the
      // foreground tries again.
      if ('StatusCode' in answer && answer.StatusCode === ACTIVE) resetTo('Home');
      // Customers without an account start again from the beginning.
      else if (!(answer instanceof Error) || ('status' in answer && answer.status === NOT_FOUND))
        resetTo(isStandalone ? 'Home' : 'Greeting');
    });
    return () => subscription.remove();
  }, [getUser]);

  return (
    <NoticePage drawing={Images.maintenance} title={title} text={message}>
      <Button text="Voltar" onPress={onGoBack} />
    </NoticePage>
  );
}
