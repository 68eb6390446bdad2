import { AuthService } from './AuthService';

const service = new AuthService();

/**
 * Whether the customer can sign in with this password. Tells whether a change whose response was lost has worked:
 * afterwards the old password would always be refused.
 */
export const isPasswordCorrect = (cpf: string, password: string) =>
  service.loginEcommerce({ username: cpf, password }).then(
    () => true,
    () => false,
  );
