/*
 * Translates between the back-end's preferences and the questions on screen. `questionsFor` builds
 * the questions from loaded preferences, `answered` returns a copy with another choice, and
 * `isChanged` compares a question with the saved data. The selectors and the saga share that
 * comparison, so the button and the request agree on what has changed.
 */
import { ZOVPreferencesEnum } from '@/core/enums/ZOVPreferencesEnum';
import { CheckoutPreferences } from '@/core/models/CheckoutPreferences';
import { OptionModel } from '@/core/models/OptionModel';
import { QuestionModel } from '@/core/models/QuestionModel';

export type Question = QuestionModel<number>;
export type Option = OptionModel<number>;

/** The settings that customers can change, by the text key of their question. */
const fieldByQuestion = {
  'preferences:question:cpf': 'notaFiscalPaulista',
  'preferences:question:mobile': 'recargaCelular',
  'preferences:question:donate': 'doacaoTroco',
  'preferences:question:print': 'imprimeCupomSatNfce',
} as const satisfies Record<string, keyof CheckoutPreferences>;

/** The tills' back-end may send the answers as texts. */
export const questionsFor = (preferences: CheckoutPreferences): readonly Question[] =>
  Object.entries(fieldByQuestion).map(([title, field]) => {
    // Yes comes before no, and the cards show the options in this order.
    const options = [
      new OptionModel<number>(ZOVPreferencesEnum.YES, CheckoutPreferences.answersFromApi.yes),
      new OptionModel<number>(ZOVPreferencesEnum.NO, CheckoutPreferences.answersFromApi.no),
    ];
    // Option values are numbers, so an answer of "2" must become 2 to match one.
    return new QuestionModel(title, field, options, Number(preferences[field]));
  });

/**
 * Builds a new question and leaves the old one untouched.
 */
export const answered = ({ title, fieldName, options }: Question, { value }: Option): Question =>
  new QuestionModel(title, fieldName, options, value);

/**
 * Without saved data the right side is NaN, which equals nothing, so the question counts as
 * changed.
 */
export const isChanged = ({ fieldName, selectedOption }: Question, saved: CheckoutPreferences | null) =>
  selectedOption !== Number(saved?.[fieldName as keyof CheckoutPreferences]);
