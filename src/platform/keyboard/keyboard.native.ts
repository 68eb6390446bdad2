import { Keyboard, Platform } from 'react-native';

// iOS has events before the keyboard moves, so that views can move with it; Android only has those afterwards.
const moment = Platform.OS === 'ios' ? 'Will' : 'Did';

export const keyboard = {
  listen(listener: (isOpen: boolean) => void) {
    const subscriptions = [
      Keyboard.addListener(`keyboard${moment}Show`, () => listener(true)),
      Keyboard.addListener(`keyboard${moment}Hide`, () => listener(false)),
    ];
    if (Keyboard.isVisible()) listener(true);
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
};
