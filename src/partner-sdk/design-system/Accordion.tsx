/*
 * Draws a titled section that opens and closes when its header is pressed. It starts closed and
 * keeps that state to itself, so a parent can neither set it nor hear about changes.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { Icon, type IconSource } from './icons/Icon';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable } from './Touchable';

const { greys } = OrbyThemeDefault.colorsOrby;

export interface AccordionProps extends ViewProps {
  title?: string | undefined;
  /** Ignores presses; the section keeps its current state. */
  disabled?: boolean | undefined;
  /**
   * Drawn before the title; left out, the title moves to the start of the header.
   */
  iconName?: IconSource | undefined;
}

/** Collapsible section. */
export function Accordion({ title, disabled = false, iconName, children, style, ...others }: AccordionProps) {
  // The body is mounted only while this is true, so closing the section discards any state its
  // children hold.
  const [isOpen, setOpen] = useState(false);
  return (
    <View {...others} style={[styles.section, style]}>
      <Touchable disabled={disabled} aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.header}>
        {iconName && (
          <Icon source={iconName} size={19} color={disabled ? greys.grey4 : greys.grey8} style={styles.icon} />
        )}
        <Text type="h4" colorName={disabled ? 'grey4' : 'grey8'} style={styles.title}>
          {title}
        </Text>
        <Icon source={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color={disabled ? greys.grey4 : greys.grey5} />
      </Touchable>
      {isOpen && <View style={styles.body}>{children}</View>}
      <View style={styles.line} />
    </View>
  );
}

/**
 * The title takes the free width, which keeps the chevron at the far edge. The line has a left
 * margin only, so it starts level with the text and runs to the right edge.
 */
const styles = StyleSheet.create({
  section: { width: '100%', backgroundColor: greys.white },
  header: { width: '100%', flexDirection: 'row', alignItems: 'center', padding: ValuePx(16) },
  icon: { marginRight: ValuePx(8) },
  title: { flex: 1, marginRight: ValuePx(8) },
  body: { marginHorizontal: ValuePx(16), marginBottom: ValuePx(16) },
  line: { height: ValuePx(2), marginLeft: ValuePx(16), backgroundColor: greys.grey2 },
});
