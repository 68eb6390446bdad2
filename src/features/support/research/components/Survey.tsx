/*
 * Leads through a survey page by page and saves it at the end. The page number is local state,
 * whereas the answers live in the store: selecting one dispatches a change, and the updated
 * question comes back through the props. The same page number picks the content, the progress and
 * the meaning of the next button.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useStepTitle } from '@/components/hooks/useStepTitle';
import { useAppDispatch } from '@/core/state';
import { Motion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

import { changeAnswer, save } from '../actions';
import type { Question, ResearchData } from '../ResearchReducer';
import type { AnswerProps } from './AnswerCard';
import { AnswerCustomSection } from './AnswerCustomSection';
import { AnswerEmojisSection, AnswerLikeSection } from './IconAnswers';
import { IntroductionSection } from './SurveyCard';
import { SurveySteps } from './SurveySteps';

/** Survey with its introduction and one question per page. */
export function Survey({ quiz: { introduction, questions } }: Pick<ResearchData, 'quiz'>) {
  const dispatch = useAppDispatch();
  const [page, setPage] = useState(0);
  // An empty introduction gets no page, which shifts the questions forward by one.
  const introductions = introduction ? 1 : 0;
  const count = introductions + questions.length;
  // Position in the question list, which is also what the reducer expects. With an introduction
  // and three questions there are four pages: page 0 gives -1 and therefore no question, and page
  // 3 gives 2, the last one. Without an introduction, page 0 is question 0.
  const index = page - introductions;
  const question = questions[index];
  const titleRef = useStepTitle(page);

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <Motion key={page} play="fadeIn" durationMs={200}>
          {question ? (
            <QuestionPage
              question={question}
              titleRef={titleRef}
              onSelectAnswer={(answer) => dispatch(changeAnswer(index, answer))}
            />
          ) : (
            <IntroductionSection text={introduction} titleRef={titleRef} />
          )}
        </Motion>
      </ScrollView>
      <SurveySteps
        page={page}
        count={count}
        isNextDisabled={!!question?.options?.length && !question.answer}
        onPrevious={() => setPage(page - 1)}
        onNext={() => (page === count - 1 ? dispatch(save()) : setPage(page + 1))}
      />
    </>
  );
}

interface QuestionPageProps extends Pick<AnswerProps, 'titleRef' | 'onSelectAnswer'> {
  readonly question: Question;
}

/**
 * Picks the kind of question from two flags. Both set gives text answers, and isMultipleQuestions
 * alone gives the faces. Without isMultipleQuestions it is always the thumbs, whatever isCustom
 * says.
 */
function QuestionPage({ question, ...common }: QuestionPageProps) {
  const { question: text, options, answer, isMultipleQuestions, isCustom } = question;
  if (isMultipleQuestions && isCustom) {
    return <AnswerCustomSection {...common} text={text} options={options} selectedAnswer={answer} />;
  }
  const Answers = isMultipleQuestions ? AnswerEmojisSection : AnswerLikeSection;
  return <Answers {...common} text={text} options={options} answer={answer} />;
}

const styles = createStyles({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    justifyContent: 'center',
    padding: 16,
  },
});
