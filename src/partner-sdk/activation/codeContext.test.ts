import { codeContext } from './codeContext';

const ACTIVE = 'ORA_MEM_STATUS_ACTIVE';

test.each([
  [{ isAlone: true, statusCode: ACTIVE, origin: 'p2p' }, false, 'APP_P2P'],
  [{ isAlone: true, statusCode: undefined, origin: 'redemption' }, false, 'APP_RESGATE'],
  [{ isAlone: false, statusCode: ACTIVE, origin: 'redemption' }, false, 'EMBEDDED_RESGATE'],
  [{ isAlone: false, statusCode: undefined, origin: 'regulation' }, true, undefined],
] as const)('%o', (situation, updateMember, integrationContext) =>
  expect(codeContext(situation)).toEqual({ updateMember, integrationContext }),
);
