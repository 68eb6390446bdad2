/*
 * Drives the survey through the running app, signed in and started at 'Início' before each test. A
 * test follows a link, presses buttons by their accessible names and checks the shown text or the
 * store. Replies that differ from the sandbox's own are set with sandbox.fail before the step that
 * sends the request.
 */
import { fireEvent, screen } from '@testing-library/react';

import settings from '#settings';
import { redirectDeepLink } from '@/core/links/actions';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { save } from './actions';

const SURVEY = '/api/research/collector/interviewees/:id';

const sandbox = useSandbox();
const app = testApp(sandbox);
const press = async (name: string, role = 'button') => fireEvent.click(await screen.findByRole(role, { name }));
const text = (shown: string | RegExp) => screen.findByText(shown);
const follow = (path: string) => app.dispatch(redirectDeepLink(`https://${settings.URL_SITE}/research/${path}`));

beforeEach(async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
});

test('a survey is answered page by page, and a failed save keeps the answers', async () => {
  sandbox.fail(`GET ${SURVEY}`, { status: 500, times: 1 });
  // The screen takes the id from between slashes, so the encoded slash has to survive: decoded,
  // the id would shrink to 'abc'.
  follow('pesquisa/abc%2Fd');
  await text('Falha ao obter pesquisa. Tentar novamente?');
  await press('Sim');
  await text(/^Conte como foi/);
  expect(screen.queryByRole('button', { name: 'ANTERIOR' })).toBeNull();
  await press('PRÓXIMO');
  await text('2/4');
  // The new question is read out.
  expect(document.activeElement?.textContent).toBe('O que você achou do atendimento no caixa?');
  // The button stays disabled without an answer, also after one was removed.
  await press('Bom', 'radio');
  // The second press on the same option takes the answer back, so the next press leaves the page
  // at 2/4.
  await press('Bom', 'radio');
  await press('PRÓXIMO');
  await text('2/4');
  await press('Muito bom', 'radio');
  await press('PRÓXIMO');
  await press('Preço', 'radio');
  // From page 3 this goes back to 2, then on to 3 and 4. The last step works without choosing
  // again only because 'Preço' was kept.
  await press('ANTERIOR');
  await press('PRÓXIMO');
  await press('PRÓXIMO');
  await press('Sim', 'radio');
  sandbox.fail(`POST ${SURVEY}`, { status: 500, times: 1 });
  await press('CONCLUIR');
  await text('Falha ao salvar respostas. Tentar novamente?');
  await press('Sim');
  await text('Pesquisa Concluída');
  // One code for each of the three questions, in their order; the introduction is the first of the
  // four pages and has no answer.
  expect(app.state().research.data.quiz.questions.map(({ answer }) => answer?.code)).toEqual([5, 1, 1]);
});

test('a question without options can be skipped', async () => {
  // With no introduction and a single question, the first page is also the last, so CONCLUIR is
  // there at once.
  const questions = { questions: [{ _id: 'q1', question: 'O que achou?', options: null }] };
  sandbox.fail(`GET ${SURVEY}`, { status: 200, body: { researchId: 'x', questions }, times: 1 });
  sandbox.fail(`POST ${SURVEY}`, { status: 200, body: { status: 'concluded' } });
  follow('pesquisa/curta');
  await press('CONCLUIR');
  await text('Pesquisa Concluída');
});

test('answers count as saved when only the response was lost', async () => {
  follow('pesquisa/perdida');
  // The undefined entry is the introduction, which needs no choice. After 'Sim' there is no next
  // page, only CONCLUIR.
  for (const answer of [undefined, 'Muito bom', 'Preço', 'Sim']) {
    if (answer) await press(answer, 'radio');
    if (answer !== 'Sim') await press('PRÓXIMO');
  }
  // No reply reaches the app, so the saga reads the survey again and takes the status from there.
  sandbox.fail(`POST ${SURVEY}`, { drop: true, times: 1 });
  await press('CONCLUIR');
  await text('Pesquisa Concluída');
});

test("a late response for one survey doesn't affect the next one", async () => {
  follow('pesquisa/lenta');
  await text('1/4');
  sandbox.fail(`POST ${SURVEY}`, { holdMs: 1000, times: 1 });
  app.dispatch(save());
  // The save must be under way before the next link is followed, or there would be nothing to
  // cancel.
  await vi.waitFor(() => expect(app.state().research.loading).toBe(true));
  follow('pesquisa/outra');
  await text('1/4');
  // Outlasts the 1000 ms for which the reply is held, so a save that was still running would have
  // changed the state by now.
  await new Promise((resolve) => setTimeout(resolve, 1200));
  expect(app.state().research).toMatchObject({ errorSave: false, data: { id: 'outra', status: '' } });
});

test('a link replaces the open survey, and an invalid one shows a message', async () => {
  follow('pesquisa/um');
  await press('PRÓXIMO');
  follow('pesquisa/dois');
  await text('1/4');
  expect(app.state().research.data.id).toBe('dois');
  follow('pesquisa/expirada');
  await text(/^Infelizmente a pesquisa expirou/);
  // A survey with neither introduction nor questions counts as unavailable, although the request
  // succeeds.
  sandbox.fail(`GET ${SURVEY}`, { status: 200, body: { researchId: 'x', questions: { questions: [] } }, times: 1 });
  follow('pesquisa/vazia');
  // The expired survey showed the same text, so waiting for the text alone could succeed before
  // this one has loaded.
  await vi.waitFor(() => expect(app.state().research.data.id).toBe('vazia'));
  await text(/^Infelizmente a pesquisa expirou/);
  const asked = sandbox.requests('interviewees').length;
  // Without a slash there is no id, so the screen must show its message without sending a request;
  // the count taken before proves it.
  follow('sem-numero');
  await press('IR PARA INÍCIO');
  await app.shown('Início');
  expect(sandbox.requests('interviewees')).toHaveLength(asked);
});
