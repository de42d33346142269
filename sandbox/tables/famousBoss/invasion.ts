/** The event of each day. */
export const START_HOUR = 20;
/** From the start to the robberies, and to the end. */
export const MINUTES = { robber: 20, end: 30 };
/** Players gather so long before it. */
export const GATHER_MINUTES = 10;

/** The demons, from Monday on. */
export const DEMONS = ['血河天魔', '无相天魔', '九幽天魔', '焚天魔君', '噬月天魔', '千面天魔', '万劫魔尊'];
