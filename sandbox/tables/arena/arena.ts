/** The stamina that an attack in the cross arena takes. */
export const ARENA_TRY = 45;
/** The row of goods that sells this stamina. */
export const ARENA_TRY_GOODS = 4501;
