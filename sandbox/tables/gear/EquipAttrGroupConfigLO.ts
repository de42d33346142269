import { rows } from '#tables/core/TableWriter';
import { EquipAttrGroupConfigLO } from '#tables/gear/EquipAttrGroupConfigLO';

const EXTRAS = {
  CRITICAL: '出手更易击中要害',
  CRIT_DAMAGE: '击中要害时伤害更高',
  HIT: '招式更难被闪避',
  DODGE: '更易避开来招',
  BLOCK_RATE: '更易架住来招',
  LIFE_HIT: '伤敌时回复生命',
};

export default rows(
  EquipAttrGroupConfigLO,
  Object.entries(EXTRAS).map(([property, desc]) => ({ id: property, property, desc })),
);
