import { rows } from '#tables/core/TableWriter';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { MASTERIES } from './masteries';

/** The name of each type, and the sign on its badge. */
const TYPES = {
  ZHANG_QUAN: ['拳掌', '拳'],
  QUN_GUN: ['枪棍', '棍'],
  JIAN: ['剑法', '剑'],
  DAO: ['刀法', '刀'],
  GUANG: ['奇门', '奇'],
  AN: ['绝学', '绝'],
  QING_GONG: ['轻功', '轻'],
  XIN_FA: ['心法', '心'],
};

export default rows(
  MartialArtsTypeConfigLO,
  Object.entries(TYPES).map(([id, [name, sign]]) => ({
    id,
    name,
    icon: `badge_${sign}`,
    minIcon: `badge_${sign}`,
    cost: MASTERIES[id] && `2_${MASTERIES[id].itemId}_1`,
  })),
);
