// React Native Web ignores the system's text size. Builds with LARGE_TEXT replace its `Text` by this one, which shows
// all texts at 200 %.
import { createElement, forwardRef } from 'react';
import Dimensions from 'react-native-web/dist/exports/Dimensions';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';
import Text from 'react-native-web/dist/exports/Text/index.js';

const SCALE = 2;

const { get } = Dimensions;
Dimensions.get = (dimension) => ({ ...get(dimension), fontScale: SCALE });

function enlarge({ style, allowFontScaling = true, maxFontSizeMultiplier }) {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const scale = allowFontScaling ? Math.min(SCALE, maxFontSizeMultiplier || SCALE) : 1;
  return { ...(fontSize && { fontSize: fontSize * scale }), ...(lineHeight && { lineHeight: lineHeight * scale }) };
}

export default forwardRef((props, ref) => createElement(Text, { ...props, ref, style: [props.style, enlarge(props)] }));
