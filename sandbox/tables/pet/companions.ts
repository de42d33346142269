/** The look of its first skill, as `sandbox/skills` names it. */
type Style = 'RAIN' | 'WATER' | 'TIGER' | 'SPEAR' | 'NEEDLES' | 'ICE' | 'SUN' | 'DRAGON';

const KINDS: readonly (readonly [name: string, quality: number, style: Style, skill: string, desc: string])[] = [
  ['沈青衣', 3, 'RAIN', '青衣烟雨', '一笠一剑，来去无踪。'],
  ['铁断江', 3, 'WATER', '金背断江', '一口金背刀，专斩不平事。'],
  ['凌破军', 4, 'SPEAR', '回马破阵', '将门之后，枪法无双。'],
  ['苏晚晴', 5, 'ICE', '晚晴照雪', '剑舞倾城，亦可倾人性命。'],
  ['柳轻寒', 4, 'SUN', '烟柳拂穴', '掌法轻柔，伤人无形。'],
  ['石敢当', 5, 'DRAGON', '镇岳一棍', '一根熟铜棍，打遍北地无敌手。'],
  ['阿牛', 1, 'TIGER', '莽牛冲', '山村樵夫，天生一身蛮力。'],
  ['小荷', 1, 'NEEDLES', '莲子飞星', '太湖采莲女，弹指便是暗器。'],
  ['燕九郎', 2, 'WATER', '燕子三抄水', '市井游侠，刀快，嘴更快。'],
  ['唐雨棠', 2, 'NEEDLES', '海棠针雨', '蜀中世家的小女儿，偷跑出来见世面。'],
  ['顾长风', 4, 'RAIN', '长风万里', '落第书生，弃笔学剑十年。'],
  ['叶寒汀', 5, 'ICE', '孤鸿渡寒江', '独居雪岭，一生只出过七剑。'],
];

export const COMPANIONS = KINDS.map(([name, quality, style, skill, desc], index) => ({
  id: index + 1,
  name,
  quality,
  style,
  skill,
  desc,
  model: 201 + index,
  fragment: 13_101 + index,
}));

export const PET_QUALITIES = [1, 2, 3, 4, 5];
export const MAX_LEVEL = 100;
export const MAX_STAR = 10;
export const MAX_SOUL_LEVEL = 10;
/** The soul levels that each open a place for a passive. */
export const SOUL_PASSIVE_LEVELS = [4, 10];
export const SOUL_QUALITY = 4;
/** How many fragments make a companion. */
export const FRAGMENTS = 20;
export const SKILL_LEVELS = [1, 2, 3, 4, 5];
/** The soul levels at which the first skill gains a level beyond what stars give. */
export const SOUL_SKILL_LEVELS = [3, 8];
/** All levels that the first skill can reach. */
export const FIRST_SKILL_LEVELS = Array.from(
  { length: SKILL_LEVELS.length + SOUL_SKILL_LEVELS.length },
  (_, index) => index + 1,
);

export const PetItem = { WINE: 13_121, WASH: 13_122, WASH_LOCK: 13_123, SOUL: 13_124 } as const;

/** The damage of a companion's skill at a level, as a multiple of the companion's attack. */
export const skillPower = (level: number) => (10 + 2 * level) / 10;

export const baseAttrs = (points: number) => [
  { type: 'HP', value: 10 * points },
  { type: 'ATTACK', value: points },
  { type: 'DEFEND', value: Math.ceil(points * 0.3) },
];

export const PASSIVE_QUALITIES = [2, 3, 4, 5];

/** Passives that raise an attribute, by this much for each level and quality. */
export const ATTRIBUTE_PASSIVES = [
  { buffId: 1, name: '同袍', icon: 'friend', type: 'ATTACK', step: 20 },
  { buffId: 2, name: '长生', icon: 'health-potion', type: 'HP', step: 200 },
  { buffId: 3, name: '铁骨', icon: 'shield', type: 'DEFEND', step: 8 },
  { buffId: 4, name: '会心', icon: 'bullseye', type: 'CRITICAL', step: 0.002 },
  { buffId: 5, name: '破甲', icon: 'cracked-shield', type: 'DEF_PEN', step: 0.002 },
];

/** Passives that are arts: each works as the passive of the martial art `artId`, and has one quality. */
export const ART_PASSIVES_OF_PETS = [
  { buffId: 9001, name: '追影', icon: 'skill_sword', artId: 1, quality: 4 },
  { buffId: 9002, name: '透骨', icon: 'skill_ice', artId: 2, quality: 4 },
  { buffId: 9003, name: '乘胜', icon: 'skill_fire', artId: 7, quality: 5 },
];
