import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  const kind = GemstoneConfigLO.get(1);
  await TipsMgr.show(root, TipsType.GEMSTONE_DETAIL_TIPS, kind, GemstoneLevelConfigLO.get(104));
};
