/**
 * All zero, so layouts add no space for bars in browsers.
 */
export const screenEdges = { top: 0, bottom: 0, statusBar: 0 };
