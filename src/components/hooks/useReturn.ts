import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Calls back each time the customer returns to the screen. With `useIsFocused` the screen would render on leaving. */
export function useReturn(onReturn: () => void) {
  const navigation = useNavigation();
  const report = useEffectEvent(onReturn);
  useEffect(() => {
    let isAway = !navigation.isFocused();
    const unsubscribe = [
      navigation.addListener('blur', () => void (isAway = true)),
      navigation.addListener('focus', () => {
        if (isAway) report();
        isAway = false;
      }),
    ];
    return () => unsubscribe.forEach((end) => end());
  }, [navigation]);
}
