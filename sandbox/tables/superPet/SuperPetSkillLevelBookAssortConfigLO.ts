import { rows } from '#tables/core/TableWriter';
import { SuperPetSkillLevelBookAssortConfigLO } from '#tables/superPet/SuperPetSkillLevelBookAssortConfigLO';
import { QUALITIES } from '../item/qualities';

export default rows(
  SuperPetSkillLevelBookAssortConfigLO,
  QUALITIES.slice(2, 5).map(({ id, color, strokeColor }, index) => ({
    id: index + 1,
    quality: id,
    color: strokeColor,
    stroke: color,
  })),
);
