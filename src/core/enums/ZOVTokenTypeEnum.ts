/** How the access token of a token answer becomes the value of the authorization header, by its `token_type`. */
export const ZOVTokenTypeEnum = {
  bearer: { getTokenFormat: (token: string) => `Bearer ${token}` },
} as const;
