import { useEffect, useEffectEvent, useState } from 'react';

import { useChange } from '@/components/hooks/useChange';
import type { FilterOption } from '@/core/models/FilterSection';

/** Filter option with the id of its group. */
export interface ListFilter extends FilterOption {
  readonly parentId?: string | null | undefined;
}

export interface ListChoice {
  /** URL of the list, if it differs from the one that the screen was opened with. */
  readonly link?: string | undefined;
  /** Selected subcategory, which has a URL of its own. */
  readonly subcategory?: ListFilter | undefined;
  /** Active filter; the back-end accepts one at a time. */
  readonly filter?: ListFilter | undefined;
  readonly sort?: string | undefined;
  /** Selected options, for analytics. */
  readonly ticked: readonly (ListFilter & { readonly name: string })[];
}

const nothing: ListChoice = { ticked: [] };

/**
 * Holds the subcategory, filter and sort order of a list. `onChange` is called once per press, even if several of them
 * change; `onLeave` is called on unmount after any change.
 */
export function useListChoice(onChange: (choice: ListChoice) => void, onLeave?: () => void) {
  const [choice, setChoice] = useState(nothing);
  useChange(choice, onChange);
  const leave = useEffectEvent(() => {
    if (choice !== nothing) onLeave?.();
  });
  useEffect(() => () => leave(), []);

  const change = (next: Partial<ListChoice>) => setChoice((now) => ({ ...now, ...next }));
  return {
    choice,
    openLink: (link: string) => change({ link, subcategory: undefined, filter: undefined }),
    /** `parentLink` is the URL without the subcategory that the list was opened with. */
    toggle(option: ListFilter, parentLink?: string) {
      const others = choice.ticked.filter(({ parentId }) => parentId !== option.parentId);
      const ticked = option.isSelected ? [...choice.ticked, { ...option, name: option.title }] : others;
      if (!option.uiLink) change({ filter: option.isSelected ? option : undefined, ticked });
      else if (option.isSelected) change({ subcategory: option, filter: undefined, ticked });
      else {
        const link = choice.subcategory ? choice.link : parentLink;
        change({ link, subcategory: undefined, filter: undefined, ticked });
      }
    },
    sortBy: (sort: string | undefined) => change({ sort }),
    clear: () => change({ subcategory: undefined, filter: undefined, sort: undefined, ticked: [] }),
  };
}
