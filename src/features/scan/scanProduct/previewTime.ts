/** Time until the preview closes after its last change. */
export const PREVIEW_MS = 4500;
