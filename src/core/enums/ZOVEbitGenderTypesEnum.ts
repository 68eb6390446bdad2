/** The ratings firm's codes of genders. */
export const ZOVEbitGenderTypesEnum = { male: 'M', female: 'F', other: 'O' } as const;
export type ZOVEbitGenderTypesEnum = (typeof ZOVEbitGenderTypesEnum)[keyof typeof ZOVEbitGenderTypesEnum];
