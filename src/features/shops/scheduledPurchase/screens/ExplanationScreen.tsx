/*
 * Introduces scheduled purchases with a picture, a column of illustrated steps and the frequent
 * questions, then leads on to naming a new one. The texts are keys from a fixed list, so the page
 * needs no state or request. The content scrolls, while the back button and the foot bar stay in
 * place: the button lies over the scroll view and the bar comes after it.
 */
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { images } from '#images';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { FootBar } from '@/components/layout/FootBar';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVImage } from '@/components/media/ZOVImage';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { goBack } from '@/core/navigation/navigate';
import { pushToName } from '@/core/navigation/scheduledPurchaseStack';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { FAQ } from '../components/FAQ';

/**
 * The order here is the order on the page. Titles double as React keys, so two steps must not
 * share one.
 */
const steps: readonly (readonly [icon: IconName, title: string, description: string])[] = [
  [
    'cart2',
    'scheduled-purchase:explanation-page:product-card-title',
    'scheduled-purchase:explanation-page:product-card-description',
  ],
  [
    'calendar',
    'scheduled-purchase:explanation-page:calendar-card-title',
    'scheduled-purchase:explanation-page:calendar-card-description',
  ],
  [
    'truck-fast',
    'scheduled-purchase:explanation-page:delivery-card-title',
    'scheduled-purchase:explanation-page:delivery-card-description',
  ],
  [
    'list',
    'scheduled-purchase:explanation-page:list-card-title',
    'scheduled-purchase:explanation-page:list-card-description',
  ],
];

/** On wider screens the picture would fill the window. */
const MAX_WIDTH = 480;
/**
 * Height divided by width. A window 360 wide gives a picture of 360 × 428.4; one 800 wide is held
 * at 480, which gives 480 × 571.2.
 */
const PICTURE_RATIO = 1.19;

/** Explains how a scheduled purchase works. */
function Explanation() {
  // With the top bar hidden nothing else keeps the back button clear of the status bar, so it is
  // placed 8 below the top inset.
  const { top } = useSafeAreaInsets();
  // The hook follows rotation and resizing, so the picture and the content get new sizes when the
  // window changes.
  const { width } = useWindowDimensions();
  const pictureWidth = Math.min(width, MAX_WIDTH);
  return (
    <View style={styles.page}>
      <ZOVScrollView>
        <ZOVImage
          source={images.HEADER_IMAGE}
          resizeMode="cover"
          style={[styles.picture, { width: pictureWidth, height: PICTURE_RATIO * pictureWidth }]}
        />
        <View style={[styles.content, { width: 0.9 * width }]}>
          <ZOVText
            v4
            bold
            center
            isPageTitle
            accessibilityRole="header"
            textKey="scheduled-purchase:explanation-page:title"
            style={styles.title}
          />
          {steps.map(([icon, title, description]) => (
            <View key={title} style={styles.step}>
              <View style={styles.iconBox}>
                <ZOVIcon name={icon} size={70} style={styles.icon} />
              </View>
              <ZOVText v4 bold center textKey={title} style={styles.stepTitle} />
              <ZOVText v4 center textKey={description} style={styles.text} />
            </View>
          ))}
          <FAQ />
        </View>
      </ZOVScrollView>
      <ZOVTouchable
        onPress={goBack}
        accessibilityLabel="accessibility:back-button"
        style={[styles.back, { top: top + 8 }]}
      >
        <ZOVIcon name="chevron-left" size={24} style={styles.backIcon} />
      </ZOVTouchable>
      <FootBar>
        <ZOVButton
          large
          text="scheduled-purchase:explanation-page:button"
          onPress={pushToName}
          containerStyle={styles.button}
        />
      </FootBar>
    </View>
  );
}

/**
 * The top bar is hidden to let the picture start at the upper edge, which is why the page draws
 * its own back button.
 */
export const ExplanationScreen = withBaseScreen(Explanation, {
  topBar: { visible: false },
  layout: { hasTabBar: false },
});

/**
 * The content takes 90% of the window up to a maximum of 568: 324 in a window 360 wide, but 568
 * rather than 720 in one 800 wide. The button in the foot bar has the same maximum, so both line
 * up on wide windows. The back button is placed absolutely and comes after the scroll view, so it
 * is drawn above the picture; its radius of 22 is half its size, which makes it a circle.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$secondaryBackgroundColor' },
  picture: { alignSelf: 'center' },
  content: { maxWidth: 568, alignSelf: 'center', paddingVertical: 24, gap: 24 },
  title: {
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: '$aluminumV2Colors',
    fontSize: 20,
    lineHeight: 28,
    color: '$graphiteV2Colors',
  },
  step: { alignItems: 'center' },
  iconBox: { height: 86, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$primaryColor' },
  stepTitle: { fontSize: 16, lineHeight: 24, color: '$primaryColor' },
  text: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  back: {
    position: 'absolute',
    left: 8,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$secondaryBackgroundColor',
    // Sets the button apart from the page that scrolls below it.
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
  backIcon: { color: '$primaryColorV2Colors' },
  button: { width: '100%', maxWidth: 568, alignSelf: 'center', margin: 0 },
});
