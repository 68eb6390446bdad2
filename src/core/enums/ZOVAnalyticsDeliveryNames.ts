/** Analytics names of delivery options, by their back-end name. */
export const ZOVAnalyticsDeliveryNames = {
  'EXPRESS 4H ADEGA': 'express-4-horas-adega',
  'ENTREGA EXPRESS': 'entrega-express',
  'EXPRESS 2 HORAS': 'express-2-horas',
  'TRADICIONAL ADEGA': 'tradicional-adega',
  'ENTREGA TRADICIONAL': 'entrega-tradicional',
  'TRADICIONAL BÁSICO': 'tradicional-basico',
  DROGARIA: 'drogaria',
  driveThru: 'drive-thru',
  'PRA JÁ': 'pra-ja',
} as const;
