import { getDesignTokens, usableTokens } from './designTokens';
import { buildStyles, type StyleVariables } from './sheet';
import { styleVariables } from './styleVariables';

/**
 * Gives every style variable its value for this run of the app, and so lets the first screen show. Remote values take
 * the place of the built-in ones of the same name; whatever is wrong with them, the theme is built.
 */
export function configureTheme() {
  const builtIn: StyleVariables = styleVariables();
  let remote: StyleVariables = {};
  try {
    remote = usableTokens(getDesignTokens());
  } catch (error) {
    console.log('Não foi possível ler os design tokens', String(error));
  }
  buildStyles({ ...builtIn, ...remote });
}
