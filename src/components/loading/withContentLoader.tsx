import { type ComponentType, createElement } from 'react';

export interface ContentLoaderProps<P> {
  loading?: boolean | undefined;
  /** Props for the placeholder that override the others. */
  contentLoaderProps?: Partial<P> | undefined;
}

/** Returns a component that shows a placeholder while loading. */
export const withContentLoader = <P extends object, L extends object>(
  Component: ComponentType<P>,
  Placeholder: ComponentType<L>,
) =>
  function WithContentLoader({ loading, contentLoaderProps, ...props }: P & ContentLoaderProps<L>) {
    return loading
      ? createElement(Placeholder, { ...props, ...contentLoaderProps } as unknown as L)
      : createElement(Component, props as unknown as P);
  };
