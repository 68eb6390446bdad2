/*
 * Keeps the text of the search field in the store and turns typing into searches. Each change is
 * stored first; a text of at least SHORTEST_TEXT characters then waits for the debounce, while a
 * shorter one is dispatched at once. Results and the loading flag live in the same slice, so
 * nothing but the field is rendered here.
 */
import { useCallback, useEffect, useRef } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';

import { ZOVContainedInput } from '@/components/forms/ZOVContainedInput';
import { useDebounce } from '@/components/hooks/useDebounce';
import { setInitialFocusAccessibility } from '@/core/accessibility/setInitialFocusAccessibility';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { changeSearchTerm, clearSearchResults, searchPromotions, setIsSearchingPromotions } from '../actions';
import { SHORTEST_TEXT } from '../searchOffers';
import { selectFidelityOffers } from '../selectors';

const PAUSE_MS = 800;
const LONGEST_TEXT = 100;

/** Searches the store's offers when the customer stops typing. */
export function SearchInputConnected() {
  const dispatch = useAppDispatch();
  const text = useAppSelector((state) => selectFidelityOffers(state).searchText);
  const hasResults = useAppSelector((state) => selectFidelityOffers(state).searchedPromotions.length > 0);
  const isReadOut = useAppSelector(selectIsScreenReaderActive);
  const input = useRef<TextInputInstance>(null);
  // Typing and the submit key share this debounce. The callback depends on the stable dispatch
  // alone, so it keeps its identity across renders.
  const search = useDebounce(
    useCallback((wanted: string) => void dispatch(searchPromotions(wanted)), [dispatch]),
    PAUSE_MS,
  );
  // Drops a waiting search on unmount, so that no request starts for a field that has gone.
  useEffect(() => () => search.cancel(), [search]);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => void setInitialFocusAccessibility(input));
    return () => subscription.remove();
  }, []);

  const change = (typed: string) => {
    dispatch(changeSearchTerm(typed));
    if (typed.length >= SHORTEST_TEXT) {
      // Shows the loading state during the debounce time.
      if (!hasResults) dispatch(setIsSearchingPromotions(true));
      search(typed);
      return;
    }
    // Skips the debounce, so that no response to the longer text arrives in between.
    search.cancel();
    dispatch(searchPromotions(typed));
    // The text is still the one of the last render, before this change. Results are therefore
    // cleared once, when the length falls below the limit: with a limit of 3, going from "lei" to
    // "le" clears them, going on to "l" doesn't.
    if (text.length >= SHORTEST_TEXT) dispatch(clearSearchResults());
  };

  return (
    <ZOVContainedInput
      autoFocus
      inputRef={input}
      value={text}
      onChangeText={change}
      onSubmitEditing={({ nativeEvent }) => search(nativeEvent.text)}
      maxLength={LONGEST_TEXT}
      returnKeyType="search"
      enterKeyHint="search"
      role="searchbox"
      placeholder={isReadOut ? 'offer-search:placeholder' : 'search:inputsection:placeholder'}
      accessibilityLabel={getText('fidelity:guided-purchase:accessibility:search')}
      containerStyle={styles.field}
      inputStyle={styles.text}
    />
  );
}

const styles = createStyles({
  field: { minHeight: 40, height: 40, paddingHorizontal: 12 },
  text: { fontSize: 16 },
});
