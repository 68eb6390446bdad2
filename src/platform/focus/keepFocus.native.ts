/*
 * Leaves the focus to the phone, except that `focusText` hands its view to the screen reader.
 */
import type { HostInstance } from 'react-native';

import { screenReader } from '../screenReader/screenReader';

const nothing = () => {};

export const keepFocus = () => nothing;
export const focusNewScreen = nothing;
export const focusTop = nothing;
export const focusText = (view: HostInstance | null) => screenReader.focus(() => view, nothing);
export const isUsingKeyboard = () => false;
