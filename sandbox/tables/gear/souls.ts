import { levelOf } from '#sandbox/functions/levels';
/** The player level that opens the artifact souls. */
export const SOUL_LEVEL = levelOf('EQUIPMENT');
/** The items that souls are refined and washed with. */
export const SOUL_SAND = 7401;
export const SOUL_DEW = 7402;

export const SOUL_SLOTS = [
  { type: 'WEAPON', name: '兵刃', noun: '剑魄', icon: 'relic-blade', attr: 'ATTACK' },
  { type: 'HELMET', name: '头盔', noun: '盔魂', icon: 'plumed-helmet', attr: 'DEFEND' },
  { type: 'ARMOR', name: '战甲', noun: '甲魂', icon: 'lamellar', attr: 'HP' },
  { type: 'SHIELD', name: '盾牌', noun: '盾灵', icon: 'round-shield', attr: 'DEFEND' },
  { type: 'GLOVE', name: '手甲', noun: '拳意', icon: 'gauntlet', attr: 'ATTACK' },
  { type: 'SHOES', name: '战靴', noun: '履灵', icon: 'leather-boot', attr: 'HP' },
  { type: 'SHOULDER', name: '肩甲', noun: '肩魂', icon: 'shoulder-armor', attr: 'DEFEND' },
  { type: 'WRISTBAND', name: '护腕', noun: '腕灵', icon: 'bracers', attr: 'ATTACK' },
  { type: 'BELT', name: '腰带', noun: '带魂', icon: 'black-belt', attr: 'HP' },
  { type: 'PANTS', name: '胫甲', noun: '胫灵', icon: 'armored-pants', attr: 'DEFEND' },
  { type: 'NECKLACE', name: '项链', noun: '链魄', icon: 'gem-necklace', attr: 'HP' },
  { type: 'JEWELRY', name: '宝珠', noun: '珠光', icon: 'crystal-ball', attr: 'ATTACK' },
] as const;

/** What single pieces are called after, by quality from 1. */
export const SOUL_SERIES = ['青竹', '寒铁', '紫电', '流云', '赤霄'];

type Bonus = readonly [attr: string, name: string, share: number];

interface Suit {
  type: string;
  name: string;
  quality: number;
  /** Places in `SOUL_SLOTS`. */
  slots: number[];
  /** What two, four and six pieces bring. */
  bonuses: Bonus[];
}

export const SOUL_SUITS: Suit[] = [
  {
    type: 'SHUANG',
    name: '霜华',
    quality: 4,
    slots: [0, 1, 2, 3, 4, 5],
    bonuses: [
      ['HIT', '命中', 0.02],
      ['CRITICAL', '暴击', 0.03],
      ['DAMAGE_BOOST', '伤害加成', 0.04],
    ],
  },
  {
    type: 'YAN',
    name: '赤焰',
    quality: 5,
    slots: [6, 7, 8, 9, 10, 11],
    bonuses: [
      ['CRITICAL', '暴击', 0.03],
      ['CRIT_DAMAGE', '暴击伤害', 0.06],
      ['EXTRA_CHANCE', '追击', 0.05],
    ],
  },
  {
    type: 'XU',
    name: '太虚',
    quality: 6,
    slots: [0, 2, 4, 6, 8, 10],
    bonuses: [
      ['DODGE', '闪避', 0.03],
      ['DAMAGE_REDUCE', '伤害减免', 0.05],
      ['DAMAGE_BOOST', '伤害加成', 0.08],
    ],
  },
];

/** The skills of single pieces from the third quality up, by their names. */
export const SOUL_SKILLS: Record<string, Bonus> = {
  锋芒毕露: ['CRITICAL', '暴击', 0.004],
  不动如山: ['BLOCK_RATE', '格挡', 0.004],
  飞鸿踏雪: ['DODGE', '闪避', 0.004],
  饮血归元: ['LIFE_HIT', '吸血', 0.003],
};

/** Rows of `EquipmentBaseConfigLO`: a single piece by its quality, a suit's by the suit's place. */
export const singleIdOf = (quality: number, slot: number): number => 100 * quality + slot + 1;
export const suitPieceIdOf = (suit: number, slot: number): number => 1000 + singleIdOf(suit + 1, slot);
export const skillTagOf = (tag: string, level: number): string => JSON.stringify({ [`SOUL_${tag}`]: level });
