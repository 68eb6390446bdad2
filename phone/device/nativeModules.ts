import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

import pkg from '../../package.json' with { type: 'json' };
import { permissionCheck } from './permissions';

export type Platform = 'android' | 'ios';
type Methods = Record<string, unknown>;
export type Answers = Readonly<Record<string, Methods>>;

/** A type in the format of React Native's code generator. */
interface Type {
  readonly type: string;
  readonly name?: string;
  readonly value?: unknown;
  readonly typeAnnotation?: Type;
  readonly elementType?: Type;
  readonly types?: readonly Type[];
  readonly properties?: readonly Field[];
  readonly params?: readonly Field[];
  readonly returnTypeAnnotation?: Type;
}
interface Field {
  readonly name: string;
  readonly optional: boolean;
  readonly typeAnnotation: Type;
}
interface Description {
  readonly type: string;
  readonly moduleName: string;
  readonly excludedPlatforms?: readonly string[];
  readonly aliasMap: Readonly<Record<string, Type>>;
  readonly spec: { readonly methods: readonly Field[] };
}

const plain: Methods = { Boolean: false, String: '', Number: 0, Double: 0, Float: 0, Int32: 0 };
const kindOf = ({ type }: Type) => type.replace('TypeAnnotation', '');

/**
 * Returns the native modules that React Native and the libraries expect on this platform, as listed by their code
 * generator.
 */
function describeModules(platform: Platform) {
  const packageOf = (name: string) => join(import.meta.dirname, '../../node_modules', name, 'package.json');
  const { combineSchemasInFileList } = createRequire(packageOf('react-native'))(
    '@react-native/codegen/lib/cli/combine/combine-js-to-schema',
  ) as { combineSchemasInFileList: (...args: unknown[]) => { modules: Record<string, Description> } };
  const folders = Object.keys(pkg.dependencies).flatMap((name) => {
    const file = packageOf(name);
    const { codegenConfig } = JSON.parse(readFileSync(file, 'utf8')) as { codegenConfig?: { jsSrcsDir: string } };
    const own = name === 'react-native' ? ['src/private', 'Libraries'] : codegenConfig ? [codegenConfig.jsSrcsDir] : [];
    return own.map((folder) => join(dirname(file), folder));
  });
  const { modules } = combineSchemasInFileList(folders, platform, /NativeSampleTurboModule/);
  return Object.values(modules).filter(
    // Modules written in C++ are marked as excluded from both platforms, but exist.
    ({ type, excludedPlatforms: [only, other] = [] }) =>
      type === 'NativeModule' && (other || only?.toLowerCase() !== platform),
  );
}

const descriptions: Partial<Record<Platform, ReturnType<typeof describeModules>>> = {};

/**
 * Replaces React Native's native modules. A method does nothing and returns an empty value of its return type, unless
 * `answers` implements it; null in `answers` removes it. Arguments of the wrong type, which crash the app on a phone,
 * are faults.
 */
export function nativeModules(platform: Platform, onFault: (fault: string) => void, answers: Answers) {
  const made: Record<string, object> = {};
  const checkPermission = permissionCheck(platform, onFault);
  for (const { moduleName, aliasMap, spec } of (descriptions[platform] ??= describeModules(platform))) {
    const empty = (type: Type): unknown => {
      const kind = kindOf(type);
      if (kind === 'TypeAlias') return empty(aliasMap[type.name!]!);
      if (kind === 'Promise') return Promise.resolve(empty(type.elementType!));
      if (kind === 'Union') return empty(type.types![0]!);
      if (kind === 'StringLiteral') return type.value;
      if (kind === 'Array') return [];
      if (kind === 'GenericObject') return {};
      if (kind !== 'Object') return plain[kind];
      const needed = type.properties!.filter(({ optional }) => !optional);
      return Object.fromEntries(needed.map(({ name, typeAnnotation }) => [name, empty(typeAnnotation)]));
    };
    const check = (value: unknown, type: Type, at: string): void => {
      const kind = kindOf(type);
      if (kind === 'TypeAlias') check(value, aliasMap[type.name!]!, at);
      else if (kind === 'Nullable') check(value ?? empty(type.typeAnnotation!), type.typeAnnotation!, at);
      else if (kind in plain ? typeof value !== typeof plain[kind] : /Object|Array|Function/.test(kind) && !value) {
        onFault(`${at} wants ${kind} and gets ${String(value)}`);
      } else checkAll((name) => (value as Methods)[name], type.properties, at);
    };
    const checkAll = (valueOf: (name: string, i: number) => unknown, fields: readonly Field[] = [], at: string) =>
      fields.forEach(({ name, optional, typeAnnotation }, i) => {
        const value = valueOf(name, i);
        if (!optional || value !== undefined) check(value, typeAnnotation, `${at}.${name}`);
      });

    const module: Methods = {};
    for (const { name, typeAnnotation } of spec.methods) {
      const own = answers[moduleName]?.[name];
      if (own === null) continue;
      const { params = [], returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation;
      const callback = params.findIndex(
        (one) => kindOf(one.typeAnnotation) === 'Function' && !/err|fail/i.test(one.name),
      );
      const results = params[callback]?.typeAnnotation.params ?? [];
      module[name] = (...args: unknown[]) => {
        checkAll((_, i) => args[i], params, `${moduleName}.${name}`);
        checkPermission(name, args[0]);
        if (own) return (own as (...values: unknown[]) => unknown)(...args);
        const answer = args[callback] as ((...values: unknown[]) => void) | undefined;
        if (answer) queueMicrotask(() => answer(...results.map((one) => empty(one.typeAnnotation))));
        return returnTypeAnnotation && empty(returnTypeAnnotation);
      };
    }
    made[moduleName] = module;
  }
  // Returning undefined keeps React Native's default for each flag.
  made.NativeReactNativeFeatureFlagsCxx = new Proxy({}, { get: () => () => undefined });
  return made;
}
