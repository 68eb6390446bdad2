import type { Hub } from '@/core/hub';
import { account } from '@/features/account';

import type { useSandbox } from './sandbox';
import { testApp } from './testApp';

/** The account area and others; new tests take `testApp` itself. */
export function accountApp(sandbox: ReturnType<typeof useSandbox>, others: readonly Hub[] = []) {
  const app = testApp(sandbox, [account, ...others]);
  return { ...app, restoreSession: app.signIn };
}
