// React Native Web ignores the system's text size. Builds with LARGE_TEXT replace its text components by those of this
// folder, which show all texts at 200 %.
import { createElement, forwardRef } from 'react';
import Dimensions from 'react-native-web/dist/exports/Dimensions';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';

const SCALE = 2;

const setScale = (window) => Object.assign(window, { fontScale: SCALE });
setScale(Dimensions.get('window'));
// Each change of the window's size resets the scale. This handler is the first, so the others get the right one.
Dimensions.addEventListener('change', ({ window }) => setScale(window));

function enlargeStyle({ style, allowFontScaling = true, maxFontSizeMultiplier }) {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const scale = allowFontScaling ? Math.min(SCALE, maxFontSizeMultiplier || SCALE) : 1;
  return { ...(fontSize && { fontSize: fontSize * scale }), ...(lineHeight && { lineHeight: lineHeight * scale }) };
}

export const enlarge = (Component) =>
  forwardRef((props, ref) => createElement(Component, { ...props, ref, style: [props.style, enlargeStyle(props)] }));
