import type { ComponentProps, Ref } from 'react';
import ViewShot from 'react-native-view-shot';

export interface ViewShotHandle {
  /** Returns a picture of the content in the format set by the options. */
  capture: () => Promise<string>;
}

export interface ZOVViewShotProps extends Omit<ComponentProps<typeof ViewShot>, 'ref'> {
  refCallback?: Ref<ViewShotHandle> | undefined;
}

/** Captures its content as a picture. */
export const ZOVViewShot = ({ refCallback, ...others }: ZOVViewShotProps) => (
  <ViewShot ref={refCallback as ComponentProps<typeof ViewShot>['ref']} {...others} />
);
