/*
 * Fetches a regulation's HTML and lets a page tell loading, loaded and failed apart. The effect
 * runs `readRegulation` for the name, and again after `retry`, which clears the result and raises
 * `attempt`.
 */
import { useCallback, useEffect, useState } from 'react';

import { apiClient } from '../services/clients';
import { contentKeys } from '../utils/content';
import type { RegulationName } from './openRegulation';

interface RegulationResponse {
  readonly regions: readonly {
    readonly components: readonly { readonly configuration: { readonly webContent: string } }[];
  }[];
}

async function readRegulation(name: RegulationName): Promise<string | undefined> {
  try {
    // The key of a partner's regulation is the partner's name.
    const { data } = await apiClient.get<RegulationResponse>(`content/${contentKeys[name] ?? name}-regulamento`);
    // An empty list makes this access throw, and the `catch` turns that into undefined, like a
    // failed request.
    return data.regions[0]!.components[0]!.configuration.webContent;
  } catch {
    return undefined;
  }
}

/** Loads a regulation. Responses for a previous `name` are ignored. */
export function useRegulation(name: RegulationName) {
  // The wrapper separates "no answer yet" (undefined) from "answered without a text" (`{ html:
  // undefined }`), which sets `hasFailed`.
  const [loaded, setLoaded] = useState<{ readonly html: string | undefined }>();
  const [attempt, setAttempt] = useState(1);

  useEffect(() => {
    let isOpen = true;
    void readRegulation(name).then((html) => {
      if (isOpen) setLoaded({ html });
    });
    return () => {
      isOpen = false;
    };
  }, [name, attempt]);

  const retry = useCallback(() => {
    setLoaded(undefined);
    setAttempt((before) => before + 1);
  }, []);
  return { htmlData: loaded?.html, hasFailed: !!loaded && !loaded.html, retry };
}
