/** Page types for screen analytics. */
export const ZOVPageTypeEnum = { auth: 'autenticacao' } as const;
export type ZOVPageTypeEnum = (typeof ZOVPageTypeEnum)[keyof typeof ZOVPageTypeEnum];
