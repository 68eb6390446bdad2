import { useIsFocused } from '@react-navigation/native';
import {
  type ComponentRef,
  createContext,
  type ReactNode,
  use,
  useCallback,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { TourText } from './Overlay';
import { type Place, TourLayer } from './TourLayer';

type Box = ComponentRef<typeof View>;

interface Step {
  readonly order: number;
  readonly text: TourText;
  readonly view: Box;
  readonly hasMargins: boolean;
  readonly isFixed: boolean;
  readonly height: number;
}

type Report = (order: number, step: Step | undefined) => void;
const Reporter = createContext<Report>(() => {});

interface TourProps {
  /** Sections of the screen, wrapped in a `TourStep` if the tour highlights them. */
  children: ReactNode;
  /** Content that doesn't scroll with the sections. */
  fixed?: ReactNode;
  onStop: () => void;
}

/** Guided tour that highlights the sections of a screen one after another and explains each in a box. */
export function Tour({ children, fixed, onStop }: TourProps) {
  // A link may open another screen on top: the tour continues when the customer returns.
  const isFocused = useIsFocused();
  const window = useWindowDimensions();
  const frame = useRef<Box>(null);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const content = useRef<Box>(null);
  const [known, setKnown] = useState<readonly Step[]>([]);
  const [wanted, setWanted] = useState(0);
  const [isOver, setIsOver] = useState(false);
  const [place, setPlace] = useState<Place>();

  const report: Report = useCallback((order, step) => {
    setKnown((before) => {
      const others = before.filter((one) => one.order !== order);
      return step ? [...others, step].toSorted((a, b) => a.order - b.order) : others;
    });
  }, []);

  // Skips sections without content, which have no height.
  const steps = useMemo(() => known.filter(({ height }) => height > 0), [known]);
  const found = steps.findIndex(({ order }) => order >= wanted);
  const index = found < 0 ? steps.length - 1 : found;
  const step = isOver ? undefined : steps[index];

  useEffect(() => {
    if (!step) return;
    let isCurrent = true;
    const show = async () => {
      const target = await measure(step.view);
      if (!step.isFixed && frame.current && content.current) {
        const [shown, whole] = await Promise.all([measure(frame.current), measure(content.current)]);
        const top = target.y - whole.y;
        const offset = Math.max(Math.min(top - MARGIN, whole.height - shown.height), 0);
        // Calculated, since measuring right after scrolling returns the old position on phones.
        target.y = shown.y + top - offset;
        if (isCurrent) scroller.current?.scrollTo({ y: top <= shown.height / 4 ? 0 : offset, animated: false });
        if (top <= shown.height / 4) target.y = shown.y + top;
      }
      if (isCurrent) setPlace({ ...target, hasMargins: step.hasMargins });
    };
    void show();
    return () => {
      isCurrent = false;
    };
    // A section that changes its height moves all sections below it.
  }, [step, known, window.width, window.height]);

  const go = (by: number) => () => setWanted(steps[index + by]?.order ?? wanted);
  const stop = () => {
    setIsOver(true);
    onStop();
  };
  return (
    <Reporter value={report}>
      <View ref={frame} style={styles.fill}>
        <ScrollView ref={scroller} scrollEnabled={false}>
          <View ref={content}>{children}</View>
        </ScrollView>
      </View>
      {fixed}
      {isFocused && step && place && (
        <TourLayer
          place={place}
          currentStep={step}
          isFirstStep={index === 0}
          isLastStep={index === steps.length - 1}
          handleNext={go(1)}
          handlePrev={go(-1)}
          handleStop={stop}
        />
      )}
    </Reporter>
  );
}

const MARGIN = 16;

const measure = (view: Box) =>
  new Promise<{ x: number; y: number; width: number; height: number }>((resolve) => {
    view.measure((_x, _y, width, height, x, y) => resolve({ x, y, width, height }));
  });

interface TourStepProps {
  children: ReactNode;
  /** Index of the step. */
  order: number;
  text: TourText;
  /** For content with side margins of 16 points: the highlight covers half of each margin. */
  hasMargins?: boolean;
  isFixed?: boolean;
}

/** Section that a tour can highlight. */
export function TourStep({ children, order, text, hasMargins = false, isFixed = false }: TourStepProps) {
  const report = use(Reporter);
  const [height, setHeight] = useState(0);
  const box = useRef<Box>(null);

  useEffect(() => {
    const view = box.current;
    if (view) report(order, { order, text, hasMargins, isFixed, height, view });
  }, [report, order, text, hasMargins, isFixed, height]);
  useEffect(() => () => report(order, undefined), [report, order]);

  return (
    <View ref={box} collapsable={false} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
