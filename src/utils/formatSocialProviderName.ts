/** "google.com" becomes "google". */
export const formatSocialProviderName = (provider?: string | null) => provider?.slice(0, -4);
