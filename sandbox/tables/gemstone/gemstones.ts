/** The level of the player at which cards take gems. */
export const OPEN_LEVEL = 26;
export const MAX_GEM_LEVEL = 8;

export const GemItem = { INK: 8501, CANDLE: 8502, WATER: 8503, STONE: 8504 } as const;

export const gemItem = (item: keyof typeof GemItem, amount: number) => `2_${GemItem[item]}_${amount}`;
export const gemCode = (kindId: number, level: number) => kindId * 100 + level;
export const gems = (kindId: number, level: number, amount: number) => `1005_${gemCode(kindId, level)}_${amount}`;

// biome-ignore format: a table
export const STYLES = [
  { id: 1, name: '刚猛', emblem: 'fire-punch', color: 'red', quality: 5, type: 'ATTACK', bonus: '攻击', value: 100, desc: '大开大阖，以力破巧。招式未至，劲风先到。' },
  { id: 2, name: '归元', emblem: 'yin-yang', color: 'green', quality: 1, type: 'HP', bonus: '生命', value: 800, desc: '抱元守一，内息绵长。风雨再急，山石不移。' },
  { id: 3, name: '灵动', emblem: 'whirlwind', color: 'blue', quality: 2, type: 'SPEED', bonus: '身法', value: 12, desc: '行云流水，后发先至。见招拆招，不着痕迹。' },
];

/** The kinds with one attribute, two for each style, with what one level of them gives. */
// biome-ignore format: a table
const SINGLE_KINDS = [
  { id: 1, style: 1, type: 'ATTACK', name: '赤血', img: 'gem_ruby', value: 60 },
  { id: 2, style: 1, type: 'CRIT_DAMAGE', name: '烈阳', img: 'gem_sun', value: 0.005 },
  { id: 4, style: 2, type: 'HP', name: '长青', img: 'gem_jade', value: 500 },
  { id: 5, style: 2, type: 'DEFEND', name: '玄山', img: 'gem_rock', value: 30 },
  { id: 7, style: 3, type: 'SPEED', name: '流云', img: 'gem_cloud', value: 6 },
  { id: 8, style: 3, type: 'DODGE', name: '紫电', img: 'gem_bolt', value: 0.003 },
];

const DOUBLE_KINDS = [
  { id: 3, style: 1, type: 'FURY', name: '血阳', img: 'gem_fury' },
  { id: 6, style: 2, type: 'GUARD', name: '青山', img: 'gem_guard' },
  { id: 9, style: 3, type: 'GALE', name: '云霆', img: 'gem_gale' },
];

/** `parts` are the kinds whose attributes it has: itself, or both of its style. */
export const KINDS = [
  ...SINGLE_KINDS.map((kind) => ({ ...kind, parts: [kind] })),
  ...DOUBLE_KINDS.map((kind) => ({ ...kind, parts: SINGLE_KINDS.filter(({ style }) => style === kind.style) })),
].sort((a, b) => a.id - b.id);
