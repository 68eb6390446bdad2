import { View } from 'react-native';

import { screenEdges } from '@/platform/screen/screenEdges';

import { useStatusBar } from '../providers/StatusBarProvider';

/** Fills the room behind the phone's status bar. The entry has one; a modal over the whole screen needs its own. */
export const Statusbar = () => <View style={{ height: screenEdges.top, backgroundColor: useStatusBar().color }} />;
