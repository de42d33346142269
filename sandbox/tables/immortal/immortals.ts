import { levelOf } from '#sandbox/functions/levels';
export const IMMORTAL_LEVEL = levelOf('IMMORTAL');
export const MAX_FAVOUR = 40;
/** The card that invites an immortal. */
export const VISITING_CARD = 1510;
/** Favour points of a gift whose row names none. */
export const PLAIN_FAVOUR = 10;

/** A portrait is painted on the colour that its name speaks of. */
const COLOR_WORDS = { 2: 'blue', 3: 'purple', 4: 'orange', 5: 'red', 6: 'gold' };

/** Immortals act in turn: one whose skill always works leaves the others time to act. */
const REST = 8;

/** Skills: name, emblem, the passive's type and phases, and its content and words at a level. */
const mend = (name: string, emblem: string) => ({
  name,
  emblem,
  type: 'BE_HIT_RECOVER_HP',
  phases: ['EFFECT_DEFENCE'],
  cd: REST * 1000,
  content: (level: number) => `${(2 + level) / 100}`,
  desc: (level: number) => `受击时回复${2 + level}%生命，每${REST}秒一次。`,
});
const pierce = (name: string, emblem: string) => ({
  name,
  emblem,
  type: 'IGNORE_DEFEND',
  phases: ['EFFECT_START'],
  cd: REST * 1000,
  content: (level: number) => `${(3 + level) / 10}`,
  desc: (level: number) => `出招时无视目标${(3 + level) * 10}%的防御，每${REST}秒一次。`,
});
const curse = (name: string, emblem: string, buff: string, effect: string) => ({
  name,
  emblem,
  type: 'PRO_CAST_BUFF_SELF',
  phases: ['EFFECT_END'],
  cd: 0,
  content: (level: number) => `${(2 + level) / 10},false,${buff}`,
  desc: (level: number) => `命中时有${(2 + level) * 10}%几率使目标${effect}。`,
});

/** The immortals of the sample tables. The id is also the figure's; an invitation asks for `cards` and `level`. */
export const IMMORTALS = (
  [
    ['洛水仙', 4, 'luoshui_jian_nv', 0, 0, mend('凌波回春', 'lotus'), '翩若惊鸿，所过之处枯木逢春。'],
    [
      '云中君',
      5,
      'yunzhong_quan_nv',
      5,
      60,
      curse('云中惊雷', 'lightning-storm', 'STUN', '眩晕1.5秒'),
      '云起雷动，闻者失魂。',
    ],
    ['醉莲剑仙', 5, 'qinglian_jian_nan', 5, 70, pierce('醉踏青莲', 'sword'), '斗酒之后，剑气上通星斗。'],
    ['采药姑', 2, 'caiyao_quan_nv', 1, 0, mend('百草续命', 'herb'), '背篓里总有一味救命的药。'],
    [
      '湘夫人',
      3,
      'xiangjiang_dao_nv',
      2,
      0,
      curse('湘灵鼓瑟', 'wind', 'SILENCE', '沉默3秒'),
      '曲终人不见，江上数峰青。',
    ],
    ['赤松子', 3, 'chisong_qiang_nan', 2, 55, pierce('赤松真火', 'fire'), '入火不焚，金石为开。'],
    ['广寒仙子', 4, 'guanghan_jian_nv', 3, 80, curse('广寒清辉', 'ice', 'STUN', '眩晕1.5秒'), '月色所及，万籁俱寂。'],
    ['九天玄女', 6, 'xuantian_qiang_nv', 10, 140, pierce('九天兵符', 'dragon'), '授兵符于黄帝，战无不克。'],
  ] as const
).map(([name, quality, figure, cards, level, skill, skillDesc], index) => {
  return {
    id: 7501 + index,
    name,
    quality,
    figure: `${figure}_${COLOR_WORDS[quality]}`,
    cards,
    level,
    skill,
    skillDesc,
  };
});

export const SKILL_LEVELS = [1, 2, 3, 4, 5];
