type Listener = (...args: unknown[]) => void;

const listeners = new Map<string, Set<Listener>>();

/** App-wide event emitter. An error in a listener affects neither the sender nor other listeners. */
export const emitter = {
  /** Returns the unsubscribe function. */
  on<A extends unknown[]>(event: string, listener: (...args: A) => void) {
    const own: Listener = (...args) => listener(...(args as A));
    const all = listeners.get(event) ?? new Set<Listener>();
    listeners.set(event, all.add(own));
    return () => void all.delete(own);
  },

  emit(event: string, ...args: unknown[]) {
    // Iterates over a copy: listeners added meanwhile only get the next event.
    for (const listener of Array.from(listeners.get(event) ?? [])) {
      try {
        listener(...args);
      } catch (error) {
        // Rethrown asynchronously, so that the crash reporter gets it.
        queueMicrotask(() => {
          throw error;
        });
      }
    }
  },
};
