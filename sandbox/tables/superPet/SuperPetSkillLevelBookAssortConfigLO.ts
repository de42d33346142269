import { rows } from '#tables/core/TableWriter';
import { SuperPetSkillLevelBookAssortConfigLO } from '#tables/superPet/SuperPetSkillLevelBookAssortConfigLO';
import { QUALITIES } from '../item/qualities';

const NAMES = ['初阶', '中阶', '高阶'];

export default rows(
  SuperPetSkillLevelBookAssortConfigLO,
  QUALITIES.slice(2, 5).map(({ id, color, strokeColor }, index) => ({
    id: index + 1,
    quality: id,
    name: NAMES[index] ?? '',
    color: strokeColor,
    stroke: color,
  })),
);
