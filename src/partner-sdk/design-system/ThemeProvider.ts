/*
 * Shares one constant theme object through a provider and its hook.
 */
import { createProvider } from '../providers/createProvider';
import { OrbyThemeDefault } from './theme';

const value = { theme: OrbyThemeDefault };

export const [ThemeProvider, useThemeContext] = createProvider(() => value);
