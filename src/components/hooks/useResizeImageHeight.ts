import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** Returns the height of a remote picture at the given width. */
export function useResizeImageHeight(uri: string, width: number) {
  const [answer, setAnswer] = useState({ uri: '', width: 0, height: 0, error: false as unknown });

  useEffect(() => {
    // Ignores the size of an earlier picture that arrives late.
    let isCurrent = true;
    Image.getSize(
      uri,
      (naturalWidth, naturalHeight) => {
        if (isCurrent) setAnswer({ uri, width, height: (width * naturalHeight) / naturalWidth, error: false });
      },
      (error: unknown) => {
        if (isCurrent) setAnswer(({ height }) => ({ uri, width, height, error: error || true }));
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, width]);

  const isLoadingHeight = answer.uri !== uri || answer.width !== width;
  return { height: answer.height, error: answer.error, isLoadingHeight };
}
