import type { ScreenView } from '../EventData';
import { withSafeReports, report } from './report';

export const NavigationAnalytics = withSafeReports({
  /** The frame of every screen calls this; other fields of the view go along. */
  openScreen: (view: ScreenView) => report('open_screen', view, view.sections),
});
