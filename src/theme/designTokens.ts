/*
 * Reads the style variables that remote config overrides and drops those that a style couldn't
 * use. The two steps are separate: getDesignTokens passes on whatever it is given, and an error
 * while reading goes through to configureTheme, which catches it. The rest then goes through
 * pickValidTokens before it is laid over the built-in values.
 */
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';
import { ZOVRemoteConfigKeysEnum } from '@/platform/remoteConfig/ZOVRemoteConfigKeysEnum';
import { isObject } from '@/utils/isObject';

import type { StyleValue, StyleVariables } from './createStyles';

/** Returns the style variables that remote config overrides, unvalidated. */
export const getDesignTokens = (): Readonly<Record<string, unknown>> =>
  RemoteConfigService.getJson(ZOVRemoteConfigKeysEnum.DESIGN_SYSTEM);

/**
 * These variables hold an object of fields, and the others a single string or number. A new group
 * has to be listed here, or its remote object is dropped as invalid.
 */
const groups = ['$topBar', '$topBarEcom', '$topBarAdega'];
const isPlain = (value: unknown): value is string | number => typeof value === 'string' || typeof value === 'number';
/**
 * The shape has to fit the name: "red" is dropped for "$topBarEcom", and { color: 'red' } for
 * "$black". One field that is neither a string nor a number, such as null, drops its whole group,
 * so a group is never applied in part.
 */
const isValue = (name: string, value: unknown): value is StyleValue =>
  groups.includes(name) ? isObject(value) && Object.values(value).every(isPlain) : isPlain(value);

/** Returns the tokens whose values are valid in a style. */
export const pickValidTokens = (tokens: Readonly<Record<string, unknown>>): StyleVariables =>
  Object.fromEntries(
    Object.entries(tokens).filter(
      (entry): entry is [string, StyleValue] => entry[0].startsWith('$') && isValue(...entry),
    ),
  );
