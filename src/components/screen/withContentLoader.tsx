import { type ComponentType, createElement } from 'react';

export interface ContentLoaderProps<P> {
  loading?: boolean | undefined;
  /** More props for the placeholder, over the others. */
  contentLoaderProps?: Partial<P> | undefined;
}

/** A component that shows a placeholder of its own shape while it is loading. */
export const withContentLoader = <P extends object, L extends object>(
  Component: ComponentType<P>,
  Placeholder: ComponentType<L>,
) =>
  function WithContentLoader({ loading, contentLoaderProps, ...props }: P & ContentLoaderProps<L>) {
    return loading
      ? createElement(Placeholder, { ...props, ...contentLoaderProps } as unknown as L)
      : createElement(Component, props as unknown as P);
  };
