/** A browser has none. */
export const getAdvertisingInfo = () => Promise.resolve({ id: '' });
