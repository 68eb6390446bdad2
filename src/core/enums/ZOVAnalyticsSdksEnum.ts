/** Names of the tracking SDKs, for events that only some of them get. */
export const ZOVAnalyticsSdksEnum = {
  GA: 'Google Analytics',
  Firebase: 'Firebase',
  Adobe: 'Adobe',
  Appsflyer: 'Appsflyer',
  Adverio: 'Adverio',
  Smartlook: 'Smartlook',
} as const;
export type ZOVAnalyticsSdksEnum = (typeof ZOVAnalyticsSdksEnum)[keyof typeof ZOVAnalyticsSdksEnum];
