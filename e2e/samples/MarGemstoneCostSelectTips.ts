import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';
import { standInGemstones } from '../standInGemstones';

export const sample: Sample = async ({ root, login }) => {
  await login();
  standInGemstones();
  const cost = GemstoneConfigLO.get(1);
  const selection = { baseId: 1, level: 3, selectCost: new Map([[cost?.type, 2]]) };
  await TipsMgr.show(root, TipsType.MAR_GEMSTONE_COST_SELECT_VIEW, selection, cost, () => {});
};
