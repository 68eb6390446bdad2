import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { type ComponentType, memo, useCallback, useEffect, useMemo, useState } from 'react';

import { NavigationAnalytics } from '@/analytics/events/NavigationAnalytics';
import { objectEquals, selectFields } from '@/utils/objects';

import { BaseScreen } from './BaseScreen';
import type { ScreenParams } from './ScreenParams';
import { useFlagSecure } from './useFlagSecure';

type ViewData = Readonly<Record<string, unknown>> | null;

/** Props of a screen; `Params` are its own route params. */
export interface ScreenProps<Params extends object = object> {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<Record<string, (Partial<Params> & ScreenParams) | undefined>>;
  /** Reports the screen as opened. `data` is added to the event, and its `analyticParams` to the route. */
  sendToAnalytics: (data?: ViewData) => void;
  /** Reports a modal or a sheet of this screen. */
  sendToAnalyticsWithModal: (name: string, data?: ViewData) => void;
  /** Blocks screenshots and recordings on Android. */
  setFlagSecure: (isOn: boolean) => void;
}

type NavigatorProps<Params extends object> = Pick<ScreenProps<Params>, 'navigation' | 'route'>;

/** Configures the screen's frame. The route's params take precedence. */
export interface ScreenFrame extends ScreenParams {
  /** Reports the screen as opened, once. An object is added to the event. */
  reportsOpening?: true | NonNullable<ViewData>;
  hasFlagSecure?: boolean;
  /** False for screens that show the notice about a refused location in their own content. */
  shouldRenderAbsoluteNoLocationStripe?: boolean;
}

/** Returns the names of the routes that lead to the screen: those below it in a stack, then its own. */
function namesOf(navigation: ScreenProps['navigation'], key: string) {
  const { type, routes } = navigation.getState();
  const own = routes.findIndex((route) => route.key === key);
  return routes.slice(type === 'tab' ? own : 0, own + 1).map(({ name }) => name);
}

const report = (screenName: string, sections: readonly string[], data: ViewData = null) =>
  NavigationAnalytics.openScreen({ screenName, previousScreenName: sections.at(-2) ?? '', sections, ...data });

const paramsOf = <P extends object>({ params }: { readonly params?: P }) => params ?? ({} as P);

const contentParams = ({ params = {} }: ScreenProps['route']) =>
  selectFields(params as NonNullable<ViewData>, '-topBar -layout -analyticParams');

/** Wraps a screen in the common frame, and passes it the functions for analytics and screenshot protection. */
export function withBaseScreen<Params extends object>(
  Screen: ComponentType<ScreenProps<Params>>,
  frame: ScreenFrame | ((params: Readonly<Partial<Params>>) => ScreenFrame) = {},
) {
  const frameOf = typeof frame === 'function' ? frame : () => frame;
  // Most screens set their top bar once they are mounted, which must not render them a second time.
  const Content = memo(
    Screen,
    (before, after) =>
      before.navigation === after.navigation && objectEquals(contentParams(before.route), contentParams(after.route)),
  ) as unknown as typeof Screen;

  return function FramedScreen(props: NavigatorProps<Params>) {
    const { navigation, route } = props;
    const [sections] = useState(() => namesOf(navigation, route.key));
    const [{ reportsOpening, hasFlagSecure = false, shouldRenderAbsoluteNoLocationStripe }] = useState(() =>
      frameOf(paramsOf(route)),
    );
    const [isSecure, setFlagSecure] = useState(hasFlagSecure);
    useFlagSecure(isSecure);

    const framed = useMemo(() => {
      const params = paramsOf(route);
      const own = frameOf(params);
      const topBar = { ...own.topBar, ...params.topBar };
      return { ...route, params: { ...params, topBar, layout: { ...own.layout, ...params.layout } } };
    }, [route]);

    const sendToAnalytics = useCallback(
      (data: ViewData = null) => {
        if (data?.analyticParams) navigation.setParams({ analyticParams: data.analyticParams });
        report(route.name, sections, data);
      },
      [navigation, route.name, sections],
    );
    useEffect(() => {
      if (reportsOpening) sendToAnalytics(reportsOpening === true ? null : reportsOpening);
    }, [reportsOpening, sendToAnalytics]);
    const sendToAnalyticsWithModal = useCallback(
      (name: string, data: ViewData = null) => report(name, [...namesOf(navigation, route.key), name], data),
      [navigation, route.key],
    );

    return (
      <BaseScreen route={framed} shouldRenderAbsoluteNoLocationStripe={shouldRenderAbsoluteNoLocationStripe}>
        <Content {...props} route={framed} {...{ sendToAnalytics, sendToAnalyticsWithModal, setFlagSecure }} />
      </BaseScreen>
    );
  };
}
