import { execFile } from 'node:child_process';
import { globSync } from 'node:fs';
import { promisify } from 'node:util';

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

test('Hermes, which knows less JavaScript than Node, compiles both bundles', async () => {
  const compiler = `node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`;
  const bundles = globSync('dist/phone/_expo/static/js/*/*.js');
  expect(bundles).toHaveLength(2);
  const compile = (bundle: string) =>
    promisify(execFile)(compiler, ['-O0', '-w', '-emit-binary', '-out', '/dev/null', bundle]);
  await Promise.all(bundles.map(compile));
}, 180_000);
