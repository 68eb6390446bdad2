import { createContext } from 'react';

/**
 * False while another screen covers the navigation below, whose modals then disappear and whose back button belongs to
 * that screen.
 */
export const IsShownContext = createContext(true);
