/** Refusals of a sign-in: `details.error_description` of a 401 that says nothing about the session. */
export const ERRORS = {
  BAD_CREDENTIALS: 'Bad credentials',
  WRONG_PASSWORD: 'Bad password',
} as const;
