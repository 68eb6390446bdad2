/*
 * Takes the push manager from the params, configures it, registers the member, and hands it on to
 * users of `usePushIOManager`. Without a manager both effects do nothing.
 */
import { useEffect } from 'react';
import { Platform } from 'react-native';

import settings from '#settings';

import { environments, isStandalone } from '../config/environments';
import { useAuth } from '../providers/AuthProvider';
import { createProvider } from '../providers/createProvider';
import { useParams } from '../providers/ParamsProvider';
import { useUser } from '../providers/UserProvider';
import type { PushManager } from './pushManager';

/**
 * Only iOS outside production uses the trial file; other platforms use the regular one in each
 * environment.
 */
const isTrial = Platform.OS === 'ios' && settings.ENV_ORBY !== environments.PRODUCTION;
const configuration = isTrial ? settings.ORBY_PUSH_TRIAL_FILE : settings.ORBY_PUSH_FILE;

/** Registers the signed-in member with the push service, which the host passes in. */
export const [PushIOManagerProvider, usePushIOManager] = createProvider(() => {
  const { PushIOManager } = useParams() as { PushIOManager?: PushManager };
  const { isLogged } = useAuth();
  const { user } = useUser();

  useEffect(() => {
    // Waits for both the sign-in and the member number. Number 123 is registered as `ORB123`.
    if (isLogged && user.MemberNumber) PushIOManager?.registerUserId(`ORB${user.MemberNumber}`);
  }, [PushIOManager, isLogged, user]);

  useEffect(() => {
    if (isStandalone) PushIOManager?.configure?.(configuration, () => {});
  }, [PushIOManager]);

  return { PushIOManager };
});
