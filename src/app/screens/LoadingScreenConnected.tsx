/*
 * Dispatches startApp on mount and shows the loading view. When the route params name the deep
 * link origin, it only covers the app: it neither starts it nor offers a retry.
 */
import { useEffect } from 'react';

import { ScreenLoading } from '@/components/screen/ScreenLoading';
import { startApp } from '@/core/app/actions';
import { SCREEN_ORIGIN } from '@/core/navigation/rootRoutes';
import { useAppDispatch, useAppSelector } from '@/core/state';

interface LoadingScreenProps {
  readonly route: { readonly params?: { readonly screenOrigin?: string } };
}

/** Starts the app, or covers it while a deep link opens. */
export function LoadingScreenConnected({ route }: LoadingScreenProps) {
  const dispatch = useAppDispatch();
  const hasStartFailed = useAppSelector(({ app }) => app.hasStartFailed);
  const isCover = route.params?.screenOrigin === SCREEN_ORIGIN.NAVIGATE_TO_DEEPLINK;

  useEffect(() => {
    if (!isCover) dispatch(startApp());
  }, [dispatch, isCover]);

  // An undefined onRetry keeps the spinner, while a function swaps it for the failure notice,
  // whose retry dispatches startApp again.
  return <ScreenLoading onRetry={hasStartFailed && !isCover ? () => dispatch(startApp()) : undefined} />;
}
