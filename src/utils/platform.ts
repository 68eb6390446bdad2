import { Platform } from 'react-native';

export const IS_IOS = Platform.OS === 'ios';
export const IS_ANDROID = Platform.OS === 'android';

/** Every iOS version that the app supports has the sign-in with Apple. */
export const isSignInWithAppleEnabled = IS_IOS;
