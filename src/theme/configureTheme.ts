import { buildStyles } from './sheet';
import { styleVariables } from './styleVariables';

/** Gives every style variable its value for this run of the app. */
export function configureTheme() {
  buildStyles(styleVariables());
}
