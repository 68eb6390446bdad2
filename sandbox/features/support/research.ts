/*
 * Serves a fixed survey of three questions and remembers which ids have been answered. The GET
 * handler hands out the questions until the POST handler has stored the id in the map they share,
 * and reports `concluded` from then on. Both are wrapped in `signedIn`, and the map belongs to one
 * call of `research`, so another instance starts without answers.
 */
import type { Customer } from '../../data/customers.ts';
import { type Feature, ok, signedIn } from '../../routes.ts';

const scale = ['VERY-DISSATISFIED', 'DISSATISFIED', 'NEUTRAL', 'SATISFIED', 'VERY-SATISFIED'];
const words = ['Preço', 'Perto de casa ou do trabalho', 'Variedade de produtos', 'Atendimento'];

/**
 * Codes count from 1 in the order of the array, so NEUTRAL in `scale` has code 3. `isCustom`
 * compares identity: it takes the `words` array itself, not an equal copy.
 */
const question = (_id: string, text: string, answers: readonly string[], isMultipleQuestions = true) => ({
  _id,
  question: text,
  isMultipleQuestions,
  isCustom: answers === words,
  options: answers.map((description, at) => ({ code: at + 1, description })),
});

const questions = {
  introduction:
    'Conte como foi sua última compra. São três perguntas rápidas e suas respostas nos ajudam a melhorar as lojas e o aplicativo.',
  questions: [
    question('q1', 'O que você achou do atendimento no caixa?', scale),
    question('q2', 'O que mais pesou na escolha da loja?', words),
    question('q3', 'Você recomendaria a loja a um amigo?', ['LIKE', 'DESLIKE'], false),
  ],
};

/** Surveys at /research/pesquisa/<id>. Each id can be answered once; "expirada" has expired. */
export const research: Feature = () => {
  const answered = new Map<string, Customer>();
  return {
    'GET /api/research/collector/interviewees/:id': signedIn(({ params }) => {
      if (params.id === 'expirada') return ok({ status: 'unavailable' });
      return ok(answered.has(params.id!) ? { status: 'concluded' } : { researchId: 'compra', questions });
    }),
    'POST /api/research/collector/interviewees/:id': signedIn(({ params, body, customer }) => {
      const codes = (body?.answers as { code?: number }[] | undefined)?.map(({ code }) => code) ?? [];
      const isWhole = body?.researchId === 'compra' && codes.length === questions.questions.length;
      // An answer without a code yields undefined, which isn't an integer, so three answers with
      // one gap are refused like two answers.
      if (!isWhole || !codes.every(Number.isInteger)) return { status: 400, body: { message: 'answers.missing' } };
      answered.set(params.id!, customer);
      return ok({ status: 'concluded' });
    }),
  };
};
