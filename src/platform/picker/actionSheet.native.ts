/*
 * Opens the system sheet on iOS and leaves `show` undefined elsewhere, so callers must check for
 * it first.
 */
import { ActionSheetIOS, Platform } from 'react-native';

export const actionSheet = {
  show:
    Platform.OS === 'ios'
      ? (options: string[], cancelButtonIndex: number, onChoose: (index: number) => void) =>
          ActionSheetIOS.showActionSheetWithOptions({ options, cancelButtonIndex }, onChoose)
      : undefined,
};
