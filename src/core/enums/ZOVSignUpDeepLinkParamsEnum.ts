/** What a link to the sign-up may name first. */
export const ZOVSignUpDeepLinkParamsEnum = { MGM: 'convide-e-ganhe' } as const;
