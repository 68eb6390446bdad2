/*
 * Lays out a benefit as an icon beside its words and supplies the text runs for them. The helpers
 * `plain` and `highlighted` return props, not elements, and Paragraph hands a list of them to one
 * text block, so that differently styled runs read as one paragraph.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import type { ZOVTextProps } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { HIGHLIGHT, texts } from '../textStyles';

interface Props {
  readonly icon: IconName;
  readonly iconSize?: number;
  readonly children: ReactNode;
}

/** Benefit with an icon. */
export const Fact = ({ icon, iconSize = 24, children }: Props) => (
  <View style={styles.fact}>
    <ZOVIcon name={icon} size={iconSize} style={styles.icon} />
    <View style={styles.words}>{children}</View>
  </View>
);

/**
 * In both helpers `others` is spread last, so a caller's `style` replaces the highlight style and
 * isn't merged with it.
 */
export const plain = (textKey: string, others?: Partial<ZOVTextProps>): ZOVTextProps => ({ textKey, ...others });
export const highlighted = (textKey: string, others?: Partial<ZOVTextProps>): ZOVTextProps => ({
  textKey,
  semiBold: true,
  style: texts.highlight,
  ...others,
});

export const Paragraph = ({ runs }: { readonly runs: readonly ZOVTextProps[] }) => (
  <ZOVTextBlock v4 commonTextStyle={texts.text} texts={runs} />
);

/**
 * The icon's width stays 24 for any iconSize, so words beside the car at 30 still line up with the
 * other rows.
 */
const styles = createStyles({
  fact: { flexDirection: 'row', gap: 12 },
  icon: { width: 24, alignItems: 'center', color: HIGHLIGHT },
  words: { flex: 1 },
});
