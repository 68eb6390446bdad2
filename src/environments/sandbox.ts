/*
 * Builds the settings that point a brand's sandbox build at a single back-end, whose origin is
 * chosen once, when the module loads. API, web pages, short links and crash reports derive from
 * that origin and so move together. The brands' sandbox files spread the result over their own
 * values.
 */
import { endpoints, pages } from './addresses';

/**
 * In a browser the local back-end has the app's own origin. On a phone its address is EXPO_PUBLIC_SANDBOX_URL, by
 * default this machine (on an Android emulator run `adb reverse tcp:8080 tcp:8080`).
 */
const sandboxOrigin =
  typeof location === 'object' && location.origin?.startsWith('http')
    ? location.origin
    : (process.env.EXPO_PUBLIC_SANDBOX_URL ?? 'http://127.0.0.1:8080');

/**
 * The single URLs must stay below the spreads, since later properties replace what endpoints and
 * pages return. URL_SITE drops the scheme but keeps the port, so an http origin on localhost:8080
 * gives "localhost:8080". appScheme also completes the Android app id: 'kelmar' gives
 * com.example.kelmar.
 */
export const sandbox = (brand: 'ru' | 'ke', appScheme: string) => ({
  BRAND: brand,
  NAME: 'sandbox' as const,
  ENV_ORBY: 'development',
  ...endpoints(`${sandboxOrigin}/api`, brand, 'sandbox'),
  ...pages(`${sandboxOrigin}/web`, appScheme, `${sandboxOrigin}/web/social`),
  URL_WEB_MAP: `${sandboxOrigin}/web/mapa?query=`,
  URL_ORBY_MAPS: `${sandboxOrigin}/web/maps/search/`,
  URL_SITE: sandboxOrigin.replace(/^https?:\/\//, ''),
  URL_APP_DYNAMIC_LINK_BASE: `${sandboxOrigin}/l/`,
  URL_RECEIPT_FONT: '',
  AUTH_KEY: 'c2FuZGJveC1vbmx5LXNhbmRib3gtb25seS1zYW5kYm94LW9ubHktc2FuZGJveC0=',
  APPSFLYER_KEY: 'sandbox',
  APPSFLYER_IOS_APP_ID: '0000000000',
  APPSFLYER_ANDROID_APP_ID: `com.example.${appScheme}`,
  ORBY_COIN_SUBSCRIPTION_KEY: 'fedcba9876543210fedcba9876543210',
  PAGAR_ME_PUBLIC_KEY: 'pk_sandbox0000000000',
  UXCAM_KEY: 'sandboxsandboxs',
  DSN_SENTRY: `${sandboxOrigin}/api/vendors/sentry`,
  SMARTLOOK_KEY: 'sandbox',
  LINX_API_KEY: 'sandbox',
  GOOGLE_SIGNIN_WEB_CLIENT_ID: 'sandbox',
  ADOBE_ANALYTICS_ID: 'launch-sandbox',
  GTM_CONTAINER: 'GTM-SANDBOX',
  FLOODLIGHT_ID: '00000000',
  FLOODLIGHT_CAT: 'sandbox',
  ADVERIO_UNIT_ID: '/00000000000/sandbox',
  ADVERIO_PARTNER_ID: 'sandbox-00000000000000',
  ORBY_PHONE_CAPITALS: '4000 0199',
  ORBY_PHONE_COUNTRY: '0800 000 0199',
  ORBY_SUBSCRIPTION_KEY: '0123456789abcdef0123456789abcdef',
});
