import { InstallationMainScene } from '#features/homestead/map/InstallationMainScene';
import { PlantSeedVoData } from '#features/homestead/plant/PlantSeedVoData';
import { PlantScene } from '#features/homestead/plant/view/PlantScene';
import { PlantSeedTips } from '#features/homestead/plant/view/PlantSeedTips';
import { App } from '#framework/App';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { Sample } from '../Sample';

/** A long press on a seed. */
export const sample: Sample = async ({ login }) => {
  await login();
  InstallationMainScene.openUI(() => PlantScene.openUI());
  const seed = PlantSeedVoData.get(3);
  const explain = () => {
    const item = App.gui.getUI(PlantScene)?.getSeedItem(3);
    if (item && seed) void TipsMgr.show(item, PlantSeedTips, seed);
  };
  App.timer.once(1500, sample, explain);
};
