/** How long the preview stays after its last change. */
export const PREVIEW_MS = 4500;
