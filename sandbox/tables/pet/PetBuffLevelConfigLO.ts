import { rows } from '#tables/core/TableWriter';
import { PetBuffLevelConfigLO } from '#tables/pet/PetBuffLevelConfigLO';
import { ART_PASSIVES_OF_PETS, ATTRIBUTE_PASSIVES, PASSIVE_QUALITIES, SKILL_LEVELS } from './companions';

const grades = PASSIVE_QUALITIES.flatMap((quality) => SKILL_LEVELS.map((level) => ({ quality, level })));

const all = [
  ...ATTRIBUTE_PASSIVES.flatMap(({ type, step, ...passive }) =>
    grades.map((grade) => ({
      ...passive,
      ...grade,
      fixedValues: [{ type, value: step * grade.level * grade.quality }],
    })),
  ),
  ...ART_PASSIVES_OF_PETS.flatMap(({ artId, ...passive }) => SKILL_LEVELS.map((level) => ({ ...passive, level }))),
];

export default rows(
  PetBuffLevelConfigLO,
  all.map((row, index) => ({ id: index + 1, ...row })),
);
