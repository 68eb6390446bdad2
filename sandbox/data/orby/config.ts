/**
 * Builds the programme's settings and feature switches, as new objects on each call. `entries`
 * turns a record into a list in key order, so { ios: '2.4.11' } becomes [{ name: 'ios', value:
 * '2.4.11' }]; the business messages are written out in a shape of their own instead. The
 * partners' addresses are worked out once at load and feed the lists for both stores. The text
 * {origin} stays in the addresses, as nothing here fills it in. Switches are a plain record, where
 * the embedded key counts separately: `mgm` is on while "mgm-embedded" is off, and a key that
 * isn't listed gives undefined.
 */
const entries = (values: Readonly<Record<string, unknown>>) =>
  Object.entries(values).map(([name, value]) => ({ name, value }));

/** Links to the partners' apps in both stores. */
const partnerApps = Object.fromEntries(['RU', 'KE', 'FV', 'SL', 'ITAU'].map((partner) => [partner, '{origin}/web/']));

/** Remote configuration of the programme. Lists contain objects with `name` and `value`. */
export const orbyConfig = () => ({
  urls: entries({
    images: '{origin}/api/image/banners/',
    products: '{origin}/api/image/produtos/',
    partners: '{origin}/api/image/parceiros/',
    docs: '{origin}/web/documento?url=',
    rightNow: '{origin}/web/orby/ajuda',
    allowmeID: '{origin}/api/orby-id',
    qRcode: '{origin}/web/orby/app',
    deeplink: '{origin}/web/orby/app',
    prefixDeeplink: '{origin}/redirect',
  }),
  partners_urls: entries({ brivo: '{origin}/web/orby/brivo' }),
  // Cards on the programme's home page.
  businessRules: entries({
    MenuAccrualOrbyEnabled: true,
    MenuRedempOrbyEnabled: true,
    MenuMyVouchersEnabled: true,
    MenuP2PEnabled: true,
    MenuVeziPointsTransferEnabled: true,
    MenuOrbyPDVEnabled: true,
    MenuRequestVoucherEnabled: true,
    MGMEnabled: true,
    MGMEnabledEmb: true,
  }),
  socialNetworks: entries({ instagram: '{origin}/web/social/instagram', facebook: '{origin}/web/social/facebook' }),
  appStores: entries({ android: '{origin}/web/orby/android', ios: '{origin}/web/orby/ios' }),
  appStoresLatestVersion: entries({ android: '2.4.11', ios: '2.4.11' }),
  partnersAppStore: entries(partnerApps),
  partnersGooglePlay: entries(partnerApps),
  businessMessages: [
    {
      type: 'Availability',
      title: 'Voltamos já!',
      subtitle: 'Estamos em manutenção',
      message: 'Estamos cuidando dos seus orby. Tente de novo em alguns minutos.',
    },
    {
      type: 'MGMmessages',
      title: 'Seus convites já renderam',
      subtitle: 'Cada amigo vale pontos',
      message:
        'Envie o seu código para quem ainda não faz parte da Orby. Você ganha 500 orby na primeira troca de cada amigo. Dois amigos já são 1.000 orby.',
    },
  ],
});

/** Feature switches by key. Keys for the programme inside a host app end in "-embedded". */
export const orbyFeatures = (): Record<string, boolean> => ({
  'multItens-embedded': true,
  'mgm-embedded': false,
  'affiliates-embedded': false,
  multItens: true,
  mgm: true,
  affiliates: true,
  cripto: true,
  'tax-receipt': true,
});
