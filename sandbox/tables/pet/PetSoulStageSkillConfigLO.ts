import { rows } from '#tables/core/TableWriter';
import { PetSoulStageSkillConfigLO } from '#tables/pet/PetSoulStageSkillConfigLO';
import { COMPANIONS, SOUL_QUALITY, SOUL_SKILL_LEVELS } from './companions';

const MASTERIES = ['初窥门径', '炉火纯青', '登峰造极'];

export default rows(
  PetSoulStageSkillConfigLO,
  COMPANIONS.filter(({ quality }) => quality >= SOUL_QUALITY).flatMap(({ id, skill }) =>
    [0, ...SOUL_SKILL_LEVELS].map((soulLevel, index) => ({
      id: id * 100 + soulLevel,
      petConfigId: id,
      level: 1,
      soulLevel,
      desc: `${skill}·${MASTERIES[index]}`,
    })),
  ),
);
