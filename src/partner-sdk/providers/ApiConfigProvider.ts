/*
 * Fetches the remote configuration, keeps the parsed form in state for lookups by name or message
 * type, and copies a few values to the device's storage. A fetch follows each change of partner or
 * access token; a failed one is only marked in a ref, and the next navigation tries again. The
 * store's feature switches are loaded by a separate effect, which also depends on the member.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import { type ConfigResponse, initialConfig, lookUp, readConfig } from '../config/apiConfig';
import { apiClient } from '../services/clients';
import { navigationRef } from '../services/navigation';
import { partnerStorage } from '../services/partnerStorage';
import { loadConfigFeature } from '../store/configFeature';
import { orbyStore } from '../store/orbyStore';
import { useAuth } from './AuthProvider';
import { createProvider } from './createProvider';
import { useMain } from './MainProvider';
import { useParams } from './ParamsProvider';

/** Saves the values that other parts read from the device. */
async function saveConfig(response: ConfigResponse) {
  const { businessMessages } = response;
  if (businessMessages) {
    // Keeps the first message of a type. If there is none, JSON.stringify leaves the key out of
    // the saved text.
    const first = (wanted: string) => businessMessages.find(({ type }) => type === wanted);
    const messages = { Availability: first('Availability'), MGMmessages: first('MGMmessages') };
    await partnerStorage.set('@MSGSDEFAULT', JSON.stringify(messages));
  }
  await partnerStorage.set('@allowmeIDUrl', lookUp(response, 'urls', 'allowmeID'));
}

/** Remote configuration of the programme: addresses, switches and messages. */
export const [ApiConfigProvider, useApiConfig] = createProvider(() => {
  const { partner } = useParams();
  const { accessTokenVirla } = useAuth();
  const { memberNumberContext } = useMain();
  const [config, setConfig] = useState(initialConfig);
  const isMissing = useRef(false);

  const getConfig = useCallback(async () => {
    // Cleared before the request, so that navigating while it runs doesn't start another one.
    isMissing.current = false;
    try {
      const { data } = await apiClient.get<ConfigResponse>('config');
      if (!data) throw new Error('no configuration');
      setConfig(readConfig(data));
      // Not awaited, and a failed save is ignored: the configuration in state applies regardless
      // and must not be marked as missing.
      saveConfig(data).catch(() => {});
    } catch {
      isMissing.current = true;
    }
  }, []);

  useEffect(() => {
    // The token isn't read here; as a dependency it makes signing in or out fetch the
    // configuration again.
    if (partner) void getConfig();
  }, [partner, accessTokenVirla, getConfig]);

  // Retries on each navigation: without the configuration there are neither pictures nor content.
  useEffect(
    () =>
      navigationRef.addListener('state', () => {
        if (isMissing.current) void getConfig();
      }),
    [getConfig],
  );

  useEffect(() => {
    if (partner) orbyStore.dispatch(loadConfigFeature(memberNumberContext));
  }, [partner, accessTokenVirla, memberNumberContext]);

  const getConfigByName = useCallback((list: string, name: string) => lookUp(config, list, name), [config]);

  const getBusinessMessages = useCallback(
    async (type: string) => {
      const found = config.businessMessages.find((message) => message.type === type);
      // Reaches the caller as a rejection, since the function is async.
      if (!found) throw new Error('Message not found');
      return found;
    },
    [config],
  );

  return { config, getConfig, getConfigByName, getBusinessMessages };
});
