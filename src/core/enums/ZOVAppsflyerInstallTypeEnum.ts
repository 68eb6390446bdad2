/**
 * Tells organic installs from attributed ones, in AppsFlyer's spelling.
 */
export const ZOVAppsflyerInstallTypeEnum = { ORGANIC: 'Organic', NON_ORGANIC: 'Non-organic' } as const;
export type ZOVAppsflyerInstallTypeEnum =
  (typeof ZOVAppsflyerInstallTypeEnum)[keyof typeof ZOVAppsflyerInstallTypeEnum];
