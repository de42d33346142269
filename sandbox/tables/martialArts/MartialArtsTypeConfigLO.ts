import { rows } from '#tables/core/TableWriter';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';

export default rows(
  MartialArtsTypeConfigLO,
  Object.entries({
    JIAN: '剑法',
    DAO: '刀法',
    QUAN: '拳掌',
    QIANG: '枪棍',
    AN: '暗器',
    QING_GONG: '轻功',
    XIN_FA: '心法',
  }).map(([id, name]) => ({ id, name, icon: `skill_${id.toLowerCase()}`, minIcon: `tiny_skill_${id.toLowerCase()}` })),
);
