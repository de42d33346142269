export const DreamItem = { ENERGY: 82001, TICKET: 82002 } as const;

/** What each charm adds to every map that is cleared with it. */
export const CHARMS = [
  { id: 82011, name: '招财符', url: 'ware_charm_gold_财', quality: 2, singleId: 0, brings: '铜钱', reward: '0_0_2000' },
  {
    id: 82012,
    name: '悟道符',
    url: 'ware_charm_jade_道',
    quality: 3,
    singleId: 2,
    brings: '求学帖',
    reward: '2_3901_1',
  },
  {
    id: 82013,
    name: '问心符',
    url: 'ware_charm_rose_心',
    quality: 4,
    singleId: 6,
    brings: '问心石',
    reward: '2_1923_1',
  },
  {
    id: 82014,
    name: '丹青符',
    url: 'ware_charm_ice_丹',
    quality: 5,
    singleId: 15,
    brings: '丹青引',
    reward: '2_1924_1',
  },
];

const NAMES =
  '荒冢 残碑 断剑 寒潭 鬼市 雾隐 枯井 孤灯 血月 忘川 幽篁 蜃楼 镜花 水月 黄粱 南柯 华胥 蝶梦 太虚 归墟'.split(' ');
const BOSS_FIGURES = [1109, 1209, 1309, 1409, 1509];

export const STAGES = NAMES.map((name, index) => ({
  id: index + 1,
  name: `${name}之梦`,
  // The first map is for a player who has only just come.
  level: index === 0 ? 28 : 40 + 6 * index,
  monsterId: 2801 + index,
  figure: BOSS_FIGURES[(index + 3) % BOSS_FIGURES.length] ?? 0,
}));

/** The first map is where every run begins. */
export const MAPS = [
  { id: 1, name: '迷途古道', type: 'FIGHT', monsterGroup: 1, doorImg: 'dream_door_fight' },
  { id: 2, name: '洗剑灵台', type: 'BUFF', monsterGroup: 2, doorImg: 'dream_door_buff' },
  { id: 3, name: '藏宝幽窟', type: 'BOX', monsterGroup: 3, doorImg: 'dream_door_box', params: '60' },
  { id: 4, name: '百鬼夜行', type: 'FIGHT', monsterGroup: 4, doorImg: 'dream_door_fight' },
];

/** The blessings last for the whole run. */
export const BLESSINGS = [
  { id: 1, effect: 'DREAM_EDGE', content: 'ATTACK:0.25', look: 'BUFF_WARCRY', emblem: 'tasselled-sword' },
  { id: 2, effect: 'DREAM_WIND', content: 'HASTE:0.3', look: 'BUFF_SWIFT', emblem: 'wingfoot' },
];
