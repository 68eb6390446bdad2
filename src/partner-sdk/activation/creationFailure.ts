import { RequestFailure } from '../services/client';
import { resetTo, type getCurrentVisit } from '../services/navigation';

/** The client has opened a page already, which says what is wrong. */
export const hasOpenedPage = (error: unknown) => error instanceof RequestFailure && !!error.response;

/** Nothing was created: the customer may try again from the page that asked for it. */
export function openCreationError(visit: ReturnType<typeof getCurrentVisit>, page: string) {
  visit.navigate('GenericError', {
    title: 'Ops! Algo deu errado',
    message: 'Sentimentos muito por isso mas tivemos um problema ao tentar criar a sua conta Orby.',
    tryAgain: () => visit.navigate(page),
    goStart: () => resetTo('Greeting'),
    tag: false,
    contentEventCategory: '',
  });
}
