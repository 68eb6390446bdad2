import type { ProtectedOperation } from '../navigation/Area';

const suffixes: Partial<Record<ProtectedOperation, string>> = { p2p: 'P2P', redemption: 'RESGATE' };

interface Situation {
  readonly isAlone: boolean;
  /** Undefined before joining. */
  readonly statusCode: string | undefined;
  readonly origin: ProtectedOperation | undefined;
}

/** Parameters that the fraud check needs to send another code for an operation. */
export function codeContext({ isAlone, statusCode, origin }: Situation) {
  const suffix = origin && suffixes[origin];
  return {
    // Joining is only possible inside a host.
    updateMember: !isAlone && statusCode !== 'ORA_MEM_STATUS_ACTIVE',
    integrationContext: suffix && `${isAlone ? 'APP' : 'EMBEDDED'}_${suffix}`,
  };
}
