import { createContext, type ReactNode, useContext, useMemo } from 'react';

/**
 * A provider and the hook that reads it, from the hook that makes its value. Its readers are drawn anew only when a field
 * of the value changes, so operations in it should stay the same functions (`useCallback`). The value always has
 * the same fields; outside the provider it is an empty record.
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
