/*
 * Runs codeContext over four situations and compares both results. Only the embedded situation
 * without a status expects updateMember, and the origin regulation, which has no suffix, expects
 * an undefined context.
 */
import { codeContext } from './codeContext';

const ACTIVE = 'ORA_MEM_STATUS_ACTIVE';

test.each([
  [{ isStandalone: true, statusCode: ACTIVE, origin: 'p2p' }, false, 'APP_P2P'],
  [{ isStandalone: true, statusCode: undefined, origin: 'redemption' }, false, 'APP_RESGATE'],
  [{ isStandalone: false, statusCode: ACTIVE, origin: 'redemption' }, false, 'EMBEDDED_RESGATE'],
  [{ isStandalone: false, statusCode: undefined, origin: 'regulation' }, true, undefined],
] as const)('%o', (situation, updateMember, integrationContext) =>
  expect(codeContext(situation)).toEqual({ updateMember, integrationContext }),
);
