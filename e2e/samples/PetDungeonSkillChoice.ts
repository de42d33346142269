import { PetDungeonSkillChooseWin } from '#features/petDungeon/choice/PetDungeonSkillChooseWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  PetDungeonSkillChooseWin.openUI([1, 4, 18], true, () => {});
};
