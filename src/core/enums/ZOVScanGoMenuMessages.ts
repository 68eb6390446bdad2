/** Text keys of the reasons why the coffee menu is unavailable. */
export const ZOVScanGoMenuMessages = {
  ACTIVE: '',
  INACTIVE: 'scan-and-go:menu-coffee:inactive',
  NOT_IMPLEMENTED: 'scan-and-go:menu-coffee:not-implemented',
  UNAVAILABLE: 'scan-and-go:menu-coffee:unavailable',
} as const;
export type ZOVScanGoMenuMessages = (typeof ZOVScanGoMenuMessages)[keyof typeof ZOVScanGoMenuMessages];
