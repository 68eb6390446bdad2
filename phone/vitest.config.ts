import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    globals: true,
    globalSetup: 'phone/device/nativeConfig.ts',
    include: ['phone/**/*.test.ts'],
    // Each file would otherwise read the bundles and React Native's descriptions anew.
    pool: 'threads',
    isolate: false,
    testTimeout: 60_000,
    reporters: ['default', './test/closing-line.ts'],
  },
});
