import type { ProtectedOperation } from '../navigation/Area';

const suffixes: Partial<Record<ProtectedOperation, string>> = { p2p: 'P2P', redemption: 'RESGATE' };

interface Situation {
  readonly isStandalone: boolean;
  /** Undefined before joining. */
  readonly statusCode: string | undefined;
  readonly origin: ProtectedOperation | undefined;
}

/** Parameters that the fraud check needs to send another code for an operation. */
export function codeContext({ isStandalone, statusCode, origin }: Situation) {
  const suffix = origin && suffixes[origin];
  return {
    // Joining is only possible inside a host.
    updateMember: !isStandalone && statusCode !== 'ORA_MEM_STATUS_ACTIVE',
    integrationContext: suffix && `${isStandalone ? 'APP' : 'EMBEDDED'}_${suffix}`,
  };
}
