/**
 * Opens a page that leads back to the app by a link. Resolves to whether it could be opened. A browser opens it in the
 * app's own place: a new window may be refused, and its link would start a second app.
 */
export declare function openExternally(address: string): Promise<boolean>;
