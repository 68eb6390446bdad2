/** Names the browser's page after the title of the screen that shows. */
export function namePage(): void;
