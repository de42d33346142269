import { levelOf } from '#sandbox/functions/levels';
export const OPENING_LEVEL = levelOf('WEAPON');
export const MAX_LEVEL = 20;
/** The weapon levels at which its skill reaches its first, second … level. */
export const SKILL_STEPS = [1, 5, 10, 15, 20];

/** The item that pays for draws, and the row of goods that sells it. */
export const TICKET = 5601;

/** How a weapon flies, and the element with which it strikes. */
export const STYLES = {
  leaf: { element: 'XUAN', force: '玄劲', cooldownMs: 6000 },
  nail: { element: 'DU', force: '毒劲', cooldownMs: 7500 },
} as const;

type Style = keyof typeof STYLES;

const LIST: [name: string, quality: number, icon: string, style: Style, skill: string, desc: string][] = [
  ['柳叶镖', 2, 'ware_falling-leaf_steel', 'leaf', '柳叶穿风', '薄如柳叶，去势无声。'],
  ['透骨钉', 3, 'barbed-nails', 'nail', '入骨三分', '三寸寒铁，专破护体真气。'],
  ['疾雨针匣', 4, 'quiver', 'nail', '疾雨打窗', '机括一响，满室银光。'],
  ['金钱镖', 2, 'two-coins', 'leaf', '钱落如雨', '磨利了边的铜钱，随手便是杀招。'],
  ['铁蒺藜', 2, 'caltrops', 'nail', '步步荆棘', '四角皆刺，落地必有一刺朝天。'],
  ['袖里箭', 2, 'broadhead-arrow', 'leaf', '袖底乾坤', '藏于袖中，抬手即发。'],
  ['燕尾镖', 3, 'flying-dagger', 'leaf', '飞燕回翔', '尾分两叉，去而复返。'],
  ['梅花针', 3, 'needle-fan', 'nail', '寒梅吐蕊', '五针连发，伤处状若梅花。'],
  ['流星绳镖', 3, 'rope-dart', 'leaf', '流星赶月', '丈二软索，收发由心。'],
  ['回风轮', 4, 'chakram', 'leaf', '回风落雁', '轮转如月，风过无痕。'],
  ['玄霜寒针', 4, 'ice-spear', 'nail', '冰封百脉', '以雪岭玄冰淬成，触之血凝。'],
  ['霹雳雷珠', 4, 'sparky-bomb', 'leaf', '平地惊雷', '火器匠人三代不传之秘。'],
  ['追魂飞刀', 5, 'thrown-knife', 'leaf', '一刀追魂', '红绸未落，胜负已分。'],
  ['重台金莲', 5, 'ware_lotus-flower_gold', 'nail', '莲开重台', '花中又见花，瓣瓣夺命。'],
  ['七星镖', 5, 'sharp-shuriken', 'leaf', '北斗连珠', '七镖按北斗方位而至，避无可避。'],
  ['丹凤羽', 6, 'spear-feather', 'leaf', '百鸟朝凤', '羽落如焰，十步之内无处可避。'],
  ['天罗星轮', 6, 'whirlpool-shuriken', 'nail', '天罗地网', '天外陨铁所铸，出手如星河倒悬。'],
];

export const WEAPONS = LIST.map(([name, quality, icon, style, skill, desc], index) => ({
  id: index + 1,
  name,
  quality,
  icon,
  style,
  skill,
  desc,
}));

/** The draw brings a new weapon whole; of these the mall sells fragments, so that patience makes one, too. */
export const SOLD_IN_PIECES = WEAPONS.filter(({ name }) => name === '七星镖' || name === '天罗星轮');

export type Weapon = (typeof WEAPONS)[number];

/** The name of the duel that shows a weapon; the best have none, so that they stay a surprise. */
export const previewOf = ({ id, quality }: Weapon) => (quality < 6 ? `DartsPreview_${id}` : '');

export const skillTagOf = (id: number) => `ANQI_${id}`;
export const battleSkillOf = (id: number, level: number) => `ANQI_${id}_${level}`;
/** What a skill adds to the strike of its element. */
export const powerOf = (quality: number, skillLevel: number) => (2 * (quality - 1) + skillLevel - 1) / 10;

export const SKILL_LEVELS = WEAPONS.flatMap((weapon) => SKILL_STEPS.map((_, index) => ({ weapon, level: index + 1 })));
