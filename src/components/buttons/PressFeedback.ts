import { createContext } from 'react';

/** Opacity of pressed elements without an `activeOpacity` of their own. The app's root sets gentler values. */
export const PressFeedback = createContext({ button: 0.2, link: 0.2 });

export const gentleFeedback = { button: 0.8, link: 0.6 };
