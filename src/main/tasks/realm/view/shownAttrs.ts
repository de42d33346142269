/** The attributes by which the views compare two realms. */
export const SHOWN_ATTRS = [
  { type: 'HP', name: '生命' },
  { type: 'ATTACK', name: '攻击' },
  { type: 'DEFEND', name: '防御' },
] as const;
