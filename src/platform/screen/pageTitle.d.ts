/** Sets the browser's page title to that of the current screen. */
export function updatePageTitle(): void;
