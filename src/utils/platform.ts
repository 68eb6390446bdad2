import { Platform } from 'react-native';

export const IS_IOS = Platform.OS === 'ios';
export const IS_ANDROID = Platform.OS === 'android';

/** Every iOS that the app runs on knows the sign-in with Apple. */
export const isSignInWithAppleEnabled = IS_IOS;
