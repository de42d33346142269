import { EquipModule } from '#features/equip/EquipModule';
import { EquipEnterBtn } from '#features/equip/view/EquipEnterBtn';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const { ins } = EquipModule;
  const [worn] = ins.oldAllEquips;
  if (worn) ins.equip(worn);
  EquipEnterBtn.openUI();
};
