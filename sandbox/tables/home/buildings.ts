import type { AttrValue } from '#model/attribute/AttrValue';
import { SOILS } from './crops';

export const HomeItem = { ORE: 62_001, TEA: 62_002 } as const;
export const MAX_HOUSE_LEVEL = 30;
export const HALL = 1;
export const FURNACE = 2;
export const FIELD = 3;
export const MINE = 7;
export const TEA_GARDEN = 8;
/** How long things gather before a store is full. */
export const STORE_SECONDS = 8 * 3600;
export const LEVELS = Array.from({ length: MAX_HOUSE_LEVEL }, (_, index) => index + 1);
/** Copper that the shrine sends each hour at level 1. */
export const INCENSE_MONEY = 8888;
/** How many times as much a building gives at a level as at the first. */
export const growthAt = (level: number) => 1 + 0.25 * (level - 1);
/** The share of a batch's time that the furnace saves at a level. */
export const haste = (level: number) => (2 * (level - 1)) / 100;
/** The buildings look larger from these levels on. */
const GROWS_AT = [1, 11, 21];

/** What a kind of building is: each is one line of the sample, and all its rows follow from it. */
interface House {
  id: number;
  /** The stem of its pictures: `home_<picture>_1` to 3. */
  picture: string;
  names: readonly [string, string, string];
  describe: string;
  /** Where it stands; its number when left out. */
  position?: number;
  copies?: number;
  clientType?: string;
  /** One unit of what it yields, how many at level 1, and the seconds that a unit takes. */
  yields?: { thing: string; amount: number; seconds: number };
  /** The level of the hall that opens it. */
  hallLevel?: number;
  /** The price, in copper. */
  price: number;
  furniture?: readonly (readonly [name: string, icon: string, desc: string])[];
  /** The attributes that each level brings. */
  attrs?: readonly AttrValue[];
  /** Granted from these levels on. */
  privileges?: Readonly<Record<number, number>>;
  /** What it does besides, from these levels on. */
  gains?: { name: string; from: Readonly<Record<number, string>> };
  companions?: readonly number[];
  mallId?: string;
  /** A function that it has to do with, for a button in its window. */
  leadsTo?: string;
}

export const HOUSES: readonly House[] = [
  {
    id: HALL,
    picture: 'hall',
    names: ['议事厅', '聚贤厅', '凌云殿'],
    describe: '一派之首，万事由此而定。议事厅升得越高，门派中能营造的越多。',
    clientType: 'YI_SHI_TING',
    yields: { thing: '0_0', amount: 600, seconds: 300 },
    price: 0,
    furniture: [
      ['太师椅', 'wooden-chair', '坐得越稳，话说得越重。'],
      ['八仙桌', 'round-table', '八方来客，同桌便是朋友。'],
      ['紫铜香炉', 'incense', '一炷香的工夫，够议定一桩大事。'],
    ],
    attrs: [{ type: 'HP', value: 800 }],
    companions: [6, 12, 3],
    mallId: 'MALL_COPPER',
  },
  {
    id: FURNACE,
    picture: 'furnace',
    names: ['炼丹房', '丹霞阁', '九转丹宫'],
    describe: '一炉文武火，三分草木，七分耐性。',
    clientType: 'ELIXIR',
    gains: {
      name: '每炉省时',
      from: Object.fromEntries(LEVELS.map((level) => [level, `${Math.round(100 * haste(level))}%`])),
    },
    hallLevel: 3,
    price: 60_000,
    furniture: [
      ['青铜丹鼎', 'cauldron', '三足两耳，吞得下百草。'],
      ['药柜', 'ware_bookshelf_wood_药', '一百零八格，格格有名有姓。'],
    ],
    companions: [8, 10, 5],
  },
  {
    id: FIELD,
    picture: 'farm',
    names: ['灵田', '灵田', '灵田'],
    describe: '山泉引作渠，种下的是草药，收获的是光阴。',
    clientType: 'PLANT',
    gains: { name: '可种灵田', from: Object.fromEntries(SOILS.map(({ level, soils }) => [level, `${soils}块`])) },
    hallLevel: 2,
    price: 30_000,
  },
  {
    id: 4,
    picture: 'tower',
    names: ['招贤楼', '迎客楼', '摘星楼'],
    describe: '登楼一呼，四方豪杰来投。楼越高，越能遇见绝世功法。',
    clientType: 'TOWER',
    hallLevel: 5,
    price: 120_000,
    furniture: [
      ['迎客灯', 'lantern-flame', '灯不灭，门不关。'],
      ['琉璃花瓶', 'porcelain-vase', '插一枝梅，等一个人。'],
    ],
    privileges: { 3: 62_001, 10: 62_002 },
    gains: { name: '五星概率', from: { 1: '+0%', 3: '+1%', 10: '+3%' } },
    leadsTo: 'MARTIAL_ARTS_LOTTERY_ENTER',
  },
  {
    id: 5,
    picture: 'drill',
    names: ['演武场', '演武堂', '百战台'],
    describe: '晨钟未响，拳脚先到。弟子们的喝声能传出三里地。',
    clientType: 'DRILL',
    hallLevel: 6,
    price: 150_000,
    furniture: [
      ['兵器架', 'crossed-swords', '十八般兵器，样样磨得出光。'],
      ['牛皮战鼓', 'drum', '鼓声一响，弟子便忘了疼。'],
    ],
    attrs: [{ type: 'ATTACK', value: 120 }],
  },
  {
    id: 6,
    picture: 'treasury',
    names: ['藏宝阁', '多宝阁', '天工宝库'],
    describe: '库中添一件，江湖少一件。宝匣里的东西也会更丰厚。',
    clientType: 'TREASURY',
    hallLevel: 8,
    price: 200_000,
    furniture: [
      ['多宝架', 'curio-shelf', '摆得下天下奇珍。'],
      ['机关锁', 'padlock', '神偷见了，也要叹一口气。'],
    ],
    privileges: { 2: 62_011, 8: 62_012, 15: 62_013 },
    gains: { name: '宝匣加成', from: { 1: '无', 2: '一种', 8: '两种', 15: '三种' } },
    leadsTo: 'TREASURE_BOX',
  },
  {
    id: MINE,
    picture: 'mine',
    names: ['矿场', '赤铁矿场', '寒铁矿场'],
    describe: '采山中之铁，铸门派之基。每隔片刻，便有一车矿石下山。',
    copies: 3,
    yields: { thing: `2_${HomeItem.ORE}`, amount: 4, seconds: 300 },
    hallLevel: 1,
    price: 5000,
    furniture: [
      ['矿车', 'mine-wagon', '一车铁，半车汗。'],
      ['矿灯', 'ware_lantern-flame_steel', '照得见矿脉，也照得见回家的路。'],
    ],
    companions: [7, 2, 6],
  },
  {
    id: TEA_GARDEN,
    picture: 'tea',
    names: ['茶园', '云雾茶园', '仙毫茶园'],
    describe: '东岸向阳，云雾养茶。以茶待客，也以茶养心。',
    copies: 2,
    yields: { thing: `2_${HomeItem.TEA}`, amount: 3, seconds: 300 },
    hallLevel: 2,
    price: 20_000,
    furniture: [
      ['竹茶篓', 'basket', '清明前的嫩芽，只装这一篓。'],
      ['紫砂壶', 'ware_teapot_wood', '养了二十年，倒白水也有茶香。'],
    ],
    companions: [8, 5, 4],
  },
  {
    id: 9,
    picture: 'forge',
    names: ['铸剑坊', '百炼坊', '神兵山庄'],
    describe: '炉火十年不熄，只为等一块好铁。',
    yields: { thing: '2_1104', amount: 2, seconds: 600 },
    hallLevel: 4,
    price: 80_000,
    furniture: [
      ['铁砧', 'anvil', '千锤之下，不肯低头。'],
      ['风箱', 'bellows', '一推一拉，炉火便有了脾气。'],
    ],
    attrs: [{ type: 'DEFEND', value: 50 }],
    companions: [2, 3, 11],
  },
  {
    id: 101,
    picture: 'shrine',
    names: ['财神殿', '招财殿', '聚宝殿'],
    describe: '香火不断，财源不绝。殿前的猫儿，据说也通人性。',
    position: 10,
    clientType: 'SHRINE',
    gains: {
      name: '香火钱',
      from: Object.fromEntries(LEVELS.map((level) => [level, `${INCENSE_MONEY * growthAt(level)}/时`])),
    },
    hallLevel: 4,
    price: 66_666,
  },
  {
    id: 11,
    picture: 'inn',
    names: ['客栈', '湖畔客栈', '醉湖楼'],
    describe: '湖畔一盏灯，留得江湖客。赏钱多少，全看掌柜的笑脸。',
    yields: { thing: '0_0', amount: 400, seconds: 300 },
    hallLevel: 1,
    price: 10_000,
    furniture: [
      ['酒坛', 'ware_jar_wood_酒', '埋得越久，故事越多。'],
      ['灯笼', 'asian-lantern', '夜里赶路的人，都认得它。'],
    ],
    companions: [9, 1, 4],
  },
];

/** The three looks of a building begin at these levels. */
export function looksOf({ picture, names }: House) {
  return GROWS_AT.map((level, stage) => ({ level, icon: `home_${picture}_${stage + 1}`, name: names[stage] }));
}

/** Pieces of furniture come with these levels of their building: the last one later than the others. */
export const PIECE_LEVELS = { first: 1, last: 3 } as const;

/** What a piece is made of decides what it costs. */
export const MATERIALS = [
  { name: 'WOOD', thing: '0_0', price: 1500 },
  { name: 'IRON', thing: `2_${HomeItem.ORE}`, price: 2 },
  { name: 'CLAY', thing: `2_${HomeItem.TEA}`, price: 2 },
] as const;

/** The levels of a piece of furniture begin with that of the building which brings it. */
export const furnitureTrack = (material: number, from: number) => `${MATERIALS[material]?.name}_${from}`;

/** How far a piece can be raised in a building of that level: twice at each. */
export const furnitureLimit = (from: number, level: number) => 2 * (level - from + 1) + 1;

/** The time that a level takes: half a minute at first, and half a day at last. */
export const secondsOfLevel = (level: number) => Math.round(30 * level ** 2.2);

/** Levels of a building that each open a place for a companion. */
export const PLACE_LEVELS = [1, 3, 8, 15, 24];

/** The guide that shows where a kind of building stands. */
export const guideTo = (id: number) => 62_000 + id;

/** Guides that the homestead's tasks call for. */
export const HomeGuide = { BUILD: 62_201, RAISE_HALL: 62_202, HARVEST: 62_203, STATION: 62_204 } as const;

/** How long a rented queue stays. */
export const HIRED_MINUTES = 2 * 24 * 60;

export const hallCondition = (level: number) => `HALL_${level}`;
