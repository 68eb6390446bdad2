import type { ScreenView } from '../EventData';
import { catchingErrors, report } from './report';

export const NavigationAnalytics = catchingErrors({
  /** The frame of every screen calls this; other fields of the view go along. */
  openScreen: (view: ScreenView) => report('open_screen', view, view.sections),
});
