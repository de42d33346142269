import { PetSwitchWin } from '#features/pet/lineup/view/PetSwitchWin';
import { PetLineupPos } from '#features/pet/model/petTypes';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  PetSwitchWin.openUI(PetLineupPos.ASSIST_ONE);
};
