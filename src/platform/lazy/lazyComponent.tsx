import { type ComponentType, useEffect, useState } from 'react';

export interface LoadingProps {
  /** Given when the code did not arrive. */
  readonly onRetry?: (() => void) | undefined;
}

/**
 * A component whose code loads when it is first shown; `Loading` stands in for it meanwhile. React's own `lazy` keeps a
 * fallback up for 300 ms even when the code arrives at once, and never tries again.
 */
export function lazyComponent<P extends object>(
  load: () => Promise<ComponentType<P>>,
  Loading: ComponentType<LoadingProps>,
) {
  let Loaded: ComponentType<P> | undefined;
  const preload = async () => (Loaded ??= await load());

  function LazyComponent(props: P) {
    const [attempt, setAttempt] = useState(0);
    const [hasFailed, setHasFailed] = useState(false);
    const [, setIsLoaded] = useState(!!Loaded);

    useEffect(() => {
      if (Loaded) return;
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

    if (Loaded) return <Loaded {...props} />;
    const retry = () => {
      setHasFailed(false);
      setAttempt(attempt + 1);
    };
    return <Loading onRetry={hasFailed ? retry : undefined} />;
  }
  return Object.assign(LazyComponent, { preload });
}
