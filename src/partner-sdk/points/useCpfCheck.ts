import { useNavigation } from '@react-navigation/native';
import { type ComponentType, type Ref, useRef, useState } from 'react';

import type { AffiliatePartner } from '../content/affiliates';
import { useAuth } from '../providers/AuthProvider';
import { useParams } from '../providers/ParamsProvider';
import { HttpError } from '../services/client';
import { apiClient } from '../services/clients';
import { getCurrentVisit } from '../services/navigation';
import { isValidCPF } from '../utils/cpf';

/** Invisible check that the visitor is a person. */
export interface Challenge {
  readonly open: () => void;
}
export interface ChallengeProps {
  readonly ref: Ref<Challenge>;
  readonly siteKey: string;
  /** Address of the page that the check reports as its own. */
  readonly baseUrl: string;
  readonly size: 'invisible';
  readonly onVerify: (token: string) => void;
  readonly onExpire: () => void;
  readonly onError: () => void;
}

/** Why a CPF can't earn points: incomplete registration, no registration, or a failed check. */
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
    return error instanceof HttpError && error.status === NOT_FOUND ? 'clientNotRegistered' : 'error';
  }
}

/** Checks the CPF of a visitor who isn't signed in, so that a member earns points at the store. */
export function useCpfCheck(partner: AffiliatePartner) {
  const { Recaptcha } = useParams() as { Recaptcha?: ComponentType<ChallengeProps> };
  const { isLogged } = useAuth();
  const navigation = useNavigation();
  const challenge = useRef<Challenge>(null);
  const isChallenged = useRef(false);
  const [cpf, setCpf] = useState('');
  const [isBusy, setBusy] = useState(false);
  const [obstacle, setObstacle] = useState<Obstacle>();

  const fail = () => setObstacle('error');
  return {
    Recaptcha,
    challenge,
    cpf,
    setCpf,
    isBusy,
    obstacle,
    clearObstacle: () => setObstacle(undefined),
    /** Called when the challenge fails or its token expires. A token that expires after its use is no failure. */
    giveUp() {
      if (isChallenged.current) fail();
      isChallenged.current = false;
    },
    /** Opens the store for members who are signed in; starts the challenge for others. */
    begin() {
      if (isLogged) return getCurrentVisit().navigate('JoinRedirect', { partner });
      isChallenged.current = true;
      return challenge.current ? challenge.current.open() : fail();
    },
    async proceed(token: string) {
      isChallenged.current = false;
      // Not in `begin`: the challenge doesn't report that it was closed, so the button would stay busy.
      setBusy(true);
      const visit = getCurrentVisit();
      const found = isLogged ? undefined : await checkRecipient(cpf, token);
      setBusy(false);
      // The visitor may have left the page, or the client may have opened an error page.
      if (!navigation.isFocused()) return;
      if (found) setObstacle(found);
      else visit.navigate('JoinRedirect', isLogged ? { partner } : { partner, memberNumber: cpf });
    },
  };
}
