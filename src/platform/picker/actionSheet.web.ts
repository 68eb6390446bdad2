/**
 * Has no `show`, so callers in a browser have to bring their own list of options.
 */
export const actionSheet = {};
