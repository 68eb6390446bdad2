import { RequestFailure } from '../services/client';
import { resetTo, type getCurrentVisit } from '../services/navigation';

/** Whether the client has already opened an error page. */
export const hasOpenedPage = (error: unknown) => error instanceof RequestFailure && !!error.response;

/** Shown when the account wasn't created. The retry returns to `page`. */
export function openCreationError(
  visit: ReturnType<typeof getCurrentVisit>,
  page: 'RegisterForm' | 'Optins' | 'Regulation',
) {
  visit.navigate('GenericError', {
    title: 'Ops! Algo deu errado',
    message: 'Sentimentos muito por isso mas tivemos um problema ao tentar criar a sua conta Orby.',
    tryAgain: () => visit.navigate(page),
    goStart: () => resetTo('Greeting'),
    tag: false,
    contentEventCategory: '',
  });
}
