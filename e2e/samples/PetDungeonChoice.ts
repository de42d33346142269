import { PetDungeonSkillChooseWin } from '#features/petDungeon/choice/PetDungeonSkillChooseWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  PetDungeonSkillChooseWin.openUI([4, 8, 11], false, () => {});
};
