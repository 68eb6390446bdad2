import { spawnSync } from 'node:child_process';

import type { TestProject } from 'vitest/node';

interface Introspection {
  readonly ios: { readonly infoPlist: Readonly<Record<string, unknown>> };
  readonly _internal: {
    readonly modResults: {
      readonly android: {
        readonly manifest: {
          readonly manifest: {
            readonly 'uses-permission': readonly { readonly $: Readonly<Record<string, string>> }[];
          };
        };
      };
    };
  };
}
declare module 'vitest' {
  interface ProvidedContext {
    /** Android's permissions, and the iOS permission texts by key. */
    declaredPermissions: Readonly<Record<string, string>>;
  }
}

/** Reads the configuration that `npm run native` would write into the native projects, once for all journeys. */
export default function provideNativeConfig({ provide }: TestProject) {
  const { stdout, stderr } = spawnSync('expo', ['config', '--type', 'introspect', '--json'], {
    encoding: 'utf8',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (!stdout) throw new Error(`no native configuration: ${stderr}`);
  const { ios, _internal } = JSON.parse(stdout) as Introspection;
  const texts = Object.entries(ios.infoPlist).filter(([key]) => key.endsWith('UsageDescription'));
  const android = _internal.modResults.android.manifest.manifest['uses-permission']
    .filter(({ $ }) => $['tools:node'] !== 'remove')
    .map(({ $ }) => [$['android:name'], '']);
  provide('declaredPermissions', Object.fromEntries([...texts, ...android]) as Record<string, string>);
}
