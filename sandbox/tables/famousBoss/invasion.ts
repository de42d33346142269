/** The hour at which the event of each day starts. */
export const START_HOUR = 20;
/** Minutes from the start to the robberies, and to the end. */
export const MINUTES = { robber: 20, end: 30 };
/** How many minutes before the start players gather. */
export const GATHER_MINUTES = 10;

/** The demons from Monday on, each by the name of its skeleton. */
export const DEMONS = {
  role_tianmo_xuehe: '血河天魔',
  role_tianmo_wuxiang: '无相天魔',
  role_tianmo_jiuyou: '九幽天魔',
  role_tianmo_fentian: '焚天魔君',
  role_tianmo_shiyue: '噬月天魔',
  role_tianmo_qianmian: '千面天魔',
  role_tianmo_wanjie: '万劫魔尊',
};
/** The first id of the demons, both as figures and as monsters. */
export const FIRST_DEMON = 8200;
export const DEMON_LEVEL = 150;
