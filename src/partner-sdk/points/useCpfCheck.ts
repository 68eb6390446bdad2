import { useNavigation } from '@react-navigation/native';
import { type ComponentType, type Ref, useRef, useState } from 'react';

import type { AffiliatePartner } from '../content/affiliates';
import { useAuth } from '../providers/AuthProvider';
import { useParams } from '../providers/ParamsProvider';
import { Refusal } from '../services/client';
import { apiClient } from '../services/clients';
import { getCurrentVisit } from '../services/navigation';
import { isValidCPF } from '../utils/cpf';

/** Proves that a person is there, mostly without asking anything. */
export interface Challenge {
  readonly open: () => void;
}
export interface ChallengeProps {
  readonly ref: Ref<Challenge>;
  readonly siteKey: string;
  /** The page under whose name it runs. */
  readonly baseUrl: string;
  readonly size: 'invisible';
  readonly onVerify: (token: string) => void;
  readonly onExpire: () => void;
  readonly onError: () => void;
}

/** Why somebody can't earn points yet: not registered in full, not at all, or nobody knows. */
export type Obstacle = 'clientPreRegister' | 'clientNotRegistered' | 'error';

const NOT_FOUND = 404;
const obstacles: Readonly<Partial<Record<string, Obstacle>>> = {
  CUSTOM_MEM_STATUS_PRECADASTRO: 'clientPreRegister',
  ORA_MEM_STATUS_POT_FRAUD: 'error',
};

async function checkRecipient(cpf: string, token: string): Promise<Obstacle | undefined> {
  if (!isValidCPF(cpf)) return 'error';
  try {
    const { data } = await apiClient.get<{ StatusCode: string }>(`app/members/${cpf}/status`, { recaptcha: token });
    if (data.StatusCode === 'ORA_MEM_STATUS_ACTIVE') return undefined;
    return obstacles[data.StatusCode] ?? 'clientNotRegistered';
  } catch (error) {
    return error instanceof Refusal && error.status === NOT_FOUND ? 'clientNotRegistered' : 'error';
  }
}

/** Lets somebody who isn't signed in earn points at a store: a person, with the CPF of a member. */
export function useCpfCheck(partner: AffiliatePartner) {
  const { Recaptcha } = useParams() as { Recaptcha?: ComponentType<ChallengeProps> };
  const { isLogged } = useAuth();
  const navigation = useNavigation();
  const challenge = useRef<Challenge>(null);
  const isChallenged = useRef(false);
  const [cpf, setCpf] = useState('');
  const [isBusy, setBusy] = useState(false);
  const [obstacle, setObstacle] = useState<Obstacle>();

  const fail = () => {
    setObstacle('error');
    setBusy(false);
  };
  return {
    Recaptcha,
    challenge,
    cpf,
    setCpf,
    isBusy,
    obstacle,
    clearObstacle: () => setObstacle(undefined),
    /** The challenge has given no token. One that it gave expires too, long after its use: that is no failure. */
    giveUp() {
      if (isChallenged.current) fail();
      isChallenged.current = false;
    },
    /** Opens the store for a member, and the challenge for everybody else. */
    begin() {
      if (isLogged) return getCurrentVisit().navigate('JoinRedirect', { partner });
      setBusy(true);
      isChallenged.current = true;
      return challenge.current ? challenge.current.open() : fail();
    },
    async proceed(token: string) {
      isChallenged.current = false;
      const visit = getCurrentVisit();
      const found = isLogged ? undefined : await checkRecipient(cpf, token);
      setBusy(false);
      // Who has left the page isn't sent to the store, and nothing covers a page that has opened by itself.
      if (!navigation.isFocused()) return;
      if (found) setObstacle(found);
      else visit.navigate('JoinRedirect', isLogged ? { partner } : { partner, memberNumber: cpf });
    },
  };
}
