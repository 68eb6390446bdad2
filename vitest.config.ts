import { dirname, join } from 'node:path';

import { transformAsync } from '@babel/core';
import { defineConfig } from 'vitest/config';

import pkg from './package.json' with { type: 'json' };

const root = import.meta.dirname;
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.mjs', '.js', '.ts', '.jsx', '.tsx', '.json'];

// Libraries with components are bundled once for the screen tests; these load as they are.
const plain = [
  'react-native',
  'expo',
  '@expo/metro-runtime',
  'redux-saga',
  'typed-redux-saga',
  '@stomp/stompjs',
  'zxing-wasm',
];
const bundled = [
  ...Object.keys(pkg.dependencies).filter((name) => !plain.includes(name) && !name.startsWith('@expo-google-fonts/')),
  '@testing-library/react',
  'react/jsx-runtime',
  'react/jsx-dev-runtime',
  'react-dom/client',
  'react-dom/test-utils',
];

const assets = {
  name: 'assets',
  enforce: 'pre' as const,
  // An asset's module exports the path of its file.
  resolveId: (id: string, importer = '') =>
    /\.(png|webp|ttf|wasm)$/.test(id) ? `\0asset:${join(dirname(importer), id)}.js` : null,
  load: (id: string) => (id.startsWith('\0asset:') ? `export default ${JSON.stringify(id.slice(7, -3))}` : null),
};
// Reanimated's hooks need code from its Babel plugin. Only files that use them are transformed, since Babel is slow.
const worklets = {
  name: 'worklets',
  enforce: 'pre' as const,
  async transform(code: string, id: string) {
    if (/\/node_modules\/|\.json$/.test(id) || !code.includes('react-native-reanimated')) return null;
    const result = await transformAsync(code, {
      filename: id,
      babelrc: false,
      configFile: false,
      sourceMaps: true,
      parserOpts: { plugins: ['typescript', 'jsx'] },
      plugins: ['react-native-worklets/plugin'],
    });
    return result?.code ? { code: result.code, map: result.map } : null;
  },
};

// Modules that a build takes from one brand only.
const ofBrand = (brand: string) => ({
  '#settings': `${root}/src/environments/${brand}/sandbox`,
  '#texts': `${root}/src/core/texts/${brand}/index`,
  '#icons': `${root}/src/theme/icons/${brand}/index`,
  '#images': `${root}/src/theme/images/${brand}/index`,
  '#fonts': `${root}/src/theme/fonts/${brand}`,
});
// The first brand runs every test, the other only those named *.brands.test.
const logic = (brand: string, include: string) => ({
  extends: true as const,
  resolve: { alias: ofBrand(brand) },
  test: {
    name: `logic ${brand}`,
    include: [include],
    environment: 'node',
    setupFiles: ['test/setup-logic.ts'],
    // Sagas navigate, and these libraries must import react-native-web, not React Native.
    server: { deps: { inline: [/@react-navigation/, /react-native-(?!web)/] } },
  },
});
const screens = (brand: string, include: string) => ({
  extends: true as const,
  resolve: { alias: ofBrand(brand) },
  test: {
    name: `screens ${brand}`,
    include: [include],
    environment: './test/dom.ts',
    setupFiles: ['test/setup.ts'],
    deps: {
      optimizer: {
        client: {
          enabled: true,
          include: bundled,
          rolldownOptions: { shimMissingExports: true, plugins: [assets], resolve: { extensions } },
        },
      },
    },
  },
});

export default defineConfig({
  plugins: [assets, worklets],
  resolve: {
    alias: [
      { find: /^@\//, replacement: `${root}/src/` },
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: '@react-native/assets-registry/registry', replacement: 'react-native-web/dist/modules/AssetRegistry' },
    ],
    mainFields: ['browser', 'module', 'main'],
    extensions,
  },
  define: { __DEV__: 'true', 'process.env.EXPO_OS': '"web"' },
  test: {
    globals: true,
    pool: 'threads',
    silent: 'passed-only',
    // Some tests load every screen of the app, on busy machines.
    testTimeout: 60_000,
    reporters: [['default', { summary: false }], './test/closing-line.ts'],
    projects: [
      logic('ru', '{src,sandbox}/**/*.test.ts'),
      logic('ke', 'src/**/*.brands.test.ts'),
      screens('ru', 'src/**/*.test.tsx'),
      screens('ke', 'src/**/*.brands.test.tsx'),
    ],
  },
});
