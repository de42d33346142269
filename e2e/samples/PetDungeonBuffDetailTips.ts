import { PetDungeonBuffDetailTips } from '#model/tips/detail/PetDungeonBuffDetailTips';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, PetDungeonBuffDetailTips, { skillId: 1 });
};
