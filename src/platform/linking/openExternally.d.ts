/**
 * Opens a page that returns to the app through a deep link. Resolves to whether it opened. In a browser it replaces the
 * app's page: a new window may be blocked, and its link would open the app a second time.
 */
export declare function openExternally(address: string): Promise<boolean>;
