import { levelOf } from '../../functions/levels';

/** The mode's own stamina. */
export const COURAGE = 71;
export const COST = `4_${COURAGE}_6`;

/** Who lives in the valley, by skeleton: from the first one at its gate to its lord. */
export const VILLAINS = {
  role_bandit: '拦路虎 赵三槐',
  role_raider: '鬼头刀 沙破山',
  role_hunter: '铁算盘 钱不留',
  role_one_eyed_pirate: '独眼蛟 江老七',
  role_lancer: '乌缨枪 厉长川',
  npc_heiyi_dao_nan: '夜行客 莫问名',
  role_assassin: '千面狐 花无形',
  role_pirate_chief: '翻江鼍 龙四海',
  role_tomb_guard: '守墓人 阴不归',
  role_sword_slave: '哭丧剑 白无泪',
  role_bandit_chief: '血旗主 屠山河',
  role_sword_demon: '谷主 万恶生',
} as const;

export const FIRST_FIGURE = 7101;

interface Chapter {
  id: number;
  names: [name: string, short: string];
  /** The block of the main line that has to be passed before. */
  mainLine: number;
  /** The stars that the chapter before must have. */
  stars: number;
  /** The level of its first enemy. */
  level: number;
  /** How strong its enemies are beside a bare player of their level. */
  might: number;
}

const OPEN_LEVEL = levelOf('EVILVALLEY');

export const CHAPTERS: readonly Chapter[] = [
  { id: 1, names: ['百凶谷·入谷', '入谷'], mainLine: 20, stars: 0, level: OPEN_LEVEL - 4, might: 4 },
  { id: 2, names: ['百凶谷·深涧', '深涧'], mainLine: 24, stars: 24, level: OPEN_LEVEL + 4, might: 6 },
  { id: 3, names: ['百凶谷·绝壁', '绝壁'], mainLine: 27, stars: 28, level: OPEN_LEVEL + 12, might: 8.5 },
  { id: 4, names: ['百凶谷·魔窟', '魔窟'], mainLine: 30, stars: 30, level: OPEN_LEVEL + 20, might: 12 },
];

export interface ValleyBlock {
  id: number;
  chapter: Chapter;
  /** The number of the block in its chapter, from 0 on. */
  step: number;
  name: string;
  monsterId: number;
}

export const BLOCKS: readonly ValleyBlock[] = CHAPTERS.flatMap((chapter) =>
  Object.values(VILLAINS).map((name, step) => ({
    id: chapter.id * 100 + step + 1,
    chapter,
    step,
    name: name.split(' ')[1] as string,
    monsterId: 71_000 + chapter.id * 100 + step + 1,
  })),
);

/** Conditions that earn a star each, besides the one for the victory. */
export const StarCondition = { QUICK: 1, HEALTHY: 2 } as const;
export const QUICK_SECONDS = 30;
