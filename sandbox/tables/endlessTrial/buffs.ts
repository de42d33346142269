export const QUALITIES = [2, 3, 4, 5];
export const TOP_LEVEL = 5;

/** `value` is what the lowest quality adds at its first level. */
export const BUFFS = [
  { buffId: 1, name: '破军诀', type: 'ATTACK', value: 400 },
  { buffId: 2, name: '莽牛劲', type: 'HP', value: 12_000 },
  { buffId: 3, name: '金钟罩', type: 'DEFEND', value: 60 },
  { buffId: 4, name: '踏浪步', type: 'SPEED', value: 4 },
  { buffId: 5, name: '天罡劲', type: 'DAMAGE_BOOST', value: 0.01 },
  { buffId: 6, name: '护体罡', type: 'DAMAGE_REDUCE', value: 0.01 },
  { buffId: 7, name: '追魂指', type: 'CRITICAL', value: 0.02 },
  { buffId: 8, name: '噬血刀', type: 'LIFE_HIT', value: 0.01 },
];
