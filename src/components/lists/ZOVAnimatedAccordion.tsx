/*
 * Combines a pressable header, a turning chevron and an animated body into a section that holds
 * its own open state. A press flips `isOpen`, from which the header's expanded state, the chevron
 * and the body all follow. No accordion item is created here, so the header sets `aria-expanded`
 * itself instead of reading it from a context.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { createStyles, styleText } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { TurningChevron } from './TurningChevron';
import { ZOVAccordionItemBody } from './ZOVAccordionItemBody';

export interface ZOVAnimatedAccordionProps {
  header: ReactNode;
  children: ReactNode;
  /**
   * Without the icon, the header still opens and closes the section.
   */
  showAnimatedIcon?: boolean;
  testID?: string;
}

/** Section that is open at first. Uncontrolled. */
export function ZOVAnimatedAccordion({ header, children, showAnimatedIcon = true, testID }: ZOVAnimatedAccordionProps) {
  // The chevron is turned while the section is closed: it points down when open and, rotated by
  // -90 degrees, to the right when closed.
  const [isOpen, setOpen] = useState(true);

  return (
    <View style={styles.section}>
      <ZOVTouchable
        onPress={() => setOpen(!isOpen)}
        // The texts of the header name the button.
        role="button"
        aria-expanded={isOpen}
        testID={testID}
        style={styles.header}
      >
        <View style={styles.title}>{header}</View>
        {showAnimatedIcon && (
          <View style={styles.iconBox}>
            <TurningChevron
              name="chevron-down"
              size={30}
              color={styleText('$primaryFontColor')}
              degrees={-90}
              isTurned={!isOpen}
            />
          </View>
        )}
      </ZOVTouchable>
      <ZOVAccordionItemBody collapsed={!isOpen}>{children}</ZOVAccordionItemBody>
    </View>
  );
}

const styles = createStyles({
  section: { borderBottomWidth: 1, borderColor: '$backgroundColor' },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: { flex: 1 },
  iconBox: { width: 24, alignItems: 'flex-end' },
});
