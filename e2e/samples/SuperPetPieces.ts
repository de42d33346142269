import { SuperPetEggItem } from '#features/superPet/den/view/SuperPetEggItem';
import { SuperPetModule } from '#features/superPet/model/SuperPetModule';
import { SuperPetSkillPreviewWin } from '#features/superPet/skill/SuperPetSkillPreviewWin';
import { SuperPetEgeConfigLO } from '#tables/superPet/SuperPetEgeConfigLO';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

/** All levels of a skill, and the cells of the eggs. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  const pet = SuperPetModule.ins.getShownVo();
  SuperPetSkillPreviewWin.openUI(pet, pet?.getActiveSkillVo());
  for (const [index, egg] of SuperPetEgeConfigLO.getAll().entries()) {
    const cell = createView(SuperPetEggItem);
    root.addChildLast(cell.pos(index * 140 - 210, 540));
    cell.setData(index, egg, index === 0, () => {});
  }
};
