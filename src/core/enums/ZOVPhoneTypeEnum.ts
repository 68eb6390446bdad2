/**
 * Distinguishes phone types, with separate values for a contact's phone and cell phone.
 */
export const ZOVPhoneTypeEnum = {
  HOME: 'home',
  CELL: 'cell',
  COMMERCIAL: 'commercial',
  CONTACT_PHONE: 'contactPhone',
  CONTACT_CELL_PHONE: 'contactCellPhone',
} as const;
export type ZOVPhoneTypeEnum = (typeof ZOVPhoneTypeEnum)[keyof typeof ZOVPhoneTypeEnum];
