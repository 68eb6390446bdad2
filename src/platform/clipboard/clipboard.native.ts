/*
 * Passes both calls to Expo's clipboard, whose promises reach the caller unchanged.
 */
import { getStringAsync, setStringAsync } from 'expo-clipboard';

import type { Clipboard } from './clipboard';

export const clipboard: Clipboard = { write: (text) => setStringAsync(text), read: () => getStringAsync() };
