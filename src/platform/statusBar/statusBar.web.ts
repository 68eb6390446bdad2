/*
 * Fulfils the shared interface with empty methods, so callers need no platform check.
 */
import type { StatusBar } from './statusBar';

export const statusBar: StatusBar = {
  setHidden() {},
  setStyle() {},
  setBackgroundColor() {},
};
