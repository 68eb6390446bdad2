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

/** Returns the editors' texts about invitations; those saved on the device until the configuration is loaded. */
export function useInvitationTexts(): Partial<BusinessMessage> {
  const { businessMessages } = useApiConfig().config;
  const [stored, setStored] = useState<Partial<BusinessMessage>>();
  useEffect(() => {
    readStored().then(setStored, () => {});
  }, []);
  return businessMessages.find(isInvitationMessage) ?? stored ?? {};
}

/** Splits the message into sentences. The full stop in "1.000 orby" doesn't end one. */
export function paragraphsOf(message = '') {
  if (!message) return [];
  const [first = '', ...others] = message.split(/\.(?=\s|$)/).map((sentence) => sentence.trim());
  return [first, ...others.filter(Boolean)].map((sentence) => `${sentence}.`);
}
