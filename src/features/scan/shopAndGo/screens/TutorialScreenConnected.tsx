/*
 * Introduces shop and go as a pager with one scrollable page per entry of the steps list. The
 * pager reports its index to the component's state, and on the last page a round button appears
 * that leads to the address selection. Adding an entry to the list is enough to add a page, since
 * both the pages and the last index are derived from it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { images } from '#images';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVImage } from '@/components/media/ZOVImage';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToAddressSelection } from '@/core/navigation/scanAndGoStack';
import { Pager } from '@/platform/pager/Pager';
import { createStyles } from '@/theme/createStyles';

/**
 * Titles also serve as React keys of the pages, so each entry needs a different one.
 */
const steps = [
  {
    title: 'shop-and-go:tutorial:step1:title',
    subtitle: 'shop-and-go:tutorial:step1:subtitle',
    image: images.SHOP,
    bottomText: 'shop-and-go:tutorial:step1:bottom-text',
  },
] as const;

/**
 * The active style comes second and overrides the width, which stretches the 8 by 8 dot to a bar
 * of 24 by 8. Styles are declared further down, which works because they are read when a dot is
 * drawn, after the module has loaded.
 */
const dot = (isActive: boolean) => <View style={[styles.dot, isActive && styles.activeDot]} />;

function Tutorial() {
  // With the single step above, the last index is 1 - 1 = 0, so the button is there from the
  // start. With three steps it would wait for index 2.
  const [currentStep, setCurrentStep] = useState(0);
  return (
    <View style={styles.screen}>
      <Pager onIndexChanged={setCurrentStep} renderDot={dot} dotsStyle={styles.dots} style={styles.pager}>
        {steps.map(({ title, subtitle, image, bottomText }) => (
          <ZOVScrollView key={title} contentContainerStyle={styles.page}>
            <ZOVText v4 bold center isPageTitle accessibilityRole="header" textKey={title} style={styles.title} />
            <ZOVText v4 bold center textKey={subtitle} style={styles.subtitle} />
            <ZOVImage source={image} resizeMode="contain" style={styles.picture} />
            <ZOVText v4 center textKey={bottomText} style={styles.text} />
          </ZOVScrollView>
        ))}
      </Pager>
      {currentStep === steps.length - 1 && (
        // Despite its icon the button doesn't close the tutorial, but continues.
        <ZOVTouchable accessibilityLabel="common:continue" onPress={pushToAddressSelection} style={styles.button}>
          <ZOVIcon name="close" size={24} style={styles.icon} />
        </ZOVTouchable>
      )}
    </View>
  );
}

export const TutorialScreenConnected = withBaseScreen(Tutorial, {
  topBar: { visible: false },
  layout: { hasTabBar: true, backgroundColor: 'white' },
});

/**
 * The button floats above the page: it ends 16 + 64 = 80 from the bottom, less than the height of
 * 96 reserved for the dots. Its radius is half its size, which makes it a circle.
 */
const styles = createStyles({
  screen: { flex: 1 },
  pager: { flex: 1 },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 16,
    paddingHorizontal: 24,
  },
  title: { fontSize: 24, lineHeight: 32, color: '$graphiteV2Colors' },
  subtitle: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  picture: { width: '100%', maxWidth: 326, aspectRatio: 21 / 16 },
  text: { maxWidth: 300, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  dots: { position: 'relative', bottom: 0, height: 96, alignItems: 'flex-start', paddingTop: 20, gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '$lightGrayV2Colors' },
  activeDot: { width: 24, backgroundColor: '$leadV2Colors' },
  button: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primaryColorV2Colors',
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)',
  },
  icon: { color: '$tertiaryFontColor' },
});
