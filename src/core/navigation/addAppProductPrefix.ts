type Names = Readonly<Record<string, string>>;
type Prefixed<N> = { readonly [K in keyof N]: string };

const withPrefix = <N extends Names>(product: string, names: N) =>
  Object.fromEntries(Object.entries(names).map(([key, name]) => [key, `${product} - ${name}`])) as Prefixed<N>;

/** Prefixes the route names with the product's name, so that two stacks may use the same names. */
export const addAppProductPrefixToRoutes = <T extends { readonly SCREEN: Names }>(product: string, table: T) => ({
  ...table,
  SCREEN: withPrefix<T['SCREEN']>(product, table.SCREEN),
});

export const addAppProductPrefixToModals = <T extends { readonly MODAL: Names }>(product: string, table: T) => ({
  ...table,
  MODAL: withPrefix<T['MODAL']>(product, table.MODAL),
});
