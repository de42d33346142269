/** The title of a cat whose UI setting has none. */
export const CAT_TITLE = '来财小宠';
