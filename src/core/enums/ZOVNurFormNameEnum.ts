/** Form names of the credit card proposal. */
export const ZOVNurFormNameEnum = {
  CONTACT: 'contactNur',
  PERSONAL: 'personalNur',
  ADDRESS: 'addressNur',
  OCCUPATION: 'occupationNur',
  CUSTOM_CARD: 'customCardNur',
} as const;
export type ZOVNurFormNameEnum = (typeof ZOVNurFormNameEnum)[keyof typeof ZOVNurFormNameEnum];
