import { AuthService } from './AuthService';

const service = new AuthService();

/**
 * Whether a customer can sign in with this password. The answer to a change of password may get lost, and the old one
 * would then be refused for ever.
 */
export const isPasswordCorrect = (cpf: string, password: string) =>
  service.loginEcommerce({ username: cpf, password }).then(
    () => true,
    () => false,
  );
