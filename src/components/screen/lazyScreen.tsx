import { type ComponentType, useEffect, useState } from 'react';

import { ScreenLoading } from './ScreenLoading';

/**
 * A screen whose code loads when it is first shown: `lazyScreen(async () => (await import('…/AboutScreen')).AboutScreen)`.
 * React's own `lazy` keeps a fallback up for 300 ms even when the code arrives at once, and never tries again.
 */
export function lazyScreen<P extends object>(load: () => Promise<ComponentType<P>>) {
  let Screen: ComponentType<P> | undefined;
  const preload = async () => (Screen ??= await load());

  function LazyScreen(props: P) {
    const [attempt, setAttempt] = useState(0);
    const [hasFailed, setHasFailed] = useState(false);
    const [, setIsLoaded] = useState(!!Screen);

    useEffect(() => {
      if (Screen) return;
      let isShown = true;
      preload().then(
        () => {
          if (isShown) setIsLoaded(true);
        },
        () => {
          if (isShown) setHasFailed(true);
        },
      );
      return () => {
        isShown = false;
      };
    }, [attempt]);

    if (Screen) return <Screen {...props} />;
    const retry = () => {
      setHasFailed(false);
      setAttempt(attempt + 1);
    };
    return <ScreenLoading onRetry={hasFailed ? retry : undefined} />;
  }
  return Object.assign(LazyScreen, { preload });
}
