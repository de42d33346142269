/** What a sample martial art does beside its skill: a row of its own, and the words that tell the player. */
export interface ArtPassive {
  type: string;
  phases?: string[];
  content: string;
  /** ms */
  cd?: number;
  desc: string;
}

/** By the id of the martial art. */
export const ART_PASSIVES: Readonly<Record<number, ArtPassive>> = {
  1: {
    type: 'PRO_EXTRA_DAMAGE',
    phases: ['EFFECT_END'],
    content: '0.3',
    desc: '每次命中有30%几率追加一剑。',
  },
  2: { type: 'IGNORE_DEFEND', phases: ['EFFECT_START'], content: '0.3', desc: '无视目标30%的防御。' },
  3: {
    type: 'PRO_CAST_BUFF_SELF',
    phases: ['EFFECT_END'],
    content: '0.25,false,STUN',
    desc: '每次命中有25%几率使目标眩晕1.5秒。',
  },
  4: {
    type: 'SPLASH_DAMAGE',
    phases: ['EFFECT_ADJUST'],
    content: '0.5,ENEMIES,0.2',
    desc: '每次命中有50%几率以20%的伤害波及所有敌人。',
  },
  5: {
    type: 'PRO_CAST_BUFF_SELF',
    phases: ['EFFECT_END'],
    content: '0.4,false,SILENCE',
    desc: '每次命中有40%几率使目标沉默3秒。',
  },
  6: { type: 'SUCK_MP', phases: ['EFFECT_ADJUST'], content: '60', desc: '每次命中吸取目标60点内力。' },
  7: {
    type: 'ADD_PER_DAMAGE_TARGET_LOSE_HP_PER',
    phases: ['EFFECT_ADJUST'],
    content: '0.1,0.06,0.5',
    desc: '目标每损失10%生命，伤害提高6%，最多50%。',
  },
  8: {
    type: 'CRIT_CAST_BUFF_SELF',
    phases: ['EFFECT_END'],
    content: '1,true,WARCRY',
    cd: 8000,
    desc: '暴击后攻击提高20%，持续8秒。',
  },
  11: {
    type: 'DODGE_AND_CAST_BUFF_SELF',
    content: '0.35,LIGHT_FEET',
    cd: 6000,
    desc: '敌人出招时，有35%几率轻身提气，闪避提高30%，持续3秒。',
  },
  12: {
    type: 'BE_HIT_RECOVER_HP',
    phases: ['EFFECT_DEFENCE'],
    content: '0.02',
    cd: 5000,
    desc: '受击时回复2%生命，每5秒一次。',
  },
  27: { type: 'DODGE', content: '0.25', cd: 8000, desc: '敌人近身出招时，有25%几率掠至其身后反击。' },
  28: { type: 'DODGE', content: '0.4', cd: 7000, desc: '敌人近身出招时，有40%几率掠至其身后反击。' },
  34: { type: 'DODGE', content: '0.6', cd: 6000, desc: '敌人近身出招时，有60%几率掠至其身后反击。' },
};
