import { useEffect, useEffectEvent, useState } from 'react';

import { useChange } from '@/components/hooks/useChange';
import type { FilterOption } from '@/models/FilterSection';

/** An option with the group that it belongs to. */
export interface ListFilter extends FilterOption {
  readonly parentId?: string | null | undefined;
}

export interface ListChoice {
  /** The address of the list, once it isn't the one that the screen was opened with. */
  readonly link?: string | undefined;
  /** The part of the list that has an address of its own. */
  readonly subcategory?: ListFilter | undefined;
  /** What the list is narrowed by: the back-end takes one filter at a time. */
  readonly filter?: ListFilter | undefined;
  readonly sort?: string | undefined;
  /** What was ticked, for analytics. */
  readonly ticked: readonly (ListFilter & { readonly name: string })[];
}

const nothing: ListChoice = { ticked: [] };

/**
 * What the customer chose to see of a list. `onChange` is called once for all that one press changes. `onLeave` is called
 * where a choice was made and the screen goes.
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
    /** `parentLink` is where the list goes on without the subcategory that it was opened with. */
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
