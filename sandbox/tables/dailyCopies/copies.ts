import { levelOf } from '../../functions/levels';
import { SOUL_SAND } from '../gear/souls';

/** The kind of stamina that a challenge costs. */
export const WARRANT = 4;

export const DIFFICULTIES = [
  { id: 'CONSTABLE', diffName: '捕快', color: '#2f6b57', emblem: 'manacles' },
  { id: 'CAPTAIN', diffName: '捕头', color: '#2f5d8a', emblem: 'tasselled-sword' },
  { id: 'MASTER', diffName: '神捕', color: '#7a3f8f', emblem: 'eagle-head' },
  { id: 'CHIEF', diffName: '总捕', color: '#b23a2e', emblem: 'official-hat' },
];

const OUTLAWS =
  '檐上飞 油里鼠 鬼手七 花翎子 铁臂猿 笑面虎 夜游神 断肠刀 赛无常 换脸张 ' +
  '过山风 水上漂 穿云燕 索命郎 玉面蛛 黑心秤 飞天蜈 三眼狼 独脚盗 血手印 ' +
  '鬼见愁 摄魂铃 无影盗 催命符 毒娘子 一阵风 讨债鬼 枯藤手 冷面佛 勾魂使 ' +
  '碎碑手 九头枭 残灯客 幽冥主 噬心魔 万里霜 赤衣煞 蚀骨仙 百变生 夺命叟';
const PIRATES = '浪里蛟 分水犀 搅浪鳅 铁篙子 夜叉李 截江虎 沉船鬼 混水鲤 独眼鲨 锁江侯 闹海孙 总瓢把子';
const RIDERS = '沙里飞 秃鹫王 断魂镖 独峰驼 黄沙怪 踏沙马 铁鞭客 狼牙箭 鬼头雕 孤烟客 落日弓 戈壁独狼';

/** Whose names tell what they look like: the only woman, and a pirate with one eye. */
const FIGURES: Readonly<Record<string, number>> = { 毒娘子: 8810, 独眼鲨: 7104 };

/** A reward, its amount in the first chapter, and what each further one adds. */
type Loot = readonly [thing: string, amount: number, gain: number];

interface Kind {
  id: number;
  name: string;
  banner: string;
  /** The chapter of the first kind that opens it; without one it opens with the function. */
  opensAfter?: number;
  outlaws: readonly string[];
  /** The figures of most of them, and of the last one of each difficulty: people, no beasts. */
  henchmen: readonly number[];
  chiefs: readonly number[];
  /** The strength of the first outlaw, and by how much each one is stronger than the last. */
  strength: number;
  gain: number;
  loot: readonly Loot[];
}

const POUCH: Loot = ['2_1304', 1, 1 / 12];

/** From one chapter to the next the outlaws grow by more than the player does in a day. */
export const KINDS: readonly Kind[] = [
  {
    id: 1,
    name: '六扇门试炼',
    banner: 'ui_banner_teal',
    outlaws: OUTLAWS.split(' '),
    henchmen: [1103, 1201, 1202, 1301, 1303, 1402],
    chiefs: [1109, 1209, 1409],
    strength: 20_000,
    gain: 1.085,
    loot: [[`2_${SOUL_SAND}`, 32, 2], ['2_1103', 3, 1 / 4], POUCH],
  },
  {
    id: 2,
    name: '水寨缉匪',
    banner: 'ui_banner_moon_blue',
    opensAfter: 10,
    outlaws: PIRATES.split(' '),
    henchmen: [1103, 1201, 1202],
    chiefs: [1209],
    strength: 60_000,
    gain: 1.22,
    loot: [['2_1102', 12, 1], ['2_1501', 2, 1 / 3], POUCH],
  },
  {
    id: 3,
    name: '大漠追凶',
    banner: 'ui_banner_dunes_orange',
    opensAfter: 40,
    outlaws: RIDERS.split(' '),
    henchmen: [1202, 1301, 1303],
    chiefs: [8953],
    strength: 480_000,
    gain: 1.09,
    loot: [['2_1305', 1, 1 / 6], ['2_1101', 16, 1], POUCH],
  },
];

const OUTLAWS_OF_DIFFICULTY = 10;

/** Only the first kind has difficulties. */
export const CHAPTERS = KINDS.flatMap(({ id: type, outlaws, henchmen, chiefs, strength, gain, loot }) =>
  outlaws.map((name, index) => {
    const isChief = index % OUTLAWS_OF_DIFFICULTY === OUTLAWS_OF_DIFFICULTY - 1 || index === outlaws.length - 1;
    const figures = isChief ? chiefs : henchmen;
    return {
      id: 100 * (type - 1) + index + 1,
      type,
      name,
      index,
      difficulty: type === 1 ? DIFFICULTIES[Math.floor(index / OUTLAWS_OF_DIFFICULTY)]?.id : undefined,
      enemy: 3201 + 10_000 * (type - 1) + index,
      figure: FIGURES[name] ?? (figures[(type + index) % figures.length] as number),
      strength: strength * gain ** index,
      level: levelOf('COPIES_BREAK') + index,
      loot: loot.map(([thing, amount, more]) => ({ thing, amount: amount + Math.floor(more * index) })),
    };
  }),
);
