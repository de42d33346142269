import { rows } from '#tables/core/TableWriter';
import { SuperPetSkillConfigLO } from '#tables/superPet/SuperPetSkillConfigLO';

export default rows(SuperPetSkillConfigLO, [
  { id: 1, skillName: '利爪', skillIcon: 'skill_claw', skillSQIcon: 'book_claw', active: true },
  { id: 2, skillName: '厚皮', skillIcon: 'skill_hide', skillSQIcon: 'book_hide' },
]);
