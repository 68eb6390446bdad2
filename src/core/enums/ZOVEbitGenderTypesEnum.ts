/** Codes of the ratings firm for genders. */
export const ZOVEbitGenderTypesEnum = { male: 'M', female: 'F', other: 'O' } as const;
export type ZOVEbitGenderTypesEnum = (typeof ZOVEbitGenderTypesEnum)[keyof typeof ZOVEbitGenderTypesEnum];
