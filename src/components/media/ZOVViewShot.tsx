import type { ComponentProps, Ref } from 'react';
import ViewShot from 'react-native-view-shot';

export interface ViewShotHandle {
  /** A picture of the content, in the form that the options ask for. */
  capture: () => Promise<string>;
}

export interface ZOVViewShotProps extends Omit<ComponentProps<typeof ViewShot>, 'ref'> {
  refCallback?: Ref<ViewShotHandle> | undefined;
}

/** Takes a picture of what it holds. */
export const ZOVViewShot = ({ refCallback, ...others }: ZOVViewShotProps) => (
  <ViewShot ref={refCallback as ComponentProps<typeof ViewShot>['ref']} {...others} />
);
