/*
 * Uses one key for both calls, so a single `allow` undoes repeated `forbid` calls.
 */
import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

export const PreventScreenshotModule = {
  forbid: () => preventScreenCaptureAsync('app'),
  allow: () => allowScreenCaptureAsync('app'),
};
