/** First path segment of a deep link to the sign-up. */
export const ZOVSignUpDeepLinkParamsEnum = { MGM: 'convide-e-ganhe' } as const;
