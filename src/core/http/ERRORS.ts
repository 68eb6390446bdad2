/** Values of `details.error_description` in a 401 that refuses the credentials, not the session. */
export const ERRORS = {
  BAD_CREDENTIALS: 'Bad credentials',
  WRONG_PASSWORD: 'Bad password',
} as const;
