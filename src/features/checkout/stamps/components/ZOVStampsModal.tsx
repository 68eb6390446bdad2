/*
 * Draws one campaign as a modal: a colored top with the picture and two lines of text, and below
 * it a button for each option and two more lines. It keeps no state of its own. Visibility and
 * campaign come in as props, and a press only hands the option to the parent, which has to hide
 * the modal.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVText } from '@/components/text/ZOVText';
import type { Stamps, StampsOption } from '@/core/models/Stamps';
import { createStoreStyles } from '@/theme/storeColors';

interface Props {
  readonly isVisible?: boolean;
  readonly stamp: Stamps;
  readonly onOptionPress: (option: StampsOption) => void;
}

/** Offers a campaign. Only selecting an option closes it. */
export function ZOVStampsModal({ isVisible = false, stamp, onOptionPress }: Props) {
  const styles = useStyles();
  // The lines are used by position: 0 is the heading and also names the modal for screen readers,
  // 1 stands below it, 2 and 3 are the small print under the options. The saga splits them from
  // one text, so their order there decides where they appear.
  const { texts, imageMobile, campaignColor, options } = stamp;
  return (
    <ZOVModal isVisible={isVisible} accessibilityLabel={texts[0]}>
      <View style={styles.box}>
        <View style={[styles.top, { backgroundColor: campaignColor }]}>
          {!!imageMobile && <ZOVImage source={{ uri: imageMobile }} resizeMode="stretch" style={styles.picture} />}
          <ZOVText v4 semiBold center accessibilityRole="header" textKey={texts[0]} style={styles.first} />
          <ZOVText v4 semiBold center textKey={texts[1]} style={styles.second} />
          <View style={styles.edge}>
            <View style={styles.label}>
              <ZOVText v4 center numberOfLines={1} textKey="stamp:modal:drink:moderation" style={styles.labelText} />
            </View>
          </View>
        </View>
        <View style={styles.bottom}>
          <View style={styles.options}>
            {options.map((option) => (
              <ZOVTouchable
                key={option.value}
                onPress={() => onOptionPress(option)}
                accessibilityLabel={option.label}
                style={styles.option}
              >
                <ZOVText
                  v4
                  semiBold
                  center
                  adjustsFontSizeToFit
                  numberOfLines={1}
                  accessible={false}
                  textKey={option.label}
                  style={styles.optionText}
                />
              </ZOVTouchable>
            ))}
          </View>
          <ZOVText v4 center textKey={texts[2]} style={styles.third} />
          <ZOVText v4 bold center textKey={texts[3]} style={styles.fourth} />
        </View>
      </View>
    </ZOVModal>
  );
}

/**
 * Width of the label before its quarter turn, and so its height on the screen. The margin is (14 -
 * 96) / 2 = -41, which makes the box reach from -41 to 55 in the strip of 14; its center is then
 * at 7, that of the strip, and the turned label fills the strip exactly.
 */
const LABEL_LENGTH = 96;
/**
 * Also the width of the strip `edge`. The borders leave 14 - 2 = 12 for the text, whose line
 * height is 10.
 */
const LABEL_HEIGHT = 14;

/**
 * The options share one row equally: two of them get (276 - 2 * 16 - 8) / 2 = 118 each, less their
 * padding.
 */
const useStyles = createStoreStyles({
  box: { width: 276, alignSelf: 'center', overflow: 'hidden', borderRadius: '$defaultBorderRadiusV2Borders' },
  top: { alignItems: 'center', paddingVertical: 24, paddingHorizontal: 24 },
  picture: { width: 122, height: 115, marginBottom: 16 },
  first: { fontSize: 20, lineHeight: 26, color: '$tertiaryFontColor' },
  second: { marginTop: 4, fontSize: 17, lineHeight: 22, color: '$stampTextColor' },
  // Vertical label at the right edge: a rotated box keeps its unrotated width, which the negative margin removes.
  edge: { position: 'absolute', top: 0, right: 4, bottom: 0, width: LABEL_HEIGHT, justifyContent: 'center' },
  label: {
    width: LABEL_LENGTH,
    height: LABEL_HEIGHT,
    marginLeft: (LABEL_HEIGHT - LABEL_LENGTH) / 2,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$graphiteV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
    transform: [{ rotate: '-90deg' }],
  },
  labelText: { fontSize: 7, lineHeight: 10, color: '$graphiteV2Colors' },
  bottom: { padding: 16, backgroundColor: '$secondaryBackgroundColor' },
  options: { flexDirection: 'row', gap: 8, marginBottom: 12 },
  option: {
    flex: 1,
    height: 48,
    maxHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: '$defaultBorderRadius',
    backgroundColor: '$ecommercePrimaryColor',
  },
  optionText: { fontSize: 18, lineHeight: 24, color: '$tertiaryFontColor' },
  third: { fontSize: 10, lineHeight: 14, color: '$leadV2Colors' },
  fourth: { marginTop: 4, fontSize: 8, lineHeight: 12, color: '$leadV2Colors' },
});
