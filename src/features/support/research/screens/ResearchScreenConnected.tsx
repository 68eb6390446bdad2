/*
 * Fetches the survey named in the route and picks what to show from the store's state: a loader,
 * an ending, a retry alert or the questions. The order of the checks decides which one wins when
 * several apply. A new id in the route starts a new fetch on the same screen.
 */
import { useCallback, useLayoutEffect } from 'react';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { HiddenTitle } from '@/components/text/HiddenTitle';
import type { ResearchParams } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { fetchResearch, resetErrors, save } from '../actions';
import { ResearchCompletedSection, ResearchUnavaibleSection } from '../components/endings';
import { Survey } from '../components/Survey';
import { selectResearch } from '../selectors';

/** Shows the survey, or why there is none. */
function Content({ route }: ScreenProps<ResearchParams>) {
  const dispatch = useAppDispatch();
  const { loading, error, errorSave, data } = useAppSelector(selectResearch);
  // A path of 'pesquisa/outra' gives 'outra'; one without a slash, such as 'sem-numero', gives
  // undefined.
  const id = route.params?.detailUrl?.split('/')[1];

  // Memoised because the effect below depends on it: a new function on each render would fetch
  // again after each state change. It also serves as the retry.
  const getResearch = useCallback(() => {
    if (id) dispatch(fetchResearch(id));
  }, [dispatch, id]);
  // Layout effect: the previous survey must not flash up.
  useLayoutEffect(getResearch, [getResearch]);

  const leave = () => {
    // The error flags lie in the store and would outlast the screen.
    dispatch(resetErrors());
    goBack();
  };
  const alert = {
    v4: true,
    onConfirmText: 'research:alert-confirm-button',
    onCancelText: 'research:alert-cancel-button',
    onCancel: leave,
  } as const;

  // Comes first because nothing is fetched without an id, and the store may still hold another
  // survey.
  if (!id) return <ResearchUnavaibleSection />;
  // A save sets loading too, which removes the survey from the screen meanwhile. The answers
  // survive because they are in the store.
  if (loading) return <ZOVLoader style={styles.loader} />;
  if (data.status === 'concluded') return <ResearchCompletedSection />;
  // Each alert repeats its own request: the first fetches the survey again, the second sends the
  // stored answers again without a reload, which would empty them.
  if (error || errorSave) {
    return (
      <>
        <ZOVAlert {...alert} isVisible={error} text="research:get-failure:text" onConfirm={getResearch} />
        <ZOVAlert
          {...alert}
          isVisible={errorSave}
          text="research:save-failure:text"
          onConfirm={() => dispatch(save())}
        />
      </>
    );
  }
  // An introduction alone is enough to show the survey, and so is a single question.
  const { introduction, questions } = data.quiz;
  // Covers statuses that this version doesn't know.
  if (data.status || (!introduction && questions.length === 0)) return <ResearchUnavaibleSection />;
  // Answering later just goes back and saves nothing; opening the survey again fetches it with
  // empty answers.
  return (
    <>
      <ZOVLink v4 bold text="research:answer-later:text" onPress={goBack} style={styles.later} />
      <Survey quiz={data.quiz} />
    </>
  );
}

/** Survey opened by a link. */
const ResearchScreen = (props: ScreenProps<ResearchParams>) => (
  <>
    <HiddenTitle textKey="research:title" />
    <Content {...props} />
  </>
);

export const ResearchScreenConnected = withBaseScreen(ResearchScreen, {
  topBar: { visible: false },
  layout: { hasTabBar: false },
});

const styles = createStyles({
  loader: { flex: 1 },
  later: { alignSelf: 'center', padding: 12, fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
});
