/** The kinds of gemstones and what they strengthen. */
export const GEMSTONES = [
  { type: 'ATTACK', name: '赤血石', attribute: 'ATTACK', value: 60 },
  { type: 'HP', name: '碧海石', attribute: 'HP', value: 500 },
  { type: 'DEFEND', name: '玄山石', attribute: 'DEFEND', value: 30 },
] as const;
