import { View } from 'react-native';

import { screenEdges } from '@/platform/screen/screenEdges';

import { useStatusBar } from '../providers/StatusBarProvider';

/** Background of the phone's status bar. The entry renders one; full-screen modals need their own. */
export const Statusbar = () => <View style={{ height: screenEdges.top, backgroundColor: useStatusBar().color }} />;
