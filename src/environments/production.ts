/**
 * Accounts and keys of external services, from the build's environment variables. app.config.ts checks that they are
 * set.
 */
export const productionKeys = {
  AUTH_KEY: process.env.EXPO_PUBLIC_AUTH_KEY ?? '',
  APPSFLYER_KEY: process.env.EXPO_PUBLIC_APPSFLYER_KEY ?? '',
  APPSFLYER_IOS_APP_ID: process.env.EXPO_PUBLIC_APPSFLYER_IOS_APP_ID ?? '',
  APPSFLYER_ANDROID_APP_ID: process.env.EXPO_PUBLIC_APPSFLYER_ANDROID_APP_ID ?? '',
  // Only the partner programme's own app needs these three.
  ORBY_COIN_SUBSCRIPTION_KEY: process.env.EXPO_PUBLIC_ORBY_COIN_SUBSCRIPTION_KEY ?? '',
  PAGAR_ME_PUBLIC_KEY: process.env.EXPO_PUBLIC_PAGAR_ME_PUBLIC_KEY ?? '',
  UXCAM_KEY: process.env.EXPO_PUBLIC_UXCAM_KEY ?? '',
  DSN_SENTRY: process.env.EXPO_PUBLIC_DSN_SENTRY ?? '',
  SMARTLOOK_KEY: process.env.EXPO_PUBLIC_SMARTLOOK_KEY ?? '',
  LINX_API_KEY: process.env.EXPO_PUBLIC_LINX_API_KEY ?? '',
  GOOGLE_SIGNIN_WEB_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_SIGNIN_WEB_CLIENT_ID ?? '',
  ADOBE_ANALYTICS_ID: process.env.EXPO_PUBLIC_ADOBE_ANALYTICS_ID ?? '',
  GTM_CONTAINER: process.env.EXPO_PUBLIC_GTM_CONTAINER ?? '',
  FLOODLIGHT_ID: process.env.EXPO_PUBLIC_FLOODLIGHT_ID ?? '',
  FLOODLIGHT_CAT: process.env.EXPO_PUBLIC_FLOODLIGHT_CAT ?? '',
  ADVERIO_UNIT_ID: process.env.EXPO_PUBLIC_ADVERIO_UNIT_ID ?? '',
  ADVERIO_PARTNER_ID: process.env.EXPO_PUBLIC_ADVERIO_PARTNER_ID ?? '',
  ORBY_PHONE_CAPITALS: process.env.EXPO_PUBLIC_ORBY_PHONE_CAPITALS ?? '',
  ORBY_PHONE_COUNTRY: process.env.EXPO_PUBLIC_ORBY_PHONE_COUNTRY ?? '',
  ORBY_SUBSCRIPTION_KEY: process.env.EXPO_PUBLIC_ORBY_SUBSCRIPTION_KEY ?? '',
};
