import { type ComponentType, useEffect, useState } from 'react';

export interface LoadingProps {
  /** Defined if the code failed to load. */
  readonly onRetry?: (() => void) | undefined;
}

/**
 * Creates a component whose code loads when it is first shown; `Loading` is rendered until then, with the same props. React's own `lazy`
 * shows a fallback for 300 ms even if the code is there at once, and never retries.
 */
export function lazyComponent<P extends object>(
  load: () => Promise<ComponentType<P>>,
  Loading: ComponentType<LoadingProps & Partial<P>>,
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
    return <Loading {...props} onRetry={hasFailed ? retry : undefined} />;
  }
  return Object.assign(LazyComponent, { preload });
}
