import { createContext, type ReactNode, useContext, useMemo } from 'react';

/**
 * Creates a provider and the hook that reads its value, from the hook that builds the value. Consumers render again
 * only when a field changes, so functions in the value should be memoised. The value must always have the same fields.
 * Outside the provider the hook returns an empty object.
 */
export function createProvider<Value extends object>(useValue: () => Value) {
  const Context = createContext({} as Value);

  function Provider({ children }: { children?: ReactNode }) {
    const value = useValue();
    // oxlint-disable-next-line react/exhaustive-deps -- a record is the same as long as its fields are
    const kept = useMemo(() => value, Object.values(value));
    return <Context value={kept}>{children}</Context>;
  }
  return [Provider, () => useContext(Context)] as const;
}
