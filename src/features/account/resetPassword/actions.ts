import type { UserLogin } from '@/models/UserLogin';

export const SET_UPDATE_PASSWORD_CONTENT = 'RESET_PASSWORD.SET_UPDATE_PASSWORD_CONTENT';

/** A session as `registerToken` takes it. */
export interface Session {
  /** The whole header value. */
  readonly token: string;
  readonly refreshToken: string;
  /** Seconds. */
  readonly expiresIn: number;
}

/** Holds a session back until the customer has chosen a password that follows today's rules. */
export const setUpdatePasswordContent = ({
  tokenContent,
  user,
}: {
  readonly tokenContent: Session;
  readonly user: Pick<UserLogin, 'username' | 'password'>;
}) => ({ type: SET_UPDATE_PASSWORD_CONTENT, payload: { tokenContent, user } }) as const;
