/*
 * Checks the location permission on mounting and at each change of the app's state, and shows a
 * stripe when it is refused. Closing the stripe only hides it for now: the next check shows it
 * again if the permission is still refused.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { goToSettings } from '@/core/device/permissions';
import { getCurrentLocation } from '@/core/location/actions';
import { useAppDispatch } from '@/core/state';

import { checkLocation } from './checkLocation';
import { ZOVErrorStripe } from './ZOVErrorStripe';

export interface ZOVNoLocationStripeProps {
  absoluteOnTop?: boolean | undefined;
  onChangeVisibility?: ((isVisible: boolean) => void) | undefined;
}

/** Shown while the location permission is refused and can't be requested again. A press opens the settings. */
export function ZOVNoLocationStripe({ absoluteOnTop = false, onChangeVisibility }: ZOVNoLocationStripeProps) {
  const dispatch = useAppDispatch();
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    // Keeps a check that ends after unmounting from setting state.
    let isShown = true;
    const update = async () => {
      const access = await checkLocation(() => dispatch(getCurrentLocation()));
      // While undecided, the stripe stays as it is.
      if (isShown && access !== 'undecided') setIsVisible(access === 'refused');
    };
    void update();
    // The customer may return from the settings.
    const subscription = AppState.addEventListener('change', () => void update());
    return () => {
      isShown = false;
      subscription.remove();
    };
  }, [dispatch]);

  // Calls the latest callback without making it a dependency, so a new function from the parent
  // causes no extra call. The first call, after mounting, reports `false`.
  const notify = useEffectEvent((value: boolean) => onChangeVisibility?.(value));
  useEffect(() => notify(isVisible), [isVisible]);

  return (
    <ZOVErrorStripe
      isVisible={isVisible}
      hideStripe={() => setIsVisible(false)}
      icon="no-location"
      texts={texts}
      onAction={openSettings}
      absoluteOnTop={absoluteOnTop}
    />
  );
}

const texts = [{ textKey: 'no-location-stripe:click-here', underline: true }, { textKey: 'no-location-stripe:text' }];
const openSettings = () => void goToSettings();
