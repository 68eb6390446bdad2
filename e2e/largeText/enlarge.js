// React Native Web ignores the system's text size. Builds with LARGE_TEXT replace its text components by those of this
// folder, which show all texts at 200 %.
import { createElement, forwardRef } from 'react';
import Dimensions from 'react-native-web/dist/exports/Dimensions';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';

const SCALE = 2;

const { get, addEventListener, removeEventListener } = Dimensions;
const enlargeWindow = (window) => ({ ...window, fontScale: SCALE });
Dimensions.get = (dimension) => enlargeWindow(get(dimension));

// Without this, the text would count as small again once the window's size has changed.
const handlers = new Map();
Dimensions.addEventListener = (type, handle) => {
  const wrapped = ({ window, screen }) => handle({ window: enlargeWindow(window), screen });
  handlers.set(handle, wrapped);
  return addEventListener(type, wrapped);
};
Dimensions.removeEventListener = (type, handle) => {
  removeEventListener(type, handlers.get(handle) ?? handle);
  handlers.delete(handle);
};

function enlargeStyle({ style, allowFontScaling = true, maxFontSizeMultiplier }) {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const scale = allowFontScaling ? Math.min(SCALE, maxFontSizeMultiplier || SCALE) : 1;
  return { ...(fontSize && { fontSize: fontSize * scale }), ...(lineHeight && { lineHeight: lineHeight * scale }) };
}

export const enlarge = (Component) =>
  forwardRef((props, ref) => createElement(Component, { ...props, ref, style: [props.style, enlargeStyle(props)] }));
