import { figureOf } from '../hang/mainLine';

export const Item = { JADE: 6621, TOKEN: 6622 } as const;
/** How many tokens the player has again at midnight. */
export const TOKENS_A_DAY = 3;

type Level = [name: string, days: number, mapId: string, ...intro: string[]];

const LINES: Level[] = [
  ['青竹小径', 2, 'zhulin', '晨雾未散，竹影婆娑。', '你整好行装，踏上了第一段旅程。'],
  ['杏花烟雨', 4, 'jiangnan', '杏花春雨，江南水暖。', '船家说，前面的渡口近来不太平。'],
  ['驼铃古道', 8, 'damo', '黄沙漫天，驼铃声远。', '传闻沙海深处，藏着前朝的宝藏。'],
  ['雪岭寒关', 6, 'xueling', '朔风如刀，雪没马蹄。', '关上的灯火，已经三日未亮。'],
  ['葬剑幽谷', 7, 'jianzhong', '万剑插地，鸦雀无声。', '谷底传来一声剑鸣，似在唤人。'],
  ['云海栈道', 8, 'yunhai', '脚下云涛翻涌，前路只容一人。', '云中忽有人声，却不见人影。'],
  ['桃源秘境', 8, 'zhulin', '穿过山洞，落英缤纷。', '此间的人，却不知今夕何夕。'],
  ['沉沙古城', 9, 'damo', '风沙退去，露出半座城门。', '城里亮着灯，却没有一个人影。'],
  ['玄冰绝顶', 10, 'xueling', '天地一白，呵气成霜。', '传说峰顶有人，守着一炉不灭的火。'],
  ['天外仙宫', 10, 'yunhai', '石阶尽头，宫阙浮于云上。', '门自己开了。'],
];

export interface SampleLevel {
  id: number;
  name: string;
  days: number;
  mapId: string;
  intro: string[];
}

export const LEVELS: readonly SampleLevel[] = LINES.map(([name, days, mapId, ...intro], index) => {
  return { id: index + 1, name, days, mapId, intro };
});

export const bossId = (level: number) => 22_000 + 100 * level;
/** The monster that stands in the way on that day. */
export const monsterId = (level: number, day: number) => bossId(level) + day;

interface SampleEvent {
  type: string;
  text: string[];
  exp?: number;
  rewards?: string;
  /** On the map: a picture, or a row of `RoleSkinLO`; without one it is met in passing. */
  picture?: string;
  /** How it is announced, and how good it is. */
  fortune?: [text: string, quality: number];
  /** The share of the life that it heals. */
  healing?: number;
}

const EVENTS: SampleEvent[] = [
  {
    type: 'BOX',
    text: ['草丛里有一片新翻的土。', '泥土下露出一只旧木箱。', '箱子没有上锁，你收起了里面的东西。'],
    exp: 20,
    rewards: `2_${Item.JADE}_20,0_1_50`,
    fortune: ['小吉', 3],
  },
  {
    type: 'BOX',
    text: ['断桥边停着一辆无主的货车。', '车上还剩下一箱没被搬走的货物。'],
    exp: 20,
    rewards: `2_${Item.JADE}_30,2_1103_10`,
    fortune: ['吉', 4],
  },
  {
    type: 'BOX',
    text: ['一只铜箱半埋在土里，刻着前朝的年号。', '锁早已锈断，箱中宝光流转！'],
    exp: 30,
    rewards: `2_${Item.JADE}_60,0_1_200,2_1922_1`,
    fortune: ['大吉', 5],
  },
  {
    type: 'REWARD',
    text: ['路过的镖师认出了你，硬塞给你一包盘缠。'],
    exp: 10,
    rewards: '0_1_80',
    fortune: ['小吉', 3],
  },
  {
    type: 'REWARD',
    text: ['一位采药人扭伤了脚。', '你送他下山，他把背篓里的宝贝都给了你。'],
    exp: 25,
    rewards: `2_${Item.JADE}_25,2_1922_1`,
    picture: '207',
    fortune: ['吉', 4],
  },
  {
    type: 'REWARD',
    text: ['你捡到一枚磨得发亮的旧铜钱。'],
    exp: 5,
    rewards: '0_1_20',
    fortune: ['平', 2],
  },
  {
    type: 'TREATMENT',
    text: ['山泉清冽，你喝了个饱。', '歇过片刻，精神好了许多。'],
    exp: 10,
    healing: 0.2,
    picture: 'petdungeon_spring',
    fortune: ['小吉', 3],
  },
  {
    type: 'TREATMENT',
    text: ['破庙里住着一位游方郎中。', '他替你裹好伤口，分文不取。'],
    exp: 15,
    healing: 0.35,
    picture: '211',
    fortune: ['大吉', 5],
  },
  {
    type: 'BUFF',
    text: ['石壁上刻着几行残缺的口诀。', '你反复揣摩，领悟了“$1”。'],
    exp: 20,
    picture: 'petdungeon_tablet',
    fortune: ['吉', 4],
  },
  {
    type: 'BUFF',
    text: ['隐士抚须而笑，传了你“$1”。'],
    exp: 20,
    picture: '212',
    fortune: ['大吉', 5],
  },
  { type: 'MONSTER', text: ['林中窜出一条黑影。', '“留下买路钱！”'], exp: 60, rewards: `2_${Item.JADE}_15,0_1_60` },
  {
    type: 'MONSTER',
    text: ['有人已经跟了你一路。', '你一回头，他便不再躲了。'],
    exp: 60,
    rewards: `2_${Item.JADE}_20`,
  },
  {
    type: 'MONSTER',
    text: ['前方的路被滚木挡住了。', '滚木后面，有人在笑。'],
    exp: 70,
    rewards: `2_${Item.JADE}_20,2_1103_5`,
    fortune: ['凶', 1],
  },
  {
    type: 'MONSTER_BUFF',
    text: ['一只宝箱摆在路中央，旁边坐着一个人。', '他站起身来，拍了拍身上的土。'],
    exp: 80,
    rewards: `2_${Item.JADE}_30`,
    fortune: ['吉', 4],
  },
  {
    type: 'MONSTER_BUFF',
    text: ['石门前的守卫睁开了眼睛。', '“百年了，终于有人来取它。”'],
    exp: 90,
    rewards: `2_${Item.JADE}_40,0_1_100`,
    fortune: ['大吉', 5],
  },
];

export const SAMPLE_EVENTS = EVENTS.map((event, index) => ({ ...event, id: index + 1 }));

/** What a day brings, over and over; the last kinds are the hardest. */
const DAYS = [
  ['BOX', 'MONSTER', 'BUFF'],
  ['REWARD', 'MONSTER_BUFF', 'TREATMENT'],
  ['BOX', 'MONSTER', 'TREATMENT'],
  ['REWARD', 'BUFF', 'MONSTER'],
  ['TREATMENT', 'MONSTER_BUFF', 'REWARD', 'BOX'],
];

/** The events of a day: each level brings others. */
export function eventsOf(level: number, day: number): number[] {
  return (DAYS[(day - 1) % DAYS.length] ?? []).map((type, place) => {
    const ofType = SAMPLE_EVENTS.filter((event) => event.type === type);
    return ofType[(level + day + place) % ofType.length]?.id ?? 1;
  });
}

export const figureOfLevel = (level: number, kind: number) => figureOf(1 + ((level - 1) % 4), kind);

/** The martial arts that a run can begin with. */
export const SKILLS = [1, 2, 3, 4, 5, 6, 7, 13, 14, 18];
/** The lineup that fights with one of them. */
export const schoolId = (skillId: number) => 24_000 + skillId;
