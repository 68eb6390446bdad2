type Listener = (...args: unknown[]) => void;

const listeners = new Map<string, Set<Listener>>();

/** The app-wide publish and subscribe: a listener that throws disturbs neither the sender nor the others. */
export const emitter = {
  /** The result ends the subscription. */
  on<A extends unknown[]>(event: string, listener: (...args: A) => void) {
    const own: Listener = (...args) => listener(...(args as A));
    const all = listeners.get(event) ?? new Set<Listener>();
    listeners.set(event, all.add(own));
    return () => void all.delete(own);
  },

  emit(event: string, ...args: unknown[]) {
    // A listener may subscribe others: they hear the next event.
    for (const listener of Array.from(listeners.get(event) ?? [])) {
      try {
        listener(...args);
      } catch (error) {
        // Surfaces as an unhandled error, for the crash reporter.
        queueMicrotask(() => {
          throw error;
        });
      }
    }
  },
};
