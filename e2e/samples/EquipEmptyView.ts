import { EquipVoData } from '#features/equip/EquipVoData';
import { EquipEmptyView } from '#features/equip/view/EquipEmptyView';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, EquipEmptyView, EquipVoData.get({ id: 1, configId: 15, equipLv: 1 }));
};
