/*
 * Shows either the favourite store, which fades in, or a close button with the search field,
 * depending on `isSearchActive` in the state. Closing is left to the parent's callback. When the
 * search appears, accessibility focus is sent to its close button after a short pause.
 */
import { useEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { setInitialFocusAccessibility } from '@/core/accessibility/setInitialFocusAccessibility';
import { useAppSelector } from '@/core/state';
import { Motion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

import { selectFidelityOffers } from '../selectors';
import { FavoriteStoreSectionConnected } from './FavoriteStoreSectionConnected';
import { SearchInputConnected } from './SearchInputConnected';

const FOCUS_PAUSE_MS = 50;

/** Replaces the title: the favourite store, or the search field. */
export function HeaderTitleConnected({ onCloseSearch }: { onCloseSearch: () => void }) {
  const isSearchActive = useAppSelector((state) => selectFidelityOffers(state).isSearchActive);
  return isSearchActive ? (
    <Search onClose={onCloseSearch} />
  ) : (
    <Motion play="fadeIn" durationMs={150} style={styles.store}>
      <FavoriteStoreSectionConnected showLeftIcon />
    </Motion>
  );
}

function Search({ onClose }: { onClose: () => void }) {
  const button = useRef<HostInstance>(null);
  // Runs once per opening, because Search is mounted anew each time the search becomes active. If
  // it closes within the 50 ms, the cleanup cancels the timer, so focus is not requested for a
  // button that is gone.
  useEffect(() => {
    const timer = setTimeout(() => void setInitialFocusAccessibility(button), FOCUS_PAUSE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.search}>
      <ZOVTouchable
        getRef={button}
        onPress={onClose}
        accessibilityLabel="fidelity:guided-purchase:accessibility:close-search"
        style={styles.close}
      >
        <ZOVIcon name="close" size={20} style={styles.icon} />
      </ZOVTouchable>
      <SearchInputConnected />
    </View>
  );
}

/**
 * The icon of 20 is centred in a touch area of 55, which leaves 17.5 on each side. The search row
 * therefore needs no left padding, unlike the store with its 16.
 */
const styles = createStyles({
  store: { flex: 1, height: '100%', paddingLeft: 16 },
  search: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  close: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$topBar.textColor' },
});
