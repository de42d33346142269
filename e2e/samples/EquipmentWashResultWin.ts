import { EquipmentVoData } from '#features/equipment/EquipmentVoData';
import { EquipmentWashResultWin } from '#features/equipment/wash/EquipmentWashResultWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const washRandomAttrs = [
    { type: 'ATTACK', value: 24 },
    { type: 'DODGE', value: 0.004 },
  ];
  const record = { id: 1, configId: 301, level: 10, locked: false, washTimes: 0, washRandomAttrs };
  EquipmentWashResultWin.openUI(EquipmentVoData.get(record));
};
