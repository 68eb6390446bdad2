import { createContext } from 'react';

/** False while another screen covers the navigation below: the back button then belongs to that screen. */
export const BackButtonContext = createContext(true);
