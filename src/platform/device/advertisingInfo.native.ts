/*
 * An absent advertising id becomes an empty text, so callers needn't handle null.
 */
import { getAdvertisingIdAsync } from 'expo-tracking-transparency';

export const getAdvertisingInfo = async () => ({ id: (await getAdvertisingIdAsync()) ?? '' });
