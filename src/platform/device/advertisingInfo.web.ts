/** Browsers have no advertising id. */
export const getAdvertisingInfo = () => Promise.resolve({ id: '' });
