/*
 * Reads the insets once, when the module loads; whatever the platform doesn't report counts as 0.
 */
import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const { top = 0, bottom = 0 } = initialWindowMetrics?.insets ?? {};

export const screenEdges = { top, bottom, statusBar: StatusBar.currentHeight ?? 0 };
