import { Dimensions, StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';

import { fontStack } from '@/platform/fonts/fontStack';

import type { StyleVariable } from './styleVariables';

/** Style variables: names that begin with "$" and what they stand for. */
export type StyleVariables = Readonly<Record<string, StyleValue | undefined>>;
export type StyleValue = string | number | Readonly<Record<string, string | number>>;

// A style may name a variable wherever it takes a value.
type Named<S> = { [K in keyof S]: S[K] | StyleVariable };
export type Style = Named<ViewStyle> | Named<TextStyle> | Named<ImageStyle>;
type Computed<S> = keyof S extends keyof ViewStyle
  ? ViewStyle & TextStyle & ImageStyle
  : keyof S extends keyof TextStyle
    ? TextStyle
    : ImageStyle;

const NARROW_WIDTH = 370;

let variables: StyleVariables | undefined;
let builds = 0;
const listeners = new Set<() => void>();

/** The value of a style variable ("$primaryColor") or of a field of an object variable ("$topBar.textColor"). */
export function styleValue(name: string): StyleValue | undefined {
  const whole = variables?.[name];
  if (whole !== undefined) return whole;
  const dot = name.indexOf('.');
  const group = dot < 0 ? undefined : variables?.[name.slice(0, dot)];
  return typeof group === 'object' ? group[name.slice(dot + 1)] : undefined;
}

/** The same for a colour or a font name; an unknown name gives the empty text. */
export function styleText(name: string) {
  const value = styleValue(name);
  return typeof value === 'object' ? '' : String(value ?? '');
}

/** Sets the variables' values and notifies the build's listeners. */
export function buildStyles(table: StyleVariables) {
  variables = table;
  builds++;
  for (const listener of listeners) listener();
}

export const areStylesBuilt = () => builds > 0;

/** Calls the listener at each build; returns the unsubscribe function. */
export function onStylesBuilt(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Variables that stand in for others. */
export type Replacements = Readonly<Partial<Record<string, StyleVariable>>>;

function resolve(value: unknown, instead: Replacements, property?: string): unknown {
  if (typeof value === 'string' && value.startsWith('$')) {
    const found = styleValue(instead[value] ?? value);
    return property === 'fontFamily' && typeof found === 'string' ? fontStack(found) : found;
  }
  if (Array.isArray(value)) return value.map((item) => resolve(item, instead));
  if (value && typeof value === 'object') {
    return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, resolve(inner, instead, key)]));
  }
  return value;
}

export type Sheet<S> = { readonly [K in keyof S]: Computed<S[K]> };

/**
 * A style sheet that names style variables. It is written when a file loads, before the theme exists; each style is
 * computed when it is first read after the build and then stays the same object. On narrow phones the properties of
 * the second argument replace those of the same style.
 */
export function sheet<const S extends Record<string, Style>>(
  styles: S,
  onNarrowPhones: Partial<Record<keyof NoInfer<S>, Style>> = {},
  instead: Replacements = {},
): Sheet<S> {
  const computed = {};
  for (const name of Object.keys(styles) as (keyof S & string)[]) {
    let style: unknown;
    let builtWith = -1;
    Object.defineProperty(computed, name, {
      enumerable: true,
      get() {
        if (builtWith !== builds) {
          const isNarrow = Dimensions.get('window').width <= NARROW_WIDTH;
          const resolved = resolve(isNarrow ? { ...styles[name], ...onNarrowPhones[name] } : styles[name], instead);
          // In a browser a registered style is a class, which draws faster than properties on each element.
          style = StyleSheet.create({ style: resolved as ViewStyle }).style;
          builtWith = builds;
        }
        return style;
      },
    });
  }
  return computed as Sheet<S>;
}
