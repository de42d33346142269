import { PetDungeonBuffDetailTips } from '#features/petDungeon/choice/PetDungeonBuffDetailTips';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, PetDungeonBuffDetailTips, { skillId: 1, buffId: 0 });
};
