import { PetSelectWin } from '#features/pet/lineup/view/PetSelectWin';
import { PetModule } from '#features/pet/model/PetModule';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  PetSelectWin.openUI(PetModule.ins.getPetByBaseId(1)?.petId ?? 0, () => PetSelectWin.closeUI());
};
