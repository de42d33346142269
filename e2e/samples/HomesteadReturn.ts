import { InstallationModule } from '#features/homestead/buildings/InstallationModule';
import { InstallationMainScene } from '#features/homestead/map/InstallationMainScene';
import type { Sample } from '../Sample';

/** The player comes back, and a house has been finished meanwhile. */
export const sample: Sample = async ({ login }) => {
  await login();
  const hall = InstallationModule.ins.getIndexVoData(1, 1);
  if (hall) hall.isUpgradFinish = true;
  InstallationMainScene.openUI();
};
