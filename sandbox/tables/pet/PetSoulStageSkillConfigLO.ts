import { rows } from '#tables/core/TableWriter';
import { PetSoulStageSkillConfigLO } from '#tables/pet/PetSoulStageSkillConfigLO';
import { COMPANIONS, SOUL_QUALITY } from './companions';

const MASTERY = { 0: '初窥门径', 3: '炉火纯青', 8: '登峰造极' };

export default rows(
  PetSoulStageSkillConfigLO,
  COMPANIONS.filter(({ quality }) => quality >= SOUL_QUALITY).flatMap(({ id, skill }) =>
    Object.entries(MASTERY).map(([soulLevel, mastery]) => ({
      id: id * 100 + Number(soulLevel),
      petConfigId: id,
      level: 1,
      soulLevel: Number(soulLevel),
      desc: `${skill}·${mastery}`,
    })),
  ),
);
