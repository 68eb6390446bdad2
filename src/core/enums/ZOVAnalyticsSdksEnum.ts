/** Names of the tracking SDKs, to send an event to selected ones. */
export const ZOVAnalyticsSdksEnum = {
  GA: 'Google Analytics',
  Firebase: 'Firebase',
  Adobe: 'Adobe',
  Appsflyer: 'Appsflyer',
  Adverio: 'Adverio',
  Smartlook: 'Smartlook',
} as const;
export type ZOVAnalyticsSdksEnum = (typeof ZOVAnalyticsSdksEnum)[keyof typeof ZOVAnalyticsSdksEnum];
