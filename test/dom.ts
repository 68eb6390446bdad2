/*
 * Provides a Vitest environment whose globals come from a happy-dom window of 390 by 844.
 */
import { Window } from 'happy-dom';
import { type Environment, populateGlobal } from 'vitest/runtime';

import { backendAddress } from './backend';

export default {
  name: 'dom',
  viteEnvironment: 'client',
  async setup(global) {
    // The page's address is the worker's back-end, so requests to it are same-origin.
    const dom = new Window({ url: await backendAddress(), width: 390, height: 844 });
    // The additional keys replace Node's own fetch and its classes with the window's.
    populateGlobal(global, dom, {
      bindFunctions: true,
      additionalKeys: ['Request', 'Response', 'Headers', 'MessagePort', 'fetch'],
    });
    return { teardown() {} };
  },
} satisfies Environment;
