import { useEffect, useState } from 'react';

import type { BusinessMessage } from '../config/apiConfig';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { partnerStorage } from '../services/partnerStorage';

const isInvitationMessage = ({ type }: BusinessMessage) => type === 'MGMmessages';

async function readStored() {
  const stored = JSON.parse((await partnerStorage.get('@MSGSDEFAULT')) ?? '{}') as {
    readonly MGMmessages?: Partial<BusinessMessage>;
  };
  return stored.MGMmessages;
}

/** What the programme's business says about invitations; what the device still knows until the configuration is there. */
export function useInvitationTexts(): Partial<BusinessMessage> {
  const { businessMessages } = useApiConfig().config;
  const [stored, setStored] = useState<Partial<BusinessMessage>>();
  useEffect(() => {
    readStored().then(setStored, () => {});
  }, []);
  return businessMessages.find(isInvitationMessage) ?? stored ?? {};
}

/** One paragraph for each sentence. The full stop within "1.000 orby" ends none. */
export function paragraphsOf(message = '') {
  if (!message) return [];
  const [first = '', ...others] = message.split(/\.(?=\s|$)/).map((sentence) => sentence.trim());
  return [first, ...others.filter(Boolean)].map((sentence) => `${sentence}.`);
}
