import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { useParams } from '../providers/ParamsProvider';
import { apiClient } from '../services/clients';
import { contentKeys } from '../utils/content';
import type { ContentBlock } from './ContentBlock';

export interface Content {
  readonly displayName: string;
  readonly productOptions: readonly ContentBlock[];
  /** Its first part, and its second. */
  readonly productOptionsHeader: readonly ContentBlock[];
  readonly productOptionsFooter: readonly ContentBlock[];
  readonly loading: boolean;
  readonly hasFailed: boolean;
}

interface Answer {
  readonly displayName?: string;
  readonly regions?: readonly {
    readonly components?: readonly (ContentBlock | { readonly name: '_OrbySeparator' })[];
  }[];
}

const nothing: Content = {
  displayName: '',
  productOptions: [],
  productOptionsHeader: [],
  productOptionsFooter: [],
  loading: false,
  hasFailed: false,
};

function readContent({ displayName = '', regions = [] }: Answer): Content {
  const parts = regions
    .map(({ components = [] }) => components)
    .filter(([first]) => first?.name !== '_OrbySeparator') as (readonly ContentBlock[])[];
  return {
    ...nothing,
    displayName,
    productOptions: parts.flat(),
    productOptionsHeader: parts[0] ?? [],
    productOptionsFooter: parts[1] ?? [],
  };
}

/** The pages of content that were asked for, by their ids: going back finds each as it was. */
export const [ProductOptionsProvider, useProductOptions] = createProvider(() => {
  const [contents, setContents] = useState<Readonly<Partial<Record<string, Content>>>>({});
  const [brandOptions, setBrandOptions] = useState<Readonly<Record<string, any>>>();
  const [loadingBrand, setLoadingBrand] = useState(false);

  const getProductOptions = useCallback(async (contentId: string) => {
    const keep = (change: (before: Content) => Partial<Content>) =>
      setContents((all) => {
        const before = all[contentId] ?? nothing;
        return { ...all, [contentId]: { ...before, ...change(before) } };
      });
    // What is known stays on the page while it is asked for anew.
    keep(({ productOptions }) => ({ loading: productOptions.length === 0 }));
    try {
      const { data } = await apiClient.get<Answer | undefined>(`content/${contentId}`);
      if (!data) throw new Error('no content');
      const content = readContent(data);
      keep(() => content);
    } catch {
      keep(() => ({ loading: false, hasFailed: true }));
    }
  }, []);

  const getBrandOptions = useCallback(async () => {
    setLoadingBrand(true);
    try {
      const { data } = await apiClient.get<Readonly<Record<string, any>>>('content/cat_parceiros');
      setBrandOptions(data);
    } catch {
      // What was known stays.
    }
    setLoadingBrand(false);
  }, []);

  return { contents, getProductOptions, brandOptions, loadingBrand, getBrandOptions };
});

/** A page of the host's own, such as "home", loaded when a screen asks for it. */
export function useContentPage(page: string, isAskedAnew = false): Content & { readonly reload: () => void } {
  const { partner } = useParams();
  const key = contentKeys[partner];
  return useContent(key && `${key}-${page}`, isAskedAnew);
}

/** A page by its id. `isAskedAnew` loads it each time that the screen comes into sight. */
export function useContent(
  contentId: string | undefined,
  isAskedAnew = false,
): Content & { readonly reload: () => void } {
  const { contents, getProductOptions } = useProductOptions();
  const reload = useCallback(() => {
    if (contentId) void getProductOptions(contentId);
  }, [contentId, getProductOptions]);
  const content = contents[contentId ?? ''] ?? nothing;

  // Asked for once; whoever comes back to a page that lacks it gets another try.
  const asked = useRef<string>(undefined);
  const load = useEffectEvent(() => {
    if (asked.current === contentId && !content.hasFailed && !isAskedAnew) return;
    asked.current = contentId;
    reload();
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, contentId]);
  return { ...content, reload };
}
