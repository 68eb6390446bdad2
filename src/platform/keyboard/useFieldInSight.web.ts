/** The margin that fields have for scrolling does it. */
export const useFieldInSight = () => ({});
