import { rows } from '#tables/core/TableWriter';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MARTIAL_ARTS } from './martialArts';

/** Battles know some kinds by other names. */
const BATTLE_TYPES: Readonly<Record<string, string>> = { QUAN: 'ZHANG_QUAN', QIANG: 'QUN_GUN', AN: 'GUANG' };

export default rows(
  MartialArtsConfigLO,
  MARTIAL_ARTS.map(({ id, name, type, star, desc }) => ({
    id,
    type,
    battleType: BATTLE_TYPES[type] ?? type,
    name,
    isGreat: star >= 4,
    effectId: type === 'QING_GONG' ? `QG_${id}` : '',
    job: star >= 3 ? '奇招' : '常招',
    tag: '单体',
    galleryExp: 10 * star,
    skillTag2Lv: { [id]: 1 },
    jhcwdes: desc,
    bigKapaiIcon: `skill_big_${id}`,
    kapaiIcon: `skill_kp_${id}`,
    kapaiHNameIcon: `name_${name}`,
    kapaiVNameIcon: `vname_${name}`,
    minKapaiNameIcon: `name_${name}`,
    minKapaiIcon: `skill_min_${id}`,
    squareIcon: `skill_${id}`,
    decomposeRewards: `2_1102_${star * 5}`,
  })),
);
