/** Builds the Authorization header from the access token, by the response's `token_type`. */
export const ZOVTokenTypeEnum = {
  bearer: { getTokenFormat: (token: string) => `Bearer ${token}` },
} as const;
