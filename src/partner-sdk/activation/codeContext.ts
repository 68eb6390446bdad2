import type { HeldUp } from '../navigation/Area';

const suffixes: Partial<Record<HeldUp, string>> = { p2p: 'P2P', redemption: 'RESGATE' };

interface Situation {
  readonly isAlone: boolean;
  /** Of the member; none before joining. */
  readonly statusCode: string | undefined;
  readonly origin: HeldUp | undefined;
}

/** What the fraud check wants to know of an operation before it sends another code for it. */
export function codeContext({ isAlone, statusCode, origin }: Situation) {
  const suffix = origin && suffixes[origin];
  return {
    // Customers join inside a host only.
    updateMember: !isAlone && statusCode !== 'ORA_MEM_STATUS_ACTIVE',
    integrationContext: suffix && `${isAlone ? 'APP' : 'EMBEDDED'}_${suffix}`,
  };
}
