/*
 * Lays out instructions as a list, with a numbered disc on the left and the content on the right.
 * Strings lose their paragraph and line break tags and go to `Html`, which handles the remaining
 * markup; other nodes are rendered as they are. Numbers come from the position in `data`, so
 * reordering the entries renumbers them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';

import { Html } from './Html';
import { getFixedTextStyle } from './letters';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

export interface StepsTextProps extends Omit<ViewProps, 'children'> {
  /** HTML texts or elements. */
  data: readonly ReactNode[];
  /** Unused. */
  children?: unknown;
}

/** Removes paragraph and line break tags. */
export const replaceHtmlTag = (text: string) => text.replace(/<\/?p>|<br ?\/?>/gi, '');

/** Numbered instructions. */
export const StepsText = ({ data, children: _children, ...others }: StepsTextProps) => (
  <View role="list" {...others}>
    {data.map((entry, at) => (
      // oxlint-disable-next-line react/no-array-index-key -- a step is its place
      <View key={at} role="listitem" style={styles.step}>
        <View style={styles.numbers}>
          <View style={styles.disc}>
            <Text bold align="center" colorName="purpleDark" maxFontSizeMultiplier={maxFontScale.line}>
              {at + 1}
            </Text>
          </View>
          {at < data.length - 1 && <View style={styles.line} />}
        </View>
        <View style={styles.text}>
          {typeof entry === 'string' ? <Html html={replaceHtmlTag(entry)} style={styles.letters} /> : entry}
        </View>
      </View>
    ))}
  </View>
);

const { purpleLight } = OrbyThemeDefault.colorsOrby.brands;

/**
 * Both columns of a step stretch to the height of the taller one. The line can therefore grow
 * below its disc and reach down to the next step, however long the text is; the last step has
 * none. The text's bottom margin sets the distance between steps.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', marginRight: 8 },
  numbers: { alignItems: 'center', marginRight: 8 },
  disc: {
    width: 25,
    height: 25,
    justifyContent: 'center',
    marginVertical: 8,
    borderRadius: 20,
    backgroundColor: purpleLight,
  },
  line: { width: 2, minHeight: 16, flexGrow: 1, backgroundColor: purpleLight },
  text: { flex: 1, marginTop: 8, marginBottom: 16 },
  letters: getFixedTextStyle('body1'),
});
