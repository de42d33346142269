import { PetDungeonModule } from '#features/petDungeon/PetDungeonModule';
import { PetDungeonResultWin } from '#features/petDungeon/result/PetDungeonResultWin';
import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  PetDungeonModule.ins.info.pack = PetDungeonEventConfigLO.getAll().flatMap(({ rewards }) => rewards?.list ?? []);
  PetDungeonResultWin.openUI(true);
};
