import { Dimensions, StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';

import { fontStack } from '@/platform/fonts/fontStack';

import type { StyleVariable } from './styleVariables';

/** Values of the style variables. Their names start with "$". */
export type StyleVariables = Readonly<Record<string, StyleValue | undefined>>;
export type StyleValue = string | number | Readonly<Record<string, string | number>>;

// Styles accept a variable's name in place of any value.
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

/** Returns the value of a style variable ("$primaryColor"), or a field of an object variable ("$topBar.textColor"). */
export function styleValue(name: string): StyleValue | undefined {
  const whole = variables?.[name];
  if (whole !== undefined) return whole;
  const dot = name.indexOf('.');
  const group = dot < 0 ? undefined : variables?.[name.slice(0, dot)];
  return typeof group === 'object' ? group[name.slice(dot + 1)] : undefined;
}

/** Returns the value of a colour or font variable; an empty string for an unknown name. */
export function styleText(name: string) {
  const value = styleValue(name);
  return typeof value === 'object' ? '' : String(value ?? '');
}

/** Sets the variables' values and notifies listeners. */
export function buildStyles(table: StyleVariables) {
  variables = table;
  builds++;
  for (const listener of listeners) listener();
}

export const areStylesBuilt = () => builds > 0;

/** Calls the listener after each build. Returns the unsubscribe function. */
export function onStylesBuilt(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Style variables to use instead of others, by the name of the replaced one. */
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
 * Creates a style sheet with style variables. Files define their sheets on load, before the theme is built: each style
 * is computed when it is first read after the build, and keeps its identity from then on. On narrow phones, properties
 * of `onNarrowPhones` override those of the style with the same name.
 */
export function createStyles<const S extends Record<string, Style>>(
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
          // In a browser a registered style becomes a CSS class, which renders faster than inline styles.
          style = StyleSheet.create({ style: resolved as ViewStyle }).style;
          builtWith = builds;
        }
        return style;
      },
    });
  }
  return computed as Sheet<S>;
}
