/*
 * Shows how to identify at a till: a heading, a picture and a text that scroll together, with a
 * round button floating over them. mobilePaymentSaga opens this screen and notes in device storage
 * that it was shown, so nothing has to be recorded here. The button closes the tutorial and leads
 * on to the QR-code reader rather than just back.
 */
import { View } from 'react-native';

import { images } from '#images';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVImage } from '@/components/media/ZOVImage';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { goBack } from '@/core/navigation/navigate';
import { jumpToQrCodeReader } from '@/core/navigation/rootNavigation';
import { createStyles } from '@/theme/createStyles';

/** Closes the tutorial first, so that the way back from the reader doesn't open it again. */
function replaceQrCodeReader() {
  goBack();
  jumpToQrCodeReader();
}

/** Shown before the first identification at a till. */
function TutorialIdentification() {
  // The button is a sibling of the scroll view and not its child, so it keeps its place in the
  // corner while the page scrolls.
  return (
    <View style={styles.screen}>
      <ZOVScrollView contentContainerStyle={styles.page}>
        <ZOVText
          v4
          bold
          center
          isPageTitle
          accessibilityRole="header"
          textKey="tutorial-identification:top-text"
          style={styles.title}
        />
        <ZOVImage source={images.TUTORIAL.IDENTIFICATION_PATTERN} resizeMode="cover" style={styles.picture} />
        <ZOVText v4 center textKey="tutorial-identification:bottom-text" style={styles.text} />
      </ZOVScrollView>
      <ZOVTouchable onPress={replaceQrCodeReader} accessibilityLabel="accessibility:close-button" style={styles.button}>
        <ZOVIcon name="close" size={20} style={styles.icon} />
      </ZOVTouchable>
    </View>
  );
}

/**
 * With the top bar and the tab bar hidden, the round button is the one control this component
 * offers for moving on.
 */
export const TutorialIdentificationScreen = withBaseScreen(TutorialIdentification, {
  reportsOpening: true,
  topBar: { visible: false },
  layout: { hasTabBar: false },
});

/**
 * The page's bottom padding of 96 makes room for the button. Its height of 56 and its offset of 24
 * take up 80, so the text can be scrolled to 16 above it. The radius of 28 is half the button's
 * size, which makes it a circle.
 */
const styles = createStyles({
  screen: { flex: 1 },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24, paddingBottom: 96 },
  title: { maxWidth: 340, fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  picture: { width: '100%', maxWidth: 340, aspectRatio: 480 / 340 },
  text: { maxWidth: 340, lineHeight: 24, color: '$leadV2Colors' },
  button: {
    position: 'absolute',
    right: 24,
    bottom: 24,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primaryColorV2Colors',
  },
  icon: { color: '$tertiaryFontColor' },
});
