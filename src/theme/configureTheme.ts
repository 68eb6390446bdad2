import { buildStyles, type StyleVariables } from './createStyles';
import { getDesignTokens, pickValidTokens } from './designTokens';
import { styleVariables } from './styleVariables';

/**
 * Builds the theme, which the first screen waits for. Remote values override built-in ones of the same name; invalid
 * values are ignored.
 */
export function configureTheme() {
  const builtIn: StyleVariables = styleVariables();
  let remote: StyleVariables = {};
  try {
    remote = pickValidTokens(getDesignTokens());
  } catch (error) {
    console.log('Não foi possível ler os design tokens', String(error));
  }
  buildStyles({ ...builtIn, ...remote });
}
