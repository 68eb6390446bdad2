export const ACTION_CLEAR_COZIVO_SUBCATS_SHOWCASE = 'CATEGORY.ACTION_CLEAR_COZIVO_SUBCATS_SHOWCASE';

/** Forgets the dishes of the meal-kit store: another delivery may have others. */
export const clearCozivoSubcatsShowCase = () => ({ type: ACTION_CLEAR_COZIVO_SUBCATS_SHOWCASE }) as const;
