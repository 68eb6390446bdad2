interface LazyComponent {
  readonly preload: () => Promise<unknown>;
}

/** Loads the code of components in idle time, one at a time, so that a press waits for one download at most. */
export function preloadWhenIdle([first, ...others]: readonly LazyComponent[]) {
  if (!first || !('requestIdleCallback' in globalThis)) return;
  requestIdleCallback(() => {
    // A failed download is repeated when the component is shown.
    first.preload().then(
      () => preloadWhenIdle(others),
      () => {},
    );
  });
}
