/**
 * Does nothing, since a phone app has no page title.
 */
export const updatePageTitle = () => {};
