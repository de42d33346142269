/** For each type: the item that stands for its mastery, and the names of its resonances from the smallest up. */
export const MASTERIES: Readonly<Record<string, { itemId: number; name: string; resonances: string[] }>> = {
  ZHANG_QUAN: { itemId: 1931, name: '拳掌造诣', resonances: ['双拳并济', '排山倒海', '拳镇山河'] },
  QUN_GUN: { itemId: 1932, name: '枪棍造诣', resonances: ['长兵相护', '枪林棍雨', '万夫莫开'] },
  JIAN: { itemId: 1933, name: '剑法造诣', resonances: ['双剑合璧', '三才剑阵', '四象归元'] },
  DAO: { itemId: 1934, name: '刀法造诣', resonances: ['鸳鸯连环', '刀光如练', '八方风雨'] },
  GUANG: { itemId: 1935, name: '奇门造诣', resonances: ['奇正相生', '鬼神莫测', '遁甲无形'] },
  AN: { itemId: 1936, name: '绝学造诣', resonances: ['双绝争辉', '三绝鼎立', '独步天下'] },
  XIN_FA: { itemId: 1937, name: '心法造诣', resonances: ['水火既济', '气贯长虹'] },
};
