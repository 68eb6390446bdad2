/*
 * Runs a swipeable tutorial in a full-screen modal, with a title and a skip button over the
 * slides. The modal wrapper passes everything but visibility to `Tutorial`, which tracks the
 * current slide and whether its last text has been reached. A swipe goes through `changeSlide`,
 * which first moves the screen reader's focus and then updates the state. Text changes inside a
 * slide come back through callbacks and use the same `focus` helper. On the last slide the skip
 * button is relabelled as a close button, with the same handler.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type HostInstance, Platform, useWindowDimensions, View } from 'react-native';

import { setInitialFocusAccessibility } from '@/core/accessibility/setInitialFocusAccessibility';
import { getText } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVSwiper } from '../layout/ZOVSwiper';
import { ZOVImage, type ZOVImageProps } from '../media/ZOVImage';
import { ZOVText } from '../text/ZOVText';
import { tutorialLayout } from './tutorialLayout';
import { TutorialSlide } from './TutorialSlide';
import { ZOVModal } from './ZOVModal';

type Source = ZOVImageProps['source'];

export interface ZOVFeatureTutorialProps {
  isVisible: boolean;
  /** Background, and one picture per slide. */
  source: { readonly BG: Source; readonly SCREENS: readonly Source[] };
  /** Texts of each slide. */
  subtitle: readonly (readonly ReactNode[])[];
  /** Called by the button that skips the tutorial or, on the last slide, closes it. */
  toggleModalFunction: () => void;
  /**
   * Set on the view around the slides, not on the modal.
   */
  testID?: string | undefined;
}

/** Full-screen tutorial for a part of the app. */
export const ZOVFeatureTutorial = ({ isVisible, ...tutorial }: ZOVFeatureTutorialProps) => (
  <ZOVModal
    isVisible={isVisible}
    accessibilityLabel={getText('common:tutorial:title')}
    onRequestClose={tutorial.toggleModalFunction}
    style={styles.screen}
  >
    <Tutorial {...tutorial} />
  </ZOVModal>
);

function Tutorial({ source, subtitle, toggleModalFunction, testID }: Omit<ZOVFeatureTutorialProps, 'isVisible'>) {
  // Shared by title and skip button, which keeps them at the same height.
  const { headTop: top } = tutorialLayout(useWindowDimensions(), Platform.OS);
  const [current, setCurrent] = useState(0);
  const [isAtLastText, setIsAtLastText] = useState(false);
  const skip = useRef<HostInstance>(null);
  // Text views by slide and text index: "2 0" is the first text of the third slide. React calls
  // the ref callbacks with null on unmount, so an entry can be null.
  const views = useRef(new Map<string, HostInstance | null>());
  const last = source.SCREENS.length - 1;

  // Focus starts on the skip button. `void` makes the effect return undefined, since React would
  // take another return value for a cleanup function.
  useEffect(() => void setInitialFocusAccessibility(skip), []);

  /** Moves the screen reader's focus to the text, or to the button at the tutorial's start and end. */
  const focus = (slide: number, text: number, isAtEdge: boolean) =>
    void setInitialFocusAccessibility(isAtEdge ? skip : views.current.get(`${slide} ${text}`));

  const changeSlide = (slide: number) => {
    // A slide without an entry in `subtitle` counts as having one text, which gives index 0.
    const lastText = (subtitle[slide]?.length ?? 1) - 1;
    // Going back enters a slide at its end, going forward at its start. From slide 2 to slide 1
    // with three texts, the focus goes to text 2. `current` still holds the slide being left here.
    const text = slide < current ? lastText : 0;
    focus(slide, text, (slide === 0 && text === 0) || (slide === last && text === lastText));
    // The flag is shared between slides and handed to the current one, so a value left from the
    // previous slide would mark the new one as finished.
    setIsAtLastText(false);
    setCurrent(slide);
  };

  return (
    <>
      <ZOVImage source={source.BG} resizeMode="cover" style={styles.background} />
      <ZOVText
        bold
        center
        // The button beside it must fit on narrow phones.
        maxFontSizeMultiplier={maxFontScale.line}
        textKey="common:tutorial:title"
        style={[styles.title, { top }]}
      />
      <View testID={testID} style={styles.slides}>
        <ZOVSwiper
          isShowButtons={false}
          dotStyle={styles.dot}
          activeDotStyle={styles.activeDot}
          props={{ onIndexChanged: changeSlide }}
        >
          {source.SCREENS.map((picture, slide) => (
            <TutorialSlide
              // oxlint-disable-next-line react/no-array-index-key -- a slide is its place
              key={slide}
              picture={picture}
              texts={subtitle[slide] ?? []}
              isAtLastText={isAtLastText && slide === current}
              onReachEnd={setIsAtLastText}
              onTurn={(text) => focus(slide, text, text === 0)}
              textRef={(text) => (view) => void views.current.set(`${slide} ${text}`, view)}
            />
          ))}
        </ZOVSwiper>
      </View>
      <ZOVTouchable
        getRef={skip}
        onPress={toggleModalFunction}
        accessibilityLabel={current === last ? 'common:tutorial:close' : 'common:tutorial:skip'}
        style={[styles.skip, { top }]}
      >
        <ZOVText
          accessible={false}
          maxFontSizeMultiplier={maxFontScale.line}
          textKey={current === last ? 'common:tutorial:close' : 'common:tutorial:skip'}
          style={styles.skipText}
        />
      </ZOVTouchable>
    </>
  );
}

/**
 * The title spans the full width and comes before the slides in the tree, so it needs a `zIndex`
 * to stay above them. The skip button's is higher, so that the title can't cover it.
 */
const styles = createStyles({
  screen: { margin: 0, justifyContent: 'flex-start', backgroundColor: '$primaryAccent' },
  background: { position: 'absolute', width: '100%', height: '100%' },
  title: { position: 'absolute', right: 0, left: 0, zIndex: 2, fontSize: 18, color: '$tertiaryFontColor' },
  slides: { flex: 1 },
  dot: {
    marginHorizontal: 8,
    borderWidth: 1,
    borderColor: '$tertiaryFontColor',
    backgroundColor: 'transparent',
  },
  activeDot: { backgroundColor: '$tertiaryFontColor' },
  skip: { position: 'absolute', right: 20, zIndex: 3 },
  skipText: { fontSize: 15, color: '$tertiaryFontColor' },
});
