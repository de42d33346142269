import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { rows } from '#tables/core/TableWriter';

const BASE = { HP: '生命', ATTACK: '攻击', DEFEND: '防御', SPEED: '身法', MP: '内力' };
const RATES = {
  HASTE: '急速',
  CRITICAL: '暴击',
  UN_CRITICAL: '抗暴',
  CRIT_DAMAGE: '暴击伤害',
  CRITDMG_RESIST: '暴伤减免',
  HIT: '命中',
  DODGE: '闪避',
  BLOCK_RATE: '格挡',
  BLOCK_VALUE: '格挡强度',
  ACCURACY: '破招',
  ACC_VALUE: '破招强度',
  DEF_PEN: '破防',
  RESISTANCE: '护体',
  DAMAGE_BOOST: '伤害加成',
  DAMAGE_REDUCE: '伤害减免',
  PHYS_DAMAGE: '外功加成',
  PHYS_RESIST: '外功减免',
  SPELL_DAMAGE: '内功加成',
  MAGIC_RESIST: '内功减免',
  ARENA_BOOST: '对决增伤',
  ARENA_REDUCE: '对决减伤',
  PVE_BOOST: '首领增伤',
  PVE_REDUCE: '首领减伤',
  THORNS: '反震',
  THORNS_DAMAGE: '反震伤害',
  THORNS_RESIST: '反震减免',
  EXTRA_CHANCE: '追击',
  EXTRA_DAMAGE: '追击伤害',
  EXTRA_RESIST: '追击减免',
  DOT: '持续伤害',
  UN_DOT: '持续减免',
  LIFE_HIT: '吸血',
  KNOCKBACK_RESIST: '抗吸血',
  HEAL_BONUS: '治疗加成',
  HP_REGEN: '生命回复',
  CD_REDUCE: '冷却缩减',
  ENERGY_REGEN: '内力回复',
  MP_RESTORE_SPEED: '回气速度',
  ANGER_BONUS: '怒气加成',
  EFFECT_HIT: '效果命中',
  UN_EFFECT_HIT: '效果抵抗',
  SHIELD_ADDITION: '护盾加成',
  XIAKE_BOOST: '侠客增伤',
  UN_XIAKE_BOOST: '侠客减伤',
  BING_BOOST: '冰劲',
  HUO_BOOST: '火劲',
  XUAN_BOOST: '玄劲',
  DU_BOOST: '毒劲',
};

const OF_MERIDIANS = ['BING_BOOST', 'HUO_BOOST', 'XUAN_BOOST', 'DU_BOOST'];
/** The elements belong to martial arts, not to players. */
const ELEMENTS = { BING: '寒冰', HUO: '烈火', XUAN: '玄气' };

export default rows(PlayValuesLO, [
  ...Object.entries(BASE).map(([id, proName]) => ({
    id,
    proName,
    proImg: `img_attr_${id.toLowerCase()}`,
    type: 'BASE',
    // Energy is the player's alone.
    moduleId: id === 'MP' ? '' : 'COMMON',
  })),
  ...Object.entries(RATES).map(([id, proName]) => ({
    id,
    proName,
    proImg: `img_attr_${id.toLowerCase()}`,
    isRate: 1,
    type: 'RATE',
    moduleId: OF_MERIDIANS.includes(id) ? 'VEIN' : '',
  })),
  ...Object.entries(ELEMENTS).map(([id, proName]) => ({ id, proName, formulaId: `ELEMENT:${id}`, noShow: true })),
]);
