import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

/** Where attributes for fights between players count. */
const DUELS = '英雄擂、修罗场与帮派挑战赛';

/** What the attributes do. */
const ATTRIBUTES = {
  HP: '耗尽便败下阵来。',
  ATTACK: '越高，每次出手伤害越重。',
  DEFEND: '减少受到的伤害。',
  SPEED: '身法越高，每次出手伤害越重。',
  MP: '施展功法需要消耗内力。',
  HASTE: '出手间隔更短。',
  CRITICAL: '打出暴击的机会。',
  UN_CRITICAL: '减少被暴击的机会。',
  CRIT_DAMAGE: '暴击时额外造成的伤害。',
  CRITDMG_RESIST: '降低被暴击时额外受到的伤害。',
  HIT: '抵消对手的闪避。',
  DODGE: '完全避开一击的机会。',
  BLOCK_RATE: '挡下部分伤害的机会。',
  BLOCK_VALUE: '格挡时挡下更多伤害。',
  ACCURACY: '抵消对手的格挡。',
  ACC_VALUE: '被格挡时仍能打出更多伤害。',
  DEF_PEN: '出手时无视对手的部分防御。',
  DAMAGE_BOOST: '提高招式造成的伤害。',
  DAMAGE_REDUCE: '降低受到的招式伤害。',
  RESISTANCE: '减免受到的招式伤害。',
  PHYS_DAMAGE: '提高刀剑枪棍的伤害。',
  PHYS_RESIST: '降低受到的刀剑枪棍的伤害。',
  SPELL_DAMAGE: '提高拳掌与奇门功法的伤害。',
  MAGIC_RESIST: '降低受到的拳掌与奇门功法的伤害。',
  ARENA_BOOST: `在${DUELS}中提高伤害。`,
  ARENA_REDUCE: `在${DUELS}中降低受到的伤害。`,
  PVE_BOOST: `在${DUELS}之外提高伤害。`,
  PVE_REDUCE: `在${DUELS}之外降低受到的伤害。`,
  THORNS: '受外功所伤时，将部分伤害还给对手的机会。',
  THORNS_DAMAGE: '反震时还给对手更多伤害。',
  THORNS_RESIST: '降低受到的反震伤害。',
  EXTRA_CHANCE: '命中后追加一击的机会。',
  EXTRA_DAMAGE: '提高追击的伤害。',
  EXTRA_RESIST: '降低受到的追击伤害。',
  DOT: '提高中毒、流血等持续伤害。',
  UN_DOT: '降低受到的持续伤害。',
  LIFE_HIT: '按造成的伤害恢复生命。',
  KNOCKBACK_RESIST: '抵消对手的吸血。',
  HEAL_BONUS: '施展功法或吸血时，恢复更多生命。',
  HP_REGEN: '战斗中每5秒按生命上限恢复生命。',
  CD_REDUCE: '缩短功法的冷却时间。',
  ENERGY_REGEN: '提高出手时恢复的内力。',
  MP_RESTORE_SPEED: '内力自行恢复得更快。',
  ANGER_BONUS: '积攒怒气更快。',
  EFFECT_HIT: '提高使对手陷入异常状态的机会。',
  UN_EFFECT_HIT: '降低自己陷入异常状态的机会。',
  SHIELD_ADDITION: '提高护盾所能吸收的伤害。',
  XIAKE_BOOST: '提高同行侠客的伤害。',
  UN_XIAKE_BOOST: '降低受到的侠客伤害。',
  BING_BOOST: '提高寒冰伤害。',
  HUO_BOOST: '提高烈火伤害。',
  XUAN_BOOST: '提高玄气伤害。',
  DU_BOOST: '提高毒劲伤害。',
};

export default rows(HelpConfigLO, [
  ...Object.entries(ATTRIBUTES).map(([type, content]) => ({ id: `${type}_ATTR`, desc: '属性', content })),
  { id: 'BACKPACK_HELP', desc: '行囊', content: '所得之物都收在行囊中。<br/>轻点物品可查看来处与用途。' },
  {
    id: 'ARENA_HELP',
    desc: '英雄擂',
    content:
      '向榜上高手递帖切磋，胜者得积分，败者失积分。<br/>他人来犯而不敌，可凭战报复仇一次。<br/>每周一重开榜单，名次奖励以邮件奉上。',
  },
  { id: 'TOWER_HELP', desc: '试炼塔', content: '逐层挑战，每五层有强敌守着宝箱。每日可按昨日所登层数领奖。' },
]);
