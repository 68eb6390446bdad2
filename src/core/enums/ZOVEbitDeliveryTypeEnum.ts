/** Codes of the ratings firm for delivery types, by their name here. Others count as `EBIT_SCHEDULED`. */
export const ZOVEbitDeliveryTypeEnum = {
  'ENTREGA EXPRESS': '2',
  'EXPRESS 2 HORAS': '2',
  'EXPRESS ADEGA': '2',
  'EXPRESS 2H ADEGA': '2',
  'EXPRESS 4H ADEGA': '2',
  'TRADICIONAL ADEGA': '5',
  'ENTREGA TRADICIONAL': '5',
  'ZUZODI ZUVIZU': '3',
  'DADEZO VARIDU ADEGA': '3',
  EBIT_SCHEDULED: '5',
} as const;
export type ZOVEbitDeliveryTypeEnum = (typeof ZOVEbitDeliveryTypeEnum)[keyof typeof ZOVEbitDeliveryTypeEnum];
