import { rows } from '#tables/core/TableWriter';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MARTIAL_ARTS } from './martialArts';

export default rows(
  MartialArtsConfigLO,
  MARTIAL_ARTS.map(({ id, name, type, star, desc }) => ({
    id,
    type,
    battleType: type,
    name,
    isGreat: star >= 4,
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
