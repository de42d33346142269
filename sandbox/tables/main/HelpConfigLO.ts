import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

/** What the attributes do. */
const ATTRIBUTES = {
  HP: '耗尽便败下阵来。',
  ATTACK: '越高，每次出手伤害越重。',
  DEFEND: '减少受到的伤害。',
  SPEED: '身法高者先出手。',
  MP: '施展武学需要消耗内力。',
  HASTE: '出手间隔更短。',
  CRITICAL: '打出暴击的机会。',
  UN_CRITICAL: '减少被暴击的机会。',
  CRIT_DAMAGE: '暴击时额外造成的伤害。',
  HIT: '抵消对手的闪避。',
  DODGE: '完全避开一击的机会。',
  BLOCK_RATE: '挡下部分伤害的机会。',
  DEF_PEN: '出手时无视对手的部分防御。',
  DAMAGE_BOOST: '提高造成的全部伤害。',
  DAMAGE_REDUCE: '降低受到的全部伤害。',
  LIFE_HIT: '按造成的伤害恢复生命。',
};

export default rows(HelpConfigLO, [
  ...Object.entries(ATTRIBUTES).map(([type, content]) => ({ id: `${type}_ATTR`, desc: '属性', content })),
  { id: 'BACKPACK_HELP', desc: '行囊', content: '所得之物都收在行囊中。<br/>轻点物品可查看来处与用途。' },
  {
    id: 'ARENA_HELP',
    desc: '论剑',
    content:
      '向榜上高手递帖切磋，胜者得积分，败者失积分。<br/>他人来犯而不敌，可凭战报复仇一次。<br/>每周一重开榜单，名次奖励以信笺奉上。',
  },
  { id: 'TOWER_HELP', desc: '试炼塔', content: '逐层而上，层层皆有守关之人。' },
]);
