import { createContext } from 'react';

/** How much of a pressed thing stays visible, where its file doesn't say. The app's root makes it less than a flash. */
export const PressFeedback = createContext({ button: 0.2, link: 0.2 });

export const gentleFeedback = { button: 0.8, link: 0.6 };
