/** Where the vendor's inbox keeps the text of a message, and its link. */
export const BODY_FIELD = 'com.urbanairship.listing.field1';
export const LINK_FIELD = 'com.urbanairship.listing.field2';
