import { useEffect } from 'react';

import settings from '#settings';

import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';

/** Records the session if a recorder is passed, which only the standalone app does. */
export const [RNUxcamProvider, useRNUxcam] = createProvider(() => {
  const { RNUxcam } = useParams() as { RNUxcam?: SessionRecorder };
  useEffect(() => {
    RNUxcam?.optIntoSchematicRecordings();
    RNUxcam?.startWithKey(settings.UXCAM_KEY);
  }, [RNUxcam]);
  return { RNUxcam };
});

interface SessionRecorder {
  optIntoSchematicRecordings(): void;
  startWithKey(key: string): void;
}
