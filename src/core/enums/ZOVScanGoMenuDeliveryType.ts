/** How the coffee counter serves an order: to take away, or at the table. */
export const ZOVScanGoMenuDeliveryType = {
  TRIP: 'TRIP',
  DESK: 'DESK',
} as const;
export type ZOVScanGoMenuDeliveryType = (typeof ZOVScanGoMenuDeliveryType)[keyof typeof ZOVScanGoMenuDeliveryType];
