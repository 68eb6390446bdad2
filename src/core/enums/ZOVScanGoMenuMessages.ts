/** Text keys of why the coffee menu can't be used. */
export const ZOVScanGoMenuMessages = {
  ACTIVE: '',
  INACTIVE: 'scan-and-go:menu-coffee:inactive',
  NOT_IMPLEMENTED: 'scan-and-go:menu-coffee:not-implemented',
  UNAVAILABLE: 'scan-and-go:menu-coffee:unavailable',
} as const;
export type ZOVScanGoMenuMessages = (typeof ZOVScanGoMenuMessages)[keyof typeof ZOVScanGoMenuMessages];
