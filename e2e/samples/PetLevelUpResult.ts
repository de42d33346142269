import { PetLevelUpResultWin } from '#features/pet/growth/view/PetLevelUpResultWin';
import { PetModule } from '#features/pet/model/PetModule';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const [pet] = PetModule.ins.getPets();
  if (pet) PetLevelUpResultWin.openUI(pet);
};
