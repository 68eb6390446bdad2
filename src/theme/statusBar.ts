import { Dimensions, Platform } from 'react-native';

import { statusBar } from '@/platform/statusBar/statusBar';

import { styleText } from './createStyles';

const windowHeight = Dimensions.get('window').height;

/**
 * Returns the height of an iPhone's status bar, which is taller with a notch. Elsewhere the system keeps the app clear
 * of it.
 */
export const statusBarHeight = (os: string, height: number) => (os !== 'ios' ? 0 : height >= 812 ? 44 : 20);
export const getStatusBarHeight = () => statusBarHeight(Platform.OS, windowHeight);

export const hideStatusBar = () => statusBar.setHidden(true);
export const showStatusBar = () => statusBar.setHidden(false);

/** Only affects Android; without a colour the bar gets that of an ordinary screen. */
export const setBackgroundColor = (color?: string) =>
  statusBar.setBackgroundColor(color || styleText('$secondaryBackgroundColor'));

const setter = (style: 'dark-content' | 'light-content', variable: string) => () => {
  statusBar.setStyle(style);
  setBackgroundColor(styleText(variable));
};
export const setDefaultStatusBarStyle = setter('dark-content', '$secondaryBackgroundColor');
export const setFidelityStatusBarStyle = setter('light-content', '$primaryAccent');
export const setStoreStatusBarStyle = setter('light-content', '$ecommercePrimaryColor');
export const setAdegaStatusBarStyle = setter('light-content', '$adegaPrimaryColor');
