import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    globals: true,
    globalSetup: 'phone/device/nativeConfig.ts',
    setupFiles: ['test/patience.ts'],
    include: ['phone/**/*.test.ts'],
    // With isolation each file would parse the bundles and React Native's descriptions again.
    pool: 'threads',
    isolate: false,
    testTimeout: 60_000,
    reporters: ['default', './test/closing-line.ts'],
  },
});
