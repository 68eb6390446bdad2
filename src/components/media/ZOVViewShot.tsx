import type { ComponentProps } from 'react';
import ViewShot from 'react-native-view-shot';

export interface ViewShotHandle {
  /** A picture of the content, in the form that the options ask for. */
  capture: () => Promise<string>;
}

export interface ZOVViewShotProps extends Omit<ComponentProps<typeof ViewShot>, 'ref'> {
  refCallback?: (handle: ViewShotHandle | null) => void;
}

/** Takes a picture of what it holds. */
export const ZOVViewShot = ({ refCallback, ...others }: ZOVViewShotProps) => <ViewShot ref={refCallback} {...others} />;
