/** Status of a ticket after an employee has taken the cart. */
export const ZOVShopGoTicketEnum = { CONFIRMED: 'CONFIRMED', INPROGRESS: 'INPROGRESS' } as const;
export type ZOVShopGoTicketEnum = (typeof ZOVShopGoTicketEnum)[keyof typeof ZOVShopGoTicketEnum];
