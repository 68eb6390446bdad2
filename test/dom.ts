import { Window } from 'happy-dom';
import { type Environment, populateGlobal } from 'vitest/runtime';

import { backendAddress } from './backend';

// One document per worker: React DOM and React Native Web keep a reference to the first one.
let dom: Window | undefined;

export default {
  name: 'dom',
  viteEnvironment: 'client',
  async setup(global) {
    if (!dom) {
      dom = new Window({ url: await backendAddress(), width: 390, height: 844 });
      populateGlobal(global, dom, {
        bindFunctions: true,
        additionalKeys: ['Request', 'Response', 'Headers', 'MessagePort', 'fetch'],
      });
    }
    return { teardown() {} };
  },
} satisfies Environment;
