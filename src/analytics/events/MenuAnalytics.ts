/*
 * Reports presses on menu items and footer tabs. One curried helper takes the event first and the
 * text key at the press, so both exported objects send the same fields and differ only in their
 * events.
 */
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { getText } from '@/core/getText';

import { withSafeReports, report } from './report';

type MenuEvent = 'menu_header_click' | 'menu_click' | 'menu_footer_click' | 'footer_tab_click';

/** Returns a function that reports the text behind a text key. */
const press = (event: MenuEvent) => (key: string) =>
  report(event, { item: getText(key), app_origin: ZOVAppProductEnum.FIDELITY });

export const MenuAnalytics = withSafeReports({
  // For callers that pick the event at run time; the entries below have theirs fixed.
  handleDefaultPress: (event: MenuEvent, key: string) => press(event)(key),
  fastMenuPress: press('menu_header_click'),
  menuPress: press('menu_click'),
  socialMenuPress: press('menu_footer_click'),
});

export const FooterTabAnalytics = withSafeReports({ handlePress: press('footer_tab_click') });
