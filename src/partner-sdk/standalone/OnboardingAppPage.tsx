/*
 * Shows the introduction as a pager with one button, which turns to the next slide and on the last
 * one opens the welcome page. A press only asks the pager to turn; the pager then passes the new
 * index to `show`, which updates the state and, during the first access, reports the move. Swipes
 * arrive at `show` in the same way, without passing through `proceed`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { PagerHandle } from '@/platform/pager/Pager';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Illustrations } from '../design-system/images/Illustrations';
import { Swiper } from '../design-system/Swiper';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { navigate } from '../services/navigation';
import { useWelcome } from './WelcomeProvider';

/**
 * The texts also serve as React keys, so they must differ. The length of the list decides when the
 * button leaves for the welcome page.
 */
const slides = [
  {
    Drawing: Illustrations.onboardingOne,
    text: 'A Orby é uma plataforma para você ganhar pontos e depois trocar por prêmios.',
  },
  {
    Drawing: Illustrations.onboardingTwo,
    text: 'Você junta pontos nas suas compras do dia a dia, nas marcas que você já conhece...',
  },
  { Drawing: Illustrations.onboardingThree, text: '... Também pode transferir os pontos do Vezi para a Orby.' },
  {
    Drawing: Illustrations.onboardingFour,
    text: 'Depois é só trocar pontos orby por descontos e produtos que você realmente usa.',
  },
];

/** Introduces the programme at the first start of the standalone app. */
export function OnboardingAppPage() {
  const { width } = useWindowDimensions();
  const { trackLogEvent, trackScreenView } = useAnalytics();
  const { firstAccess } = useWelcome();
  const [currentSlide, setCurrentSlide] = useState(0);
  const pager = useRef<PagerHandle>(null);
  /** Slide that the pager is moving to. A press during the animation goes one slide further. */
  const ahead = useRef(0);

  // As an effect event this can read `firstAccess` without making it a dependency, so the first
  // slide is reported once, on mount.
  const reportFirst = useEffectEvent(() => {
    if (firstAccess) trackScreenView('page_view', 'onboarding/1');
  });
  useEffect(() => reportFirst(), []);

  const show = (slide: number) => {
    setCurrentSlide(slide);
    // After a swipe the target must follow the slide shown, or the next press would count from an
    // outdated one.
    ahead.current = slide;
    if (!firstAccess) return;
    // `currentSlide` still holds the slide being left, because the new state arrives with the next
    // render. Moving from index 1 to 2 logs `onboarding:2` with `avancar`, then the view
    // `onboarding/3`; moving back logs `onboarding:3` with `voltar`, then `onboarding/2`.
    trackLogEvent(`onboarding:${currentSlide + 1}`, 'clique:botao', slide < currentSlide ? 'voltar' : 'avancar');
    trackScreenView('page_view', `onboarding/${slide + 1}`);
  };
  const proceed = () => {
    // The ref changes at once, unlike the state: two quick presses on the first slide turn to 1
    // and then 2. At index 3 of four slides the test fails and the press goes on to the welcome
    // page.
    if (ahead.current < slides.length - 1) return pager.current?.turnTo(++ahead.current);
    trackLogEvent(`onboarding:${slides.length}`, 'clique:botao', 'avancar');
    return navigate('Welcome');
  };

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Swiper ref={pager} hasPlainPages loop={false} onIndexChanged={show} style={styles.slides}>
        {slides.map(({ Drawing, text }) => (
          <View key={text} style={styles.slide}>
            <Drawing width={width} height={(width * 316) / 360} />
            <Text type="h2" align="center" style={styles.text}>
              {text}
            </Text>
          </View>
        ))}
      </Swiper>
      <Button text="Avançar" onPress={proceed} style={styles.button} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { flexGrow: 1, paddingBottom: 32 },
  slides: { flexGrow: 1 },
  slide: { flexGrow: 1, justifyContent: 'center', paddingBottom: 56 },
  text: { marginTop: 16, paddingHorizontal: 24 },
  button: { alignSelf: 'center', width: '60%' },
});
