/*
 * Shows a dialog with two explained topics, whose texts come from the state as HTML while their
 * headings are fixed text keys. The dialog keeps no state of its own: the backdrop, the back
 * button and the cross all call onClose, and it stays open until the caller changes isVisible.
 */
import { ScrollView, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { HtmlText } from '@/components/media/HtmlText';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { selectHowItWorks } from '../selectors';

interface TopicProps {
  readonly icon: IconName;
  readonly title: TextKey;
  /** HTML. */
  readonly text: string | undefined;
}

/**
 * An undefined or empty text leaves just the icon and the heading, so the dialog can open before
 * its texts are there.
 */
const Topic = ({ icon, title, text }: TopicProps) => (
  <View style={styles.topic}>
    <View style={styles.title}>
      <ZOVIcon name={icon} size={24} style={styles.icon} />
      <ZOVText v4 bold accessibilityRole="header" textKey={title} style={styles.heading} />
    </View>
    {!!text && <HtmlText v4 html={text} style={styles.text} />}
  </View>
);

interface Props {
  /**
   * Controlled by the caller, which must set it to false in response to onClose.
   */
  readonly isVisible: boolean;
  readonly onClose: () => void;
}

/** Explains the preparation time, and how customers receive their dishes. */
export function HowItWorksModal({ isVisible, onClose }: Props) {
  // Either text may be undefined, and Topic deals with that for each one separately.
  const { preparation_time, drivethru } = useAppSelector(selectHowItWorks);
  return (
    <ZOVModal
      isVisible={isVisible}
      animationIn="fadeIn"
      backOpacity={0.7}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      accessibilityLabel={getText('common:how-it-works')}
    >
      <View style={styles.box}>
        <ScrollView contentContainerStyle={styles.content}>
          <Topic icon="clock2" title="home:preparation-time" text={preparation_time} />
          <Topic icon="calendar2" title="home:how-to-withdraw" text={drivethru} />
        </ScrollView>
        <ZOVTouchable accessibilityLabel="accessibility:close-button" onPress={onClose} style={styles.close}>
          <ZOVIcon name="close" size={18} style={styles.cross} />
        </ZOVTouchable>
      </View>
    </ZOVModal>
  );
}

/**
 * The box takes 90% of the width up to 420: 360 in a window 400 wide, and the full 420 from about
 * 467. Longer texts scroll inside the maximum height of 270, while the cross stays put because it
 * lies outside the scroll view. The content's padding of 24 and the title's right padding of 24
 * together keep headings clear of the 48 wide close button. That button is much larger than its
 * icon of 18, which makes it easier to hit.
 */
const styles = createStyles({
  box: {
    width: '90%',
    maxWidth: 420,
    maxHeight: 270,
    alignSelf: 'center',
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
  },
  content: { gap: 24, padding: 24 },
  topic: { gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 24 },
  icon: { color: '$cozivoPrimaryColor' },
  heading: { flexShrink: 1, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 21, color: '$cozivoTroutColor', fontFamily: '$primaryFontMediumV2Fonts' },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { color: '$leadV2Colors' },
});
