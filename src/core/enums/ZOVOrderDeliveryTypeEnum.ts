/**
 * Maps delivery types to upper-case labels that contain spaces, which a comparison must match
 * exactly.
 */
export const ZOVOrderDeliveryTypeEnum = {
  REGULAR: 'ENTREGA REGULAR',
  EXPRESS: 'ENTREGA EXPRESS',
  MARKETPLACE: 'ENTREGA MARKETPLACE',
  TRADITIONAL: 'ENTREGA TRADICIONAL',
  TRADITIONAL_ADEGA: 'TRADICIONAL ADEGA',
  DRIVE_THRU: 'ZUZODI ZUVIZU',
} as const;
export type ZOVOrderDeliveryTypeEnum = (typeof ZOVOrderDeliveryTypeEnum)[keyof typeof ZOVOrderDeliveryTypeEnum];
