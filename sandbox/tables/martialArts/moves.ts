import type { ArtElement } from './martialArts';

type Line = [name: string, quality: number, element: ArtElement, emblem: string, passiveOf: number, desc: string];

// biome-ignore format: a table
const LINES: Line[] = [
  ['燕回诀', 2, 'wind', 'sparrow', 1, '翻身回击，攻其不备。'],
  ['凝霜劲', 3, 'ice', 'snowflake-2', 6, '剑气凝霜，寒意直透敌人经脉。'],
  ['裂石式', 4, 'earth', 'punch-blast', 2, '力透石心，再厚的甲也挡不住。'],
  ['清风引', 2, 'wind', 'whirlwind', 0, '气随意转，如清风入林。'],
  ['磐石桩', 2, 'earth', 'stone-pile', 0, '落地生根，八风不动。'],
  ['龟息法', 2, 'water', 'turtle', 12, '呼吸绵长，伤处自愈。'],
  ['虎啸功', 3, 'fire', 'tiger-head', 3, '一声长啸，震得对手心神失守。'],
  ['封脉手', 3, 'poison', 'magic-palm', 5, '认穴奇准，教人有招使不出。'],
  ['游鱼步', 3, 'water', 'double-fish', 11, '身似游鱼，刀剑近不得身。'],
  ['狂澜劲', 4, 'water', 'wave-crest', 4, '一浪高过一浪，余劲波及四方。'],
  ['追魂诀', 4, 'dark', 'spectre', 7, '敌愈弱，我愈狠。'],
  ['惊雷引', 4, 'thunder', 'lightning-helix', 8, '一击得手，气势如雷。'],
  ['心融天地', 5, 'light', 'enlightenment', 8, '与天地同息，举手投足皆是大道。'],
  ['万刃朝元', 5, 'thunder', 'sword-array', 1, '剑意所至，群锋相随。'],
  ['枯木逢春', 5, 'poison', 'sprout', 12, '置之死地，而后生机不绝。'],
  ['红莲业火', 5, 'fire', 'fire-flower', 7, '业火焚身，不尽不休。'],
];

/** The moves of the sample tables. One with a `passiveOf` lends its wearer the passive of that martial art. */
export const MOVES = LINES.map(([name, quality, element, emblem, passiveOf, desc], index) => ({
  id: index + 1,
  name,
  quality,
  icon: `art_icon_${element}_${emblem}`,
  passiveOf,
  desc,
}));

export const MOVE_QUALITIES = [2, 3, 4, 5];
