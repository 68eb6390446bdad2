import type { ScreenView } from '../EventData';
import { withSafeReports, report } from './report';

export const NavigationAnalytics = withSafeReports({
  /** Called by the frame of every screen. Additional fields of the view are sent too. */
  openScreen: (view: ScreenView) => report('open_screen', view, view.sections),
});
