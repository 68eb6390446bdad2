import { type RefObject, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

import { handleOutsideBlur } from '@/platform/picker/suggestions';

const noLayout: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

/** Measures a text input and shows its suggestions while it has the focus. */
export function useAutocomplete(input: RefObject<{ blur: () => void } | null>) {
  const measured = useRef(noLayout);
  const [autocompleteLayout, setLayout] = useState(noLayout);
  const [isAutocompleteVisible, setVisible] = useState(false);
  const hide = () => {
    setLayout(noLayout);
    setVisible(false);
  };
  return {
    autocompleteLayout,
    isAutocompleteVisible,
    /** For `onLayout` of the view around the text input. */
    setAutocompleteLayout({ nativeEvent }: Pick<LayoutChangeEvent, 'nativeEvent'>) {
      measured.current = nativeEvent.layout;
    },
    showAutocomplete() {
      setLayout(measured.current);
      setVisible(true);
    },
    /** Takes the blur event of the text input. */
    closeAutocomplete(event?: unknown) {
      if (event) handleOutsideBlur(event, hide);
      else hide();
    },
    onSelectOption() {
      input.current?.blur();
      hide();
    },
  };
}
