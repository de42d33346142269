import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';
import { standIn } from '../standIn';

export const sample: Sample = async ({ root, login }) => {
  await login();
  const keys = GemstoneConfigLO.getAll().flatMap(({ type }) => [`${type}|2`, `${type}|1`]);
  standIn('EquipGemstoneCompositeMgr', { getDoubleGemComp: () => keys });
  standIn('EquipGemstoneModel', { getSatisfyGemsNum: (key: string) => key.length });
  await TipsMgr.show(root, TipsType.GEMSTONE_COMPSITE_SELECT, 0, GemstoneLevelConfigLO.getLast());
};
