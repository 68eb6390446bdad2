import type { Hub } from '@/core/hub';

import type { useSandbox } from './sandbox';
import { testApp } from './testApp';

/** Every area and others; new tests take `testApp` itself. */
export function wholeApp(sandbox: ReturnType<typeof useSandbox>, others: readonly Hub[] = []) {
  const app = testApp(sandbox);
  return { ...app, start: () => app.start(others) };
}
