/** Fields of the vendor's inbox with a message's text and link. */
export const BODY_FIELD = 'com.urbanairship.listing.field1';
export const LINK_FIELD = 'com.urbanairship.listing.field2';
