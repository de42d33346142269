import { rows } from '#tables/core/TableWriter';
import { PetDungeonBuffConfigLO } from '#tables/petDungeon/PetDungeonBuffConfigLO';

type Buff = [name: string, emblem: string, quality: number, desc: string, attrs: Record<string, number>];

const BUFFS: Buff[] = [
  ['饱餐', 'bowl-of-rice', 2, '攻击提高60点', { ATTACK: 60 }],
  ['小憩', 'campfire', 2, '生命上限提高800点', { HP: 800 }],
  ['竹甲', 'bamboo', 2, '防御提高20点', { DEFEND: 20 }],
  ['磨剑', 'sword-wound', 3, '攻击提高120点', { ATTACK: 120 }],
  ['山泉', 'water-splash', 3, '生命上限提高1600点', { HP: 1600 }],
  ['龟息', 'turtle', 3, '防御提高40点', { DEFEND: 40 }],
  ['凝神', 'meditation', 4, '暴击提高8%', { CRITICAL: 0.08 }],
  ['铁布衫', 'mail-shirt', 4, '伤害减免提高6%，防御提高40点', { DAMAGE_REDUCE: 0.06, DEFEND: 40 }],
  ['血战', 'bloody-sword', 4, '攻击提高200点，防御降低20点', { ATTACK: 200, DEFEND: -20 }],
  ['九牛之力', 'buffalo-head', 5, '攻击提高240点，生命上限提高2400点', { ATTACK: 240, HP: 2400 }],
  ['物我两忘', 'inner-self', 5, '攻击提高160点，暴击提高10%，防御提高40点', { ATTACK: 160, CRITICAL: 0.1, DEFEND: 40 }],
];

export default rows(
  PetDungeonBuffConfigLO,
  BUFFS.map(([name, emblem, quality, desc, attrs], index) => ({
    id: index + 1,
    name,
    desc,
    icon: `skill_${emblem}`,
    minBuffIcon: `tiny_${emblem}`,
    quality,
    attrs,
  })),
);
