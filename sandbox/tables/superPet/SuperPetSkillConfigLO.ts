import { rows } from '#tables/core/TableWriter';
import { SuperPetSkillConfigLO } from '#tables/superPet/SuperPetSkillConfigLO';
import { KINDS, PASSIVES } from './beasts';

const icons = (emblem: string) => ({ skillIcon: `skill_${emblem}`, skillSQIcon: `skill_${emblem}` });

export default rows(SuperPetSkillConfigLO, [
  ...KINDS.map(({ id, skill, emblem }) => ({ id, skillName: skill, ...icons(emblem), active: true })),
  ...PASSIVES.map(({ id, name, emblem }) => ({ id, skillName: name, ...icons(emblem) })),
]);
