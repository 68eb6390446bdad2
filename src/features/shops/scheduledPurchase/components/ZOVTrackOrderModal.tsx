/*
 * Shows a dark full-screen notice with a greeting, an explanation, a button for purchases and a
 * checkbox. The outer component keeps visible for the modal and hands the other props to Notice,
 * which draws the page. No state is held here: closing, ticking and pressing the purchases button
 * are reported through callbacks, and the parent answers with new values for visible and checked.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { images } from '#images';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCheckBox } from '@/components/forms/ZOVCheckBox';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

interface Props {
  readonly userName: string;
  /**
   * Pressing a button doesn't hide the notice by itself; it goes away when the parent sets this to
   * false.
   */
  readonly visible: boolean;
  /**
   * Runs for the close button and also for the back button, which the modal reports separately.
   */
  readonly onClosePress: () => void;
  /** Controlled by the parent. */
  readonly checked: boolean;
  /**
   * The parent must flip checked here, otherwise the box keeps its old look after the press.
   */
  readonly onCheckPress: () => void;
  readonly onBoughtPress: () => void;
}

function Notice({ userName, onClosePress, checked, onCheckPress, onBoughtPress }: Omit<Props, 'visible'>) {
  // The page reaches under the status bar and the home indicator, so it adds the insets itself.
  // With insets of 47 and 34 the padding becomes 55 at the top and 50 at the bottom; without
  // insets 8 and 16 remain.
  const { top, bottom } = useSafeAreaInsets();
  // The texts inside the purchases button and the checkbox are not accessible on their own,
  // because the control around them already carries the same key as its label. Otherwise a screen
  // reader could stop at the same words twice.
  return (
    <View style={[styles.page, { paddingTop: top + 8, paddingBottom: bottom + 16 }]}>
      <ZOVTouchable
        onPress={onClosePress}
        accessibilityLabel="event:modal:close:button:accessibility"
        style={styles.close}
      >
        <ZOVIcon name="close" size={20} style={styles.light} />
      </ZOVTouchable>
      <View style={styles.upper}>
        <ZOVImage source={images.TRUCK} resizeMode="contain" style={styles.truck} />
        <ZOVText
          v4
          semiBold
          center
          accessibilityRole="header"
          textKey="trackordermodal:orderstatus"
          style={[styles.title, styles.light]}
        />
      </View>
      <View style={styles.line} />
      <View style={styles.lower}>
        <ZOVText v4 center textKey="trackordermodal:title" textParams={{ name: userName }} style={styles.text} />
        <ZOVText v4 center textKey="trackordermodal:explanation" style={[styles.text, styles.explanation]} />
        <ZOVTouchable onPress={onBoughtPress} accessibilityLabel="trackordermodal:bought" style={styles.bought}>
          <View style={styles.square}>
            <ZOVIcon name="paper2" size={32} style={styles.light} />
          </View>
          <ZOVText v4 center accessible={false} textKey="trackordermodal:bought" style={styles.text} />
        </ZOVTouchable>
      </View>
      <ZOVCheckBox
        checked={checked}
        onPress={onCheckPress}
        iconName="checked2"
        accessibilityLabel="trackordermodal:checkboxtext"
        checkboxStyle={styles.box}
        containerCheckedStyle={styles.ticked}
        iconStyle={styles.light}
        style={styles.check}
      >
        <ZOVText v4 accessible={false} textKey="trackordermodal:checkboxtext" style={[styles.text, styles.choice]} />
      </ZOVCheckBox>
    </View>
  );
}

/** Full-screen notice that explains where to find an order on its way. */
export const ZOVTrackOrderModal = ({ visible, ...notice }: Props) => (
  <ZOVModal
    isVisible={visible}
    backOpacity={1}
    backColor={styleText('$opacityBlackColor')}
    onBackButtonPress={notice.onClosePress}
    accessibilityLabel={getText('trackordermodal:orderstatus')}
    style={styles.layer}
  >
    <Notice {...notice} />
  </ZOVModal>
);

/**
 * The flex values of upper and lower split the height that the fixed parts leave at roughly 3 to
 * 7, which puts the line at about a third of the page. The close icon is 20 wide in a box of 44,
 * so it has 12 of space on each side; the margin of -8 brings it to 4 from the page margin while
 * the touch area keeps its size.
 */
const styles = createStyles({
  layer: { margin: 0 },
  page: { flex: 1, paddingHorizontal: PAGE_MARGIN },
  close: { width: 44, height: 44, marginLeft: -8, alignItems: 'center', justifyContent: 'center' },
  light: { color: '$tertiaryFontColor' },
  upper: { flex: 3, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 16, gap: 8 },
  truck: { width: 91, height: 91 },
  title: { fontSize: 20, lineHeight: 28 },
  line: { height: 1, backgroundColor: '$whiteLineSeparator' },
  lower: { flex: 7, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16, lineHeight: 24, color: '$tertiaryFontColor' },
  explanation: { maxWidth: 250 },
  bought: { marginTop: 24, alignItems: 'center', gap: 8 },
  square: {
    width: 64,
    height: 64,
    borderRadius: '$defaultBorderRadiusV2Borders',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$ecommercePrimaryColor',
  },
  check: { alignSelf: 'center', gap: 12 },
  box: { width: 22, height: 22, borderColor: '$tertiaryFontColor' },
  ticked: { borderColor: '$ecommercePrimaryColor', backgroundColor: '$ecommercePrimaryColor' },
  choice: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
});
