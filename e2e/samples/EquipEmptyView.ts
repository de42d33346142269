import { EquipVoData } from '#features/equip/EquipVoData';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, TipsType.EQUIP_EMPTY_TIPS, EquipVoData.get({ id: 1, configId: 15, equipLv: 1 }));
};
